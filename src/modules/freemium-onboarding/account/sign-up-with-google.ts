import { signInToGoogle } from '~/platform/google-sign-in';
import { loadIdentityKit } from '~/platform/identity';
import '~/translations/en/create-account';
import { t } from '~/translations/i18n';

import { deliverSignUpError, handleGoogleSignUpError, type ErrorSink } from './sign-up-errors';

/**
 * Adds a Google account to who the newcomer already is, so that all they did stays theirs. Gives the first name
 * that Google knows, or nothing after the one failure that went to `onError`. Never raises.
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
