import { DSColumn, DSGrid, DSIcon, DSTextBlock } from 'design-system';
import { StyleSheet } from 'react-native';

import '~/translations/en/community';
import { t } from '~/translations/i18n';

export const CommunityEmptyNotificationsContent = () => (
  <DSColumn style={styles.page}>
    <DSIcon name="Bell" size="xl" />
    <DSTextBlock
      size="L"
      isCentered
      title={t('community.notifications-screen.empty.title')}
      body={t('community.notifications-screen.empty.body')}
    />
  </DSColumn>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', flex: 1, gap: DSGrid[20], justifyContent: 'center', padding: DSGrid[64] },
});
