import { z } from 'zod';

import { t } from '~/translations/i18n';

export const initialFormValues = { email: '', password: '' };

export const loginValidationSchema = z.object({
  email: z
    .string()
    .trim()
    .pipe(z.email(t('login.error-codes.invalid-email'))),
  password: z.string().min(1),
});
