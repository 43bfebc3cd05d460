import {
  DSDivider,
  DSGrid,
  DSListItem,
  DSRoundButton,
  DSRow,
  DSScreen,
  DSText,
  DSTopNavigation,
} from 'design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useChatEvents, useChatQuery } from '~/shared/community-chat/use-chat-query';
import { Loaded } from '~/shared/lists/Loaded';
import '~/translations/en/community-chat';
import { t } from '~/translations/i18n';

import { NotificationBadge } from '../notifications/NotificationBadge';
import { getCommunityPostRecency } from '../posts/recency';
import { useCommunityChatNavigation } from './chat-routes';

/** Shows a coach's groups: the active ones, or those that have ended. */
export function CommunityChatListScreen() {
  const navigation = useCommunityChatNavigation();
  const [isDisabledShown, setIsDisabledShown] = useState(false);
  const channels = useChatQuery(isDisabledShown ? 'disabled' : 'enabled', (client, which) =>
    client.queryChannels({ disabled: which === 'disabled' }),
  );
  useChatEvents(({ type }) => {
    if (type !== 'connection.changed') channels.refetch();
  });

  const option = (
    <DSRow style={styles.option}>
      <DSText typography="p4Light">{t('community-chat.chat-list.options.show-disabled')}</DSText>
      <DSRoundButton
        size="s"
        variant={isDisabledShown ? 'quinary' : 'tertiary'}
        iconName={isDisabledShown ? 'Tick' : 'CloseSmall'}
        accessibilityRole="switch"
        aria-checked={isDisabledShown}
        accessibilityLabel={t('community-chat.chat-list.options.show-disabled')}
        onPress={() => setIsDisabledShown(!isDisabledShown)}
      />
    </DSRow>
  );
  return (
    <DSScreen
      horizontalPadding={false}
      stickyHeader={
        <DSTopNavigation
          colorVariant="transparent"
          back={navigation.goBack}
          title={t('community-chat.chat-list.title')}
          rightItems={{ defaultState: { items: [{ item: option }] } }}
        />
      }
    >
      <Loaded query={channels}>
        {(found) =>
          found.length === 0 ? (
            <View style={styles.empty}>
              <DSText typography="p1Light">{t('community-chat.chat-list.no-channels')}</DSText>
            </View>
          ) : (
            found.map(({ id, name, last_message_at, unread }) => (
              <View key={id}>
                <DSListItem
                  look="community"
                  title={name ?? t('community-chat.screen-header-title')}
                  subtitle={getCommunityPostRecency(last_message_at)}
                  placeholderIcon="People"
                  accessibilityRole="button"
                  onPress={() => navigation.navigate('CommunityChat.ChatRoom', { channelId: id })}
                  rightItem={unread > 0 ? <NotificationBadge size={10} borderWidth={0} /> : undefined}
                />
                <DSDivider />
              </View>
            ))
          )
        }
      </Loaded>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  option: { alignItems: 'center', gap: DSGrid[4] },
});
