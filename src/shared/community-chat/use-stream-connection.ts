import { useSecondChance } from 'design-system/base/second-chance';
import { useEffect, useState, useSyncExternalStore } from 'react';

import { sentryService } from '~/platform/crash-reports/sentry-service';
import { endWithMember } from '~/services/base/member-scope';
import { communityChatEndpoints } from '~/services/community-chat/endpoints';
import { selectUsername } from '~/store/slices/auth-selectors';
import { useAppDispatch, useAppSelector } from '~/store/store';

import type { ChatClient } from './chat-client';
import { chatReport, communityChatClient } from './community-chat-client';
import { useCommunityChatAccessState } from './use-community-chat-access-state';

const { getToken } = communityChatEndpoints.endpoints;

/**
 * Keeps the member connected to the chat while the component is mounted, if they have a support group.
 * `connection` can be passed to `Loaded`.
 */
export function useStreamConnection() {
  const dispatch = useAppDispatch();
  const username = useAppSelector(selectUsername);
  const isAllocated = useCommunityChatAccessState().chatUserStatus === 'ALLOCATED';
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (!isAllocated || !username) return;
    const provideToken = async () => {
      try {
        const request = getToken.initiate(undefined, { subscribe: false, forceRefetch: true });
        return (await dispatch(request).unwrap()).auth_token;
      } catch (cause) {
        sentryService.captureException({ ...chatReport, message: 'Failed to get auth token', cause });
        throw cause;
      }
    };
    const login = communityChatClient.login(username, provideToken);
    let hasMemberLeft = false;
    const stop = dispatch(
      endWithMember(() => {
        hasMemberLeft = true;
        void communityChatClient.logout({ force: true });
      }),
    );
    return () => {
      stop();
      void login.then((isHeld) => isHeld && !hasMemberLeft && communityChatClient.logout());
    };
  }, [dispatch, username, isAllocated, attempt]);

  const { client } = communityChatClient;
  const status = useChatStatus(client);
  const refetch = () => setAttempt((tried) => tried + 1);
  useSecondChance(status === 'failed', refetch);
  const [opened, setOpened] = useState<ChatClient>();
  if (status === 'online' && opened !== client) setOpened(client);
  const connection = {
    // A lost connection is restored automatically. `currentData` stays set meanwhile, so that the content
    // stays visible.
    currentData: opened === client ? client : undefined,
    isFetching: status === 'signed-out' || status === 'connecting',
    error: status === 'failed' ? status : undefined,
    refetch,
  };
  return { client, connection };
}

export const useChatStatus = (client: ChatClient) =>
  useSyncExternalStore(client.listen, client.getStatus, client.getStatus);

export const useIsStreamChatConnected = (client: ChatClient): boolean => useChatStatus(client) === 'online';
