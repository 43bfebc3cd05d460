import type { createAccount } from '../en/create-account';
import type { BritishTexts } from '../types';

export const britishCreateAccount: BritishTexts<typeof createAccount> = {
  'create-account-screen': {
    'text-4-subtext': 'Create an account to keep your streak and unlock daily personalised insights.',
    errors: {
      sso: { 'sign-in-cancelled': 'Sign in was cancelled. If this wasn’t intentional, try again.' },
    },
  },
};
