import { DSRoundButton } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/community';
import { t } from '~/translations/i18n';

/** A row with the close button, for the top of the community's modals. */
export const SheetCloseRow = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.row}>
    <DSRoundButton
      variant="quinary"
      size="m"
      iconName="CloseSmall"
      accessibilityLabel={t('community.reaction.close')}
      onPress={onClose}
    />
  </View>
);

const styles = StyleSheet.create({ row: { alignItems: 'flex-end' } });
