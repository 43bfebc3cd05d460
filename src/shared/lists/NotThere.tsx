import { DSGrid, DSTextBlock } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/shell';
import { t } from '~/translations/i18n';

/** The `notFound` of a page for a single thing: a link or another phone may know one that was deleted. */
export const NotThere = () => (
  <View style={styles.page}>
    <DSTextBlock size="M" isCentered title={t('load-failure.gone')} body={t('load-failure.gone-body')} />
  </View>
);

const styles = StyleSheet.create({ page: { flexGrow: 1, justifyContent: 'center', padding: DSGrid[16] } });
