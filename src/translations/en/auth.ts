import { addTexts } from '../tables';

const auth = {
  welcome: {
    'logo-label': 'Welcome to KIV',
    login: 'Log In',
    description:
      'Before using this app, please purchase your KIV kit\n on our <highlight>website</highlight>.',
    'log-into-account': 'Log into your account',
    google: 'Continue with Google',
    email: 'Continue with Email',
    'no-account': "Don't have an account? <highlight>Get started</highlight>",
  },
  'freemium-welcome-screen': {
    title: 'Join over <italic>3 million people</italic> transforming their health with KIV’s science',
    'cta-start': 'Start for free',
    'cta-login': 'Log in',
    'text-1':
      'By continuing, you agree to our <highlight>Terms of Service</highlight> including the arbitration clauses.',
    'text-2': ' Please see our <highlight>Privacy Policy</highlight>.',
  },
  login: {
    login: 'Log in',
    'email-password': 'Enter your email and password',
    'email-id': 'Email Address',
    'email-accessibility-label': 'Email address input',
    password: 'Password',
    'password-accessibility-label': 'Password input',
    'show-password-accessibility-label': 'Show password',
    'hide-password-accessibility-label': 'Hide password',
    'forgot-password': 'Forgot password?',
    error: 'Unexpected error while logging in. Please try again later.',
    'error-codes': {
      'account-disabled': 'This account has been disabled',
      'authentication-failed': 'Authentication failed. Please try again',
      cancelled: 'Login was cancelled',
      'disabled-button-toast': 'Please enter your email and password to log in.',
      'in-progress': 'A login is already in progress',
      'invalid-credentials': 'Invalid login credentials',
      'invalid-email': 'Please enter a valid email address.',
      'login-failed': 'Login failed. Please try again',
      'play-services-unavailable': 'Google Play services are not available',
      'too-many-requests': 'Too many login attempts. Please try again later.',
      'unable-to-login':
        'The email or password you entered is incorrect. Try again or tap ‘Forgot password’.',
      unknown: 'An unexpected error occurred',
      'user-not-found': "We couldn't find an account with these credentials",
    },
  },
} as const;

addTexts(auth);

type Texts = typeof auth;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
