import { addTexts } from '../tables';

/** Texts used by several features. */
const shared = {
  'height-sheet': { raise: 'Show more', lower: 'Show less' },
  toast: { dismiss: 'Dismiss', close: 'Close' },
  saving: { slow: 'Still saving…' },
  'no-camera': {
    title: 'No camera found',
    body: 'This device doesn’t have a camera the app can use.',
    'choose-photo': 'You can choose an existing photo instead.',
  },
  'error-messages': {
    'network-error': 'Network error',
    'bad-input-error': 'Weight, hip and waist measurements must be whole numbers',
    'generic-missing-permission': 'Sorry, we need permissions to make this work!',
    'missing-camera-permission': 'Sorry, we need camera permissions to make this work!',
    'missing-camera-roll-permission': 'Sorry, we need camera roll permissions to make this work!',
    'unable-to-update-blood-spot-task': 'Unable to update blood spot card task.',
    'unable-to-complete-blood-spot-task': 'Unable to complete blood spot card task.',
    'missing-blood-spot-image': 'Missing blood spot image.',
    'missing-task-measurement-time': 'Missing task measurement time',
    'missing-selected-blood-test-type': 'Missing selected blood test type',
    'unable-to-submit-feedback': 'Unable to submit feedback',
    'uploading-image-error': 'Failed to upload image. Please check your internet connection and try again.',
  },
  'format-duration': {
    hours: '1 hr',
    hours_plural: '{{count}} hrs',
    minutes: '1 min',
    minutes_plural: '{{count}} mins',
  },
} as const;

addTexts(shared);

type Texts = typeof shared;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
