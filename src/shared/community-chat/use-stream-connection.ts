import { useEffect, useSyncExternalStore } from 'react';

import { sentryService } from '~/platform/crash-reports/sentry-service';
import { endWithMember } from '~/services/base/member-scope';
import { communityChatEndpoints } from '~/services/community-chat/endpoints';
import { selectUsername } from '~/store/slices/auth-selectors';
import { useAppDispatch, useAppSelector } from '~/store/store';

import type { ChatClient } from './chat-client';
import { chatReport, communityChatClient } from './community-chat-client';
import { useCommunityChatAccessState } from './use-community-chat-access-state';

const { getToken } = communityChatEndpoints.endpoints;

/** Keeps an allocated member connected to the chat while the caller is shown. */
export function useStreamConnection() {
  const dispatch = useAppDispatch();
  const username = useAppSelector(selectUsername);
  const isAllocated = useCommunityChatAccessState().chatUserStatus === 'ALLOCATED';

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
    const stop = dispatch(endWithMember(() => communityChatClient.logout({ force: true })));
    return () => {
      stop();
      void login.then((isHeld) => isHeld && communityChatClient.logout());
    };
  }, [dispatch, username, isAllocated]);

  return { client: communityChatClient.client };
}

export const useIsStreamChatConnected = (client: ChatClient): boolean =>
  useSyncExternalStore(client.listen, client.isOnline, client.isOnline);
