import type { ExpoConfig } from 'expo/config';

import { fontNames } from './design-system/fonts.ts';

const { EXPO_PUBLIC_APP_LINK_HOST, EXPO_PUBLIC_BACKEND } = process.env;

/** Where links into the app begin; the same as in its settings. */
const appLinks = new URL(EXPO_PUBLIC_APP_LINK_HOST || EXPO_PUBLIC_BACKEND || 'http://10.0.2.2:4000');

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
    permissions: [
      'android.permission.health.READ_SLEEP',
      'android.permission.health.READ_STEPS',
      // Without it, the reminder of a blood test may come up to an hour late.
      'android.permission.SCHEDULE_EXACT_ALARM',
    ],
    // Meals, recipes and posts are shared as web addresses: where the app is installed, they open in it.
    intentFilters: [
      {
        action: 'VIEW',
        category: ['BROWSABLE', 'DEFAULT'],
        autoVerify: true,
        data: {
          scheme: appLinks.protocol.slice(0, -1),
          host: appLinks.hostname,
          ...(appLinks.port && { port: appLinks.port }),
          pathPrefix: '/mobile-app/',
        },
      },
    ],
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
    'react-native-health-connect',
    // The phone's health store asks for Android 8.
    ['expo-build-properties', { android: { minSdkVersion: 26 } }],
  ],
};

export default config;
