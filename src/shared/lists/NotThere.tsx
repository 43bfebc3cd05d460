import { DSGrid, DSTextBlock } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/shell';
import { t } from '~/translations/i18n';

/**
 * Says that an item doesn't exist any more, for example if a link leads to a deleted one. Use it as
 * `notFound`.
 */
export const NotThere = () => (
  <View style={styles.page}>
    <DSTextBlock size="M" isCentered title={t('load-failure.gone')} body={t('load-failure.gone-body')} />
  </View>
);

const styles = StyleSheet.create({ page: { flexGrow: 1, justifyContent: 'center', padding: DSGrid[16] } });
