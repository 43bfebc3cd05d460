import { showAlert } from '~/platform/dialogs';
import { loadIdentityKit } from '~/platform/identity';
import '~/translations/en/create-account';
import { t } from '~/translations/i18n';

/**
 * If the member already has an account, shows its email address and returns true. Another sign-up would
 * change neither the address nor the password.
 */
export async function showExistingAccount(): Promise<boolean> {
  const email = (await loadIdentityKit()).getUser()?.email;
  if (!email) return false;
  showAlert({
    title: t('sign-up.account-made.title'),
    message: t('sign-up.account-made.message', { email }),
  });
  return true;
}
