import { addTexts } from '../tables';

const freemiumProfile = {
  'freemium-profile': {
    edit: {
      title: 'Edit profile',
      'first-name-placeholder': 'First name',
      'email-label': 'Email address',
      'email-not-editable': 'Your email address can’t be changed here',
      'save-profile': 'Save',
      'toast-success': 'Your profile has been updated',
      'toast-error': 'Your profile wasn’t updated. Please try again',
    },
    'share-settings': {
      share: 'Share the app',
      'share-title': 'Eat mindfully with KIV',
      'share-message': 'I use KIV to see how my meals affect me. Try it for free: {{ link }}',
    },
    'permission-settings': {
      title: 'Permissions',
      notifications: 'Notifications',
      camera: 'Camera',
      'camera-subtext': 'To take photos of meals',
    },
    'support-settings': { title: 'Support', 'give-feedback': 'Give feedback', faqs: 'Questions and answers' },
    'account-settings': {
      title: 'Account',
      'log-out': 'Log out',
      'log-out-without-account': 'You don’t have an account yet, so you’ll lose your meals and progress.',
      'delete-account': 'Delete account',
    },
    legals: { title: 'Terms and privacy', privacy: 'Privacy policy', terms: 'Terms of Service' },
    'connection-settings': { title: 'Connections' },
    'manage-connections': { connect: 'Connect', connected: 'Connected' },
    'health-connect-settings': {
      title: 'Health Connect',
      info: 'See your sleep and steps next to each morning’s score in Insights.',
    },
    'update-button': {
      'app-out-of-date': 'There’s a new version of the app',
      'app-up-to-date': 'No updates found',
      'current-version': 'Version {{version}}',
    },
    'delete-account': {
      title: 'Delete account',
      'what-you-need-to-know': 'What you need to know',
      'lose-access-intro': 'When your account is deleted, you’ll permanently lose:',
      'logged-meals': 'the meals you’ve logged',
      'food-history': 'your scores and your food history',
      progress: 'your streak, levels and rewards',
      'confirm-deletion': 'If you’re sure, type <bold>delete</bold> below.',
      placeholder: 'Type delete',
      'delete-button': 'Delete my account',
      'under-way': 'Deleting your account…',
      'confirmation-error': 'Type “delete” to confirm',
      'final-warning': {
        title: 'Delete your account?',
        message: 'This can’t be undone, not even by us.',
        cancel: 'Keep my account',
        confirm: 'Delete',
      },
      'error-codes': { general: 'Your account wasn’t deleted. Please try again' },
    },
  },
  'switch-to-kiv-classic-screen': {
    title: 'Your tests have a separate login',
    body: 'Test kits and results are part of a membership. To see yours, log out here, then log in with the email address from your order.',
    subtext: 'Questions about your data? <highlight>Contact us</highlight>',
    cta: 'Continue',
  },
  'switch-to-kiv-classic-same-email-screen': {
    title: 'Use the email address from your order',
    body: 'We’ll log you out here. Then log in with the email address you used to buy your test kit.',
    'body-without-account':
      'You don’t have an account yet, so you’ll lose your meals and progress in this app when we log you out. Then log in with the email address you used to buy your test kit.',
    'toggle-text': 'I know which email address I used to buy my test kit',
    'toggle-accessibility-hint': 'Tap to {{ value }}',
    enable: 'turn on',
    disable: 'turn off',
    cta: 'Log out',
  },
} as const;

addTexts(freemiumProfile);

type Texts = typeof freemiumProfile;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
