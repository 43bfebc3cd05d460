import { DSGrid, DSRoundButton, DSRow } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/shared';
import { t } from '~/translations/i18n';

interface Props {
  picture: ReactNode;
  onClose: () => void;
  /** Shown beside the picture. */
  children: ReactNode;
}

/** The top of the quantity sheet, with the food and a button that closes the sheet. */
export const QuantitySheetHeader = ({ picture, onClose, children }: Props) => (
  <DSRow style={styles.row}>
    {picture}
    <View style={styles.texts}>{children}</View>
    <DSRoundButton
      variant="quinary"
      size="m"
      iconName="CloseSmall"
      accessibilityLabel={t('toast.close')}
      onPress={onClose}
    />
  </DSRow>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: DSGrid[12] },
  texts: { flex: 1, gap: DSGrid[4] },
});
