import { signInToGoogle } from '~/platform/google-sign-in';
import { loadIdentityKit } from '~/platform/identity';
import '~/translations/en/auth';

import { checkUserExists } from './check-user-exists';
import { deliverError, handleGoogleLoginError, type SignInAttempt } from './sign-in-errors';

/** The error code for analytics and the text for members, for each result that prevents the login. */
const refusals = {
  missing: ['user_not_found', 'login.error-codes.user-not-found'],
  'too-many-requests': ['too_many_requests', 'login.error-codes.too-many-requests'],
  unknown: ['unknown', 'login.error-codes.login-failed'],
} as const;

/** Logs in members who already have an account. Never rejects: if the login fails, calls `onError` once. */
export async function loginWithGoogle(onError: SignInAttempt['onError'], isFreemium: boolean): Promise<void> {
  const attempt = { onError, isFreemium };
  try {
    const result = await signInToGoogle();
    if (result.type === 'cancelled') {
      deliverError(attempt, 'user_cancelled', 'login.error-codes.cancelled', 'google');
    } else if (!result.idToken) {
      deliverError(attempt, 'no_identity_token', 'login.error-codes.authentication-failed', 'google');
    } else {
      const account = await checkUserExists(result.email, 'google', isFreemium);
      if (account === 'exists') {
        await (await loadIdentityKit()).signInWithGoogle(result.idToken);
        return;
      }
      const [code, text] = refusals[account];
      deliverError(attempt, code, text, 'google');
    }
  } catch (cause) {
    handleGoogleLoginError(cause, attempt);
  }
}
