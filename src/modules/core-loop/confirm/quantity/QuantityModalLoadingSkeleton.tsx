import { DSBorderRadius, DSGrid, DSRectLoader, DSRow } from 'design-system';
import { StyleSheet, View, type DimensionValue } from 'react-native';

import { LateNotice } from '~/shared/lists/LateNotice';

import { QuantitySheetHeader } from './QuantitySheetHeader';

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

interface Props {
  onClose: () => void;
  /** Called by a button that appears when loading takes long. */
  onTryAgain: () => unknown;
}

/** A placeholder for the quantity sheet while the food's units and serving sizes load. */
export const QuantityModalLoadingSkeleton = ({ onClose, onTryAgain }: Props) => (
  <View style={styles.content}>
    <QuantitySheetHeader
      picture={<Box width={DSGrid[56]} height={DSGrid[56]} borderRadius={DSBorderRadius.full} />}
      onClose={onClose}
    >
      <Box width="70%" height={DSGrid[20]} />
      <Box width={DSGrid[32]} height={DSGrid[20]} />
    </QuantitySheetHeader>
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
    <LateNotice onTryAgain={onTryAgain} />
  </View>
);

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  content: { gap: DSGrid[16], paddingBottom: DSGrid[16] },
  row: { justifyContent: 'space-between' },
});
