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
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ChatChannel } from '~/shared/community-chat/chat-records';
import { communityChatClient } from '~/shared/community-chat/community-chat-client';
import '~/translations/en/community-chat';
import { t } from '~/translations/i18n';

import { NotificationBadge } from '../notifications/NotificationBadge';
import { getCommunityPostRecency } from '../posts/recency';
import { useCommunityChatNavigation } from './chat-routes';

/** The groups of a coach: those that run, or those that have ended. */
function useChannels(disabled: boolean) {
  const { client } = communityChatClient;
  const [answer, setAnswer] = useState<{ disabled: boolean; channels: ChatChannel[] }>();
  useEffect(() => {
    let isCurrent = true;
    const read = () =>
      void client.queryChannels({ disabled }).then(
        (channels) => isCurrent && setAnswer({ disabled, channels }),
        () => undefined,
      );
    read();
    const stop = client.listen(({ type }) => type !== 'connection.changed' && read());
    return () => {
      isCurrent = false;
      stop();
    };
  }, [client, disabled]);
  return answer?.disabled === disabled ? answer.channels : undefined;
}

export function CommunityChatListScreen() {
  const navigation = useCommunityChatNavigation();
  const [isDisabledShown, setIsDisabledShown] = useState(false);
  const channels = useChannels(isDisabledShown);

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
      {channels?.length === 0 ? (
        <View style={styles.empty}>
          <DSText typography="p1Light">{t('community-chat.chat-list.no-channels')}</DSText>
        </View>
      ) : null}
      {channels?.map(({ id, name, last_message_at, unread }) => (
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
      ))}
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  option: { alignItems: 'center', gap: DSGrid[4] },
});
