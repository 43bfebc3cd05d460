import { DSBorderRadius, DSGrid, DSRectLoader, DSRoundButton, DSRow } from 'design-system';
import { StyleSheet, View, type DimensionValue } from 'react-native';

import { t } from '~/translations/i18n';

interface BoxProps {
  width: DimensionValue;
  height: number;
  borderRadius?: number;
}

const Box = ({ borderRadius = DSBorderRadius[8], ...size }: BoxProps) => (
  <View style={[styles.box, size, { borderRadius }]}>
    <DSRectLoader />
  </View>
);

/** The quantity sheet while the food's measures are on their way. */
export const QuantityModalLoadingSkeleton = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.content}>
    <DSRow style={styles.header}>
      <Box width={DSGrid[56]} height={DSGrid[56]} borderRadius={DSBorderRadius.full} />
      <View style={styles.texts}>
        <Box width="70%" height={DSGrid[20]} />
        <Box width={DSGrid[32]} height={DSGrid[20]} />
      </View>
      <DSRoundButton
        variant="quinary"
        size="m"
        iconName="CloseSmall"
        accessibilityLabel={t('toast.close')}
        onPress={onClose}
      />
    </DSRow>
    <DSRow style={styles.row}>
      <Box width="48%" height={DSGrid[40]} />
      <Box width="48%" height={DSGrid[40]} />
    </DSRow>
    <Box width="40%" height={DSGrid[20]} />
    <Box width="100%" height={DSGrid[64]} borderRadius={DSBorderRadius[12]} />
    <DSRow style={styles.row}>
      {[1, 2, 3, 4].map((chip) => (
        <Box key={chip} width="22%" height={DSGrid[40]} borderRadius={DSBorderRadius.full} />
      ))}
    </DSRow>
    <Box width="100%" height={DSGrid[56]} />
  </View>
);

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  content: { gap: DSGrid[16], paddingBottom: DSGrid[16] },
  header: { alignItems: 'center', gap: DSGrid[12] },
  row: { justifyContent: 'space-between' },
  texts: { flex: 1, gap: DSGrid[8] },
});
