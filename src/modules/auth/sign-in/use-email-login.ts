import { appLoginEvent, createEmailLoginScreenTappedEvent } from '~/analytics/freemium/app-events';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { createFreemiumIdentifiedUserProperties } from '~/analytics/freemium/user-properties';
import { useLastingErrorMessage } from '~/shared/messages/use-lasting-error-message';
import { useMessage } from '~/shared/messages/use-message';
import { useAppNavigation } from '~/utils/navigation';

import { loginWithEmailAndPassword } from './login-with-email';
import { handleFirebaseLoginError } from './sign-in-errors';
import { useClassicLogin } from './use-classic-login';
import { useSignInEvents } from './use-sign-in-events';

/**
 * Returns a function that logs in by email. The navigator switches to the member's edition as soon as the
 * member is signed in, but the function still completes its work.
 */
export function useEmailLogin() {
  const { isFreemium } = useSignInEvents();
  const showError = useLastingErrorMessage();
  const { removeMessage } = useMessage();
  const { isFocused } = useAppNavigation();
  const completeClassicLogin = useClassicLogin();

  return async function logIn(email: string, password: string) {
    removeMessage();
    if (isFreemium) freemiumAnalyticsService.track(createEmailLoginScreenTappedEvent('log_in'));
    try {
      const member = await loginWithEmailAndPassword(email, password);
      const { username, isClassicMemberRole, isFreemiumMemberRole } = member;
      if (isClassicMemberRole) void completeClassicLogin(username);
      if (isFreemiumMemberRole) {
        freemiumAnalyticsService.setUserProfile(createFreemiumIdentifiedUserProperties({ username }));
        freemiumAnalyticsService.track(appLoginEvent);
      }
    } catch (error) {
      const message = handleFirebaseLoginError(error);
      // Shows no error on another screen: the member may have logged in another way in the meantime.
      if (isFocused()) showError(message);
    }
  };
}
