import * as z from 'zod/mini';

import { t } from '~/translations/i18n';

export const initialFormValues = { email: '', password: '' };

export const loginValidationSchema = z.object({
  email: z.pipe(z.string().check(z.trim()), z.email(t('login.error-codes.invalid-email'))),
  password: z.string().check(z.minLength(1)),
});
