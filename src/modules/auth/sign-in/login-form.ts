import '~/translations/en/auth';
import { t } from '~/translations/i18n';
import { isEmailAddress } from '~/utils/email-address';

export const initialFormValues = { email: '', password: '' };

/** What each field must hold; an empty password has no message of its own. */
export const loginValidationRules = {
  email: {
    validate: (email: string) => isEmailAddress(email) || t('login.error-codes.invalid-email'),
  },
  password: { required: true },
};
