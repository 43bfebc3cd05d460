import { sentryService } from '~/platform/crash-reports/sentry-service';
import { firebaseAuthServiceBaseUrl } from '~/services/identity-backend/client';
import '~/translations/en/auth';
import { t } from '~/translations/i18n';
import { within } from '~/utils/within';

import { trackSsoError } from './sign-in-errors';

/** `unknown` means that the check failed, for example without a network connection. */
type Answer = 'exists' | 'missing' | 'too-many-requests' | 'unknown';

/** If the phone changes its network, the response may never arrive. */
const LONGEST_WAIT_MS = 30_000;

/**
 * Checks whether an account has this email address. A login must not create an account, so the login with
 * Google only continues if there is one.
 */
export async function checkUserExists(
  email: string | undefined,
  provider: 'google' | 'firebase',
  isFreemium: boolean,
): Promise<Answer> {
  if (!email) {
    trackSsoError('invalid_credentials', t('login.error-codes.invalid-credentials'), provider, isFreemium);
    return 'missing';
  }
  try {
    const query = new URLSearchParams({ email });
    const address = `${firebaseAuthServiceBaseUrl}public/user/check?${query}`;
    const response = await within(LONGEST_WAIT_MS, fetch(address));
    if (!response) throw new Error('No answer');
    if (response.ok) return 'exists';
    if (response.status === 404) {
      trackSsoError('user_not_found', t('login.error-codes.user-not-found'), 'firebase', isFreemium);
      return 'missing';
    }
    if (response.status === 429) {
      trackSsoError('too_many_requests', t('login.error-codes.too-many-requests'), 'firebase', isFreemium);
      return 'too-many-requests';
    }
    throw new Error('Unexpected status code', { cause: response.status });
  } catch (cause) {
    sentryService.captureException({
      title: 'Unable to check user existence',
      message: 'Unable to check user existence while logging in',
      cause,
    });
    return 'unknown';
  }
}
