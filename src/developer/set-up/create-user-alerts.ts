import { copyText } from '~/platform/clipboard';
import { showAlert } from '~/platform/dialogs';
import { settings } from '~/platform/settings';
import { RTKQFetchError } from '~/services/base/fetch-error';

export async function onCreateUserSuccess(username: string, password: string, onLogout: () => void) {
  const email = username + settings.staffEmailDomain;
  const isCopied = await copyText(email).then(
    () => true,
    () => false, // browsers can refuse this, so the title also contains the address
  );
  showAlert({
    title: `New test user ${email}/${password} has been created`,
    message: `You can continue or logout and login with the new user${
      isCopied ? ', the new username is copied to clipboard' : ''
    }`,
    buttons: [{ text: 'Login with new user', onPress: onLogout }, { text: 'Continue' }],
  });
}

export const onCreateUserFail = (error: unknown) =>
  showAlert({
    title: 'User creation failed',
    message: `With error: ${new RTKQFetchError(error).message}`,
    buttons: [{ text: 'Continue' }],
  });
