import type { ExpoConfig } from 'expo/config';

import { fontNames } from './design-system/fonts.ts';

const config: ExpoConfig = {
  name: 'Kiv',
  slug: 'kiv',
  scheme: 'kiv',
  version: '1.0.0',
  orientation: 'portrait',
  icon: './assets/app-icon/icon.png',
  userInterfaceStyle: 'automatic',
  android: {
    package: process.env.APPLICATION_ID ?? 'com.joinkiv.result.debug',
    adaptiveIcon: {
      backgroundColor: '#FDF4E6',
      foregroundImage: './assets/app-icon/foreground.png',
    },
    predictiveBackGestureEnabled: false,
  },
  web: { favicon: './assets/app-icon/favicon.png', bundler: 'metro', output: 'single' },
  plugins: [
    [
      'expo-camera',
      { cameraPermission: 'Kiv uses the camera to recognise your meals.', recordAudioAndroid: false },
    ],
    [
      'expo-image-picker',
      { photosPermission: 'Kiv lets you log a meal from your photos.', microphonePermission: false },
    ],
    [
      'expo-splash-screen',
      { backgroundColor: '#FDF4E6', image: './assets/app-icon/foreground.png', imageWidth: 200 },
    ],
    ['expo-font', { fonts: fontNames.map((name) => `./assets/fonts/${name}.ttf`) }],
    'expo-localization',
    'expo-video',
    'expo-web-browser',
    'expo-notifications',
  ],
};

export default config;
