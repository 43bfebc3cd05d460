import { DSGrid, DSScreen, DSText, DSTopNavigation } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/community-chat';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

/** The chat while it can't be shown yet. */
export function CommunityChatMessageScreen({ message }: { message: string }) {
  const navigation = useAppNavigation();
  return (
    <DSScreen
      scrollDisabled
      stickyHeader={
        <DSTopNavigation
          colorVariant="transparent"
          back={navigation.goBack}
          title={t('community-chat.screen-header-title')}
        />
      }
    >
      <View style={styles.page}>
        <DSText typography="lotaH6Light" textAlign="center">
          {message}
        </DSText>
      </View>
    </DSScreen>
  );
}

export const ChatLoadingScreen = () => (
  <CommunityChatMessageScreen message={t('community-chat.chat-room.loading')} />
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: DSGrid[16] },
});
