const {
  withAlarmSettings,
  withLightNavigationBar,
  withNewestLink,
  withPrivacyPolicy,
  withRoomForSavedState,
} = require('./scripts/android-project.cjs');

const {
  APPLICATION_ID,
  EXPO_PUBLIC_APP_LINK_HOST,
  EXPO_PUBLIC_BACKEND,
  EXPO_PUBLIC_WEBSITE_HOST,
  VERSION_CODE,
} = process.env;

const backend = EXPO_PUBLIC_BACKEND || 'http://10.0.2.2:4000';
// Base URL of links into the app. Must be the same as `appLinkHost` in `src/platform/settings`.
const appLinks = new URL(EXPO_PUBLIC_APP_LINK_HOST || backend);
const privacyPolicy = `${EXPO_PUBLIC_WEBSITE_HOST || `${backend}/website`}/privacy-policy`;

/**
 * Must be plain JavaScript and import none of the app's code: Android's build reads it with any Node version
 * that is installed.
 *
 * @type {import('expo/config').ExpoConfig}
 */
const config = {
  name: 'Kiv',
  slug: 'kiv',
  scheme: 'kiv',
  version: '1.0.0',
  orientation: 'portrait',
  icon: './assets/app-icon/icon.png',
  android: {
    package: APPLICATION_ID ?? 'com.joinkiv.result.debug',
    versionCode: Number(VERSION_CODE || 1),
    adaptiveIcon: {
      backgroundColor: '#FDF4E6',
      foregroundImage: './assets/app-icon/foreground.png',
    },
    // Backups would contain the member's login.
    allowBackup: false,
    predictiveBackGestureEnabled: false,
    permissions: [
      'android.permission.health.READ_SLEEP',
      'android.permission.health.READ_STEPS',
      // Without this, the reminder of a blood test can be up to an hour late.
      'android.permission.SCHEDULE_EXACT_ALARM',
    ],
    // Some libraries request these permissions, but the app doesn't need them.
    blockedPermissions: ['android.permission.ACTIVITY_RECOGNITION', 'android.permission.SYSTEM_ALERT_WINDOW'],
    // Meals, recipes and posts are shared as web links. If the app is installed, it opens them.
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
    ['expo-font', { fonts: ['./assets/fonts'] }],
    'expo-localization',
    'expo-video',
    'expo-web-browser',
    ['expo-notifications', { icon: './assets/app-icon/notification.png', color: '#0C1D3B' }],
    withLightNavigationBar,
    withAlarmSettings,
    withNewestLink,
    withRoomForSavedState,
    [withPrivacyPolicy, privacyPolicy],
    [
      'expo-build-properties',
      {
        android: {
          // The library for the phone's health data needs Android 8.
          minSdkVersion: 26,
          // Android refuses unencrypted requests, unless the app declares that it needs them.
          usesCleartextTraffic: backend.startsWith('http:'),
        },
      },
    ],
  ],
};

module.exports = config;
