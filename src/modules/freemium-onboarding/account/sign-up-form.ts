import '~/translations/en/create-account';
import { t } from '~/translations/i18n';
import { isEmailAddress } from '~/utils/email-address';

const SHORTEST_PASSWORD = 8;

export const initialFormValues = { email: '', password: '' };

export const signUpValidationRules = {
  email: {
    validate: (email: string) => isEmailAddress(email) || t('sign-up.error-codes.email.invalid-email'),
  },
  password: {
    validate: (password: string) =>
      password.length >= SHORTEST_PASSWORD || t('sign-up.error-codes.password.too-short'),
  },
};
