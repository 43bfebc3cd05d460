import { analyticsService } from '~/analytics/classic/analytics-service';
import { freemiumMixpanelService } from '~/analytics/freemium/providers/mixpanel';
import { createKIVClassicIdentifiedUserProperties } from '~/analytics/freemium/user-properties';
import { loginClassicMember } from '~/shared/member/member-thunks';
import { useLastingErrorMessage } from '~/shared/messages/use-lasting-error-message';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/auth';
import { t } from '~/translations/i18n';

/** Returns a function that completes the login of a Classic member. */
export function useClassicLogin() {
  const dispatch = useAppDispatch();
  const showError = useLastingErrorMessage();

  return async function completeLogin(signedInUsername: string) {
    const { username, ...properties } = createKIVClassicIdentifiedUserProperties({
      username: signedInUsername,
    });
    void freemiumMixpanelService.setUserProperties(username, properties);
    const result = await dispatch(loginClassicMember());
    if (result.payload) analyticsService.track({ type: 'log_in' });
    else showError(t('login.error'));
  };
}
