import { addTexts } from '../tables';

const photoCapture = {
  'capture-screen': {
    'capture-input-hint': 'Snap a meal or scan a barcode',
    'meal-not-identified': 'Unidentified meal',
    'looking-at-photo': 'Looking at your photo',
    'close-button': { 'accessibility-label': 'Close camera' },
    'shutter-button': { 'accessibility-label': 'Take photo' },
    'cancel-button': { 'accessibility-label': 'Cancel' },
    'open-photo-gallery-button': {
      'accessibility-label': 'Photo gallery',
      'accessibility-hint': 'Lets you log a meal from a photo you’ve already taken',
    },
  },
  permissions: {
    camera: {
      title: 'Allow access to your camera',
      body: 'KIV needs your camera to see what’s on your plate. You can allow access in your settings.',
      ctas: { deny: 'Not now', 'go-to-settings': 'Open settings' },
    },
    'media-library': {
      title: 'Allow access to your photos',
      body: 'To log a meal from a photo, KIV needs access to your photos. You can allow this in your settings.',
      ctas: { 'go-to-settings': 'Open settings' },
    },
  },
} as const;

addTexts(photoCapture);

type Texts = typeof photoCapture;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
