import { showAlert } from '~/platform/dialogs';
import { loadIdentityKit } from '~/platform/identity';
import '~/translations/en/create-account';
import { t } from '~/translations/i18n';

/**
 * For whoever has signed up before, perhaps with a slip in the address: no second try changes it, nor the password. Says
 * whether they have.
 */
export async function tellOfAccount(): Promise<boolean> {
  const email = (await loadIdentityKit()).getUser()?.email;
  if (!email) return false;
  showAlert({
    title: t('sign-up.account-made.title'),
    message: t('sign-up.account-made.message', { email }),
  });
  return true;
}
