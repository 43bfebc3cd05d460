import { signInToGoogle } from '~/platform/google-sign-in';
import { loadIdentityKit } from '~/platform/identity';
import '~/translations/en/create-account';
import { t } from '~/translations/i18n';

import { deliverSignUpError, handleGoogleSignUpError, type ErrorSink } from './sign-up-errors';

/**
 * Adds a Google account to the anonymous account, so that newcomers keep their progress. Returns the first
 * name from Google, if there is one. If it fails, calls `onError` once and returns `undefined`. Never
 * rejects.
 */
export async function signUpWithGoogle(onError: ErrorSink): Promise<{ name?: string } | undefined> {
  try {
    const identity = await loadIdentityKit();
    if (!identity.getUser()?.isAnonymous) {
      onError(new Error(t('create-account-screen.errors.sso.anonymous-user-not-found')));
      return undefined;
    }
    const account = await signInToGoogle();
    if (account.type === 'cancelled') {
      const text = 'create-account-screen.errors.sso.sign-in-cancelled';
      deliverSignUpError({ provider: 'google', errorCode: 'SIGN_IN_CANCELLED', text }, onError);
      return undefined;
    }
    if (!account.idToken) {
      onError(new Error(t('create-account-screen.errors.sso.no-identity-token')));
      return undefined;
    }
    await identity.linkGoogle(account.idToken);
    return { name: account.givenName };
  } catch (cause) {
    handleGoogleSignUpError(cause, onError);
    return undefined;
  }
}
