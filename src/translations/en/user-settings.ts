import { addTexts } from '../tables';

const userSettings = {
  'user-settings': {
    title: 'Settings',
    'app-settings': 'App settings',
    'manage-notifications': 'Notifications',
    'camera-access': 'Camera',
    'punctual-reminders': {
      title: 'Get reminders on time',
      body: 'Some tests have to be done at a set time. Until you allow alarms for KIV in your phone’s settings, reminders may arrive up to an hour late.',
      decline: 'Not now',
      accept: 'Open settings',
    },
    'in-browser': {
      title: 'Change this in your browser',
      body: 'You’ll find the permissions for this site next to the address bar.',
    },
    on: 'On',
    off: 'Off',
    'll-login-info': 'Reader app account',
    'account-settings': 'Your account',
    membership: 'Membership',
    'membership-active': 'Active',
    'membership-expiring': 'Ends on {{date}}',
    'membership-starts-soon': 'Starts soon',
    'membership-free-trial': 'Free trial',
    'membership-unpaid': 'Payment issue',
    payments: 'Payments',
    surveys: 'Your health',
    'edit-health-assessment': 'Edit health assessment',
    'edit-advanced-health-assessment': 'Edit advanced health assessment',
    'day-left': '{{count}} day left',
    'day-left_plural': '{{count}} days left',
    feedback: 'Feedback',
    'complete-feedback-survey': 'Tell us how we’re doing',
    'start-date': 'Start dates',
    'edit-test-start-date': 'Change test start date',
    'edit-retest-start-date': 'Change retest start date',
    'help-and-account': 'Help and logout',
    faq: 'Questions and answers',
    logout: 'Log out',
  },
  drawer: {
    'log-out-alert-title': 'Log out?',
    'log-out-alert-message': 'Your data is safe with us. Log in again whenever you like.',
    'log-out-alert-unsaved-meal': 'Your last meal hasn’t been saved and will be lost.',
    'log-out-alert-confirm': 'Log out',
    'log-out-alert-cancel': 'Cancel',
    'version-update': {
      'current-version': 'Version {{version}}',
      'check-for-updates': 'Checking for updates',
      'native-update-available': 'Get the new version',
      'ota-update-available': 'Update now',
      'app-up-to-date': 'No updates found',
    },
  },
} as const;

addTexts(userSettings);

type Texts = typeof userSettings;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
