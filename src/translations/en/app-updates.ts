import { addTexts } from '../tables';

const appUpdates = {
  'force-ota-update-modal': {
    title: "It's time to update your app",
    body: 'Update now to enjoy the latest features and improvements.',
    cta: 'Update now',
    'error-native':
      'An error occurred while updating the app. If the error persists, please update through the store.',
    'error-OTA':
      'An error occurred while updating the app. Please close down and open the app back up again.',
  },
} as const;

addTexts(appUpdates);

type Texts = typeof appUpdates;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
