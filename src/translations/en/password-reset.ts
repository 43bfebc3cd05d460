import { addTexts } from '../tables';

const noLinkSent = 'We couldn’t send your link. Please contact us and we’ll help you.';

const passwordReset = {
  'password-reset': {
    title: 'Reset your password',
    description: 'Enter your email address, and we’ll send you a link to choose a new password.',
    email: 'Email Address',
    reset: 'Send link',
    'check-email': 'Check your email',
    'sent-password': 'We’ve sent a link to <bold>{{email}}</bold>. Open it to choose a new password.',
    'spam-folder': 'Can’t find it? Check your spam folder.',
    'open-email': 'Open email app',
    'error-codes': {
      'invalid-email': 'Please enter a valid email address.',
      'user-not-found': 'We couldn’t find an account with this email address.',
      'invalid-continue-uri': noLinkSent,
      'unauthorized-continue-uri': noLinkSent,
      'missing-continue-uri': noLinkSent,
      'missing-android-pkg-name': noLinkSent,
      'missing-ios-bundle-id': noLinkSent,
      general: 'We couldn’t send your link. Please check your connection and try again.',
    },
  },
} as const;

addTexts(passwordReset);

type Texts = typeof passwordReset;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
