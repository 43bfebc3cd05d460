import { britishCreateAccount } from '../en-GB/create-account';
import { addTexts } from '../tables';

/** Texts of the sign-up at the end of the onboarding, which saves the progress made so far. */
export const createAccount = {
  'create-account-screen': {
    'text-4': 'Let’s save your progress.',
    'text-4-subtext': 'Create an account to keep your streak and unlock daily personalized insights.',
    'google-cta': 'Continue with Google',
    'email-cta': 'Continue with email',
    'marketing-opt-in':
      "By creating an account, you'll get ongoing science and nutrition emails, discounts, and offers from KIV. Unsubscribe anytime.",
    'text-6': 'Already have an account? <highlight>Log in</highlight>',
    errors: {
      sso: {
        'account-in-use': "This account is already in use. Please tap 'I already have an account' to log in.",
        'invalid-credentials': 'Incorrect email or password. Please check your details and try again.',
        'firebase-auth-failed': 'Something went wrong. Please try again.',
        unknown: 'Something went wrong. Please try again.',
        'sign-in-cancelled': 'Sign in was canceled. If this wasn’t intentional, try again.',
        'anonymous-user-not-found': 'We couldn’t create your account. Please try again.',
        'no-identity-token': 'Something went wrong. Please try again.',
      },
    },
    'discard-alert': {
      title: 'Are you sure?',
      message: 'Your current progress will be lost.',
      confirm: 'Yes',
      cancel: 'No',
    },
  },
  'sign-up': {
    title: 'Create your account',
    email: 'Email address',
    'email-accessibility-label': 'Email address input',
    password: 'Password',
    'password-accessibility-label': 'Password input',
    'password-policy': 'At least 8 characters',
    'show-password-accessibility-label': 'Show password',
    'hide-password-accessibility-label': 'Hide password',
    'create-account': 'Create account',
    'account-made': {
      title: 'You already have an account',
      message:
        'You signed up with {{email}}. Log in the same way as before: with Google, or with your original password. If the address is wrong, delete the account under “You” and create a new one.',
    },
    'error-codes': {
      email: {
        'invalid-email': 'Please enter a valid email address.',
        'account-exists': 'This email address already has an account. Log in, or use another address.',
      },
      password: { 'too-short': 'Your password needs at least 8 characters.' },
      offline: 'You seem to be offline. Check your connection and try again.',
      generic: 'We couldn’t create your account. Please try again.',
    },
  },
} as const;

addTexts(createAccount, britishCreateAccount);

type Texts = typeof createAccount;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
