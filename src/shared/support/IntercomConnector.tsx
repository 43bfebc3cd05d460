import { useEffect } from 'react';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { getPushToken } from '~/platform/notifications';
import { allowsNotificationsAsync } from '~/platform/notifications/permission';
import { supportChat } from '~/platform/support-chat';
import { intercomService } from '~/platform/support-chat/intercom-service';
import { useAppSelector } from '~/store/store';

import { isIntercomEnabled } from './kiv-intercom';

async function registerForChatMessages() {
  const token = (await allowsNotificationsAsync()) ? await getPushToken() : undefined;
  if (token) await supportChat.sendPushToken(token);
}

const ignoreFailure = () => undefined;

/** Logs the Classic member in to the support chat, and out again when there is none. */
export function IntercomConnector() {
  const isAppReady = useAppSelector((state) => state.app.appReady);
  const member = useAppSelector((state) => state.auth.user);

  useAppStateEffect({ onForeground: () => void supportChat.handlePushMessage().catch(ignoreFailure) });

  useEffect(() => {
    if (isAppReady) void intercomService.setUser(isIntercomEnabled(member?.user_type) ? member : undefined);
  }, [isAppReady, member]);

  useEffect(() => {
    // Fails in builds without keys for the push service.
    registerForChatMessages().catch(ignoreFailure);
  }, []);

  return null;
}
