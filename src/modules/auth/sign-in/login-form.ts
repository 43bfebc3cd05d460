import '~/translations/en/auth';
import { t } from '~/translations/i18n';
import { isEmailAddress } from '~/utils/email-address';

export const initialFormValues = { email: '', password: '' };

/** An empty password disables the login button, but shows no error message. */
export const loginValidationRules = {
  email: {
    validate: (email: string) => isEmailAddress(email) || t('login.error-codes.invalid-email'),
  },
  password: { required: true },
};
