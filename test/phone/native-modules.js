// What a phone has and Node lacks. Modules that aren't named here answer nothing.

const nativeModules = require('expo-modules-core');
const { Platform } = require('react-native');
const { version } = require('react-native/Libraries/Core/ReactNativeVersion');

// Jest's preset says version 1000, which some libraries take for an old one.
Platform.constants.reactNativeVersion = version;

const silentModules = {};
const silentModule = (name) =>
  (silentModules[name] ??= new Proxy(
    { addListener: () => ({ remove: () => undefined }) },
    {
      get: (known, key) =>
        key in known || typeof key === 'symbol' || ['then', '__esModule'].includes(key)
          ? known[key]
          : async () => undefined,
    },
  ));

for (const find of ['requireNativeModule', 'requireOptionalNativeModule']) {
  const original = nativeModules[find];
  nativeModules[find] = (name) => {
    // Libraries look for this module to find out whether they run in Expo Go. Some do less there.
    if (name === 'ExpoGo') return null;
    try {
      return original(name) ?? silentModule(name);
    } catch {
      return silentModule(name);
    }
  };
}

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

jest.mock('expo-notifications', () => ({
  ...jest.requireActual('expo-notifications'),
  getAllScheduledNotificationsAsync: async () => [],
  getPermissionsAsync: async () => ({ status: 'undetermined', granted: false, canAskAgain: true }),
  useLastNotificationResponse: () => null,
}));

jest.mock('expo-network', () => ({
  ...jest.requireActual('expo-network/src/Network.types'),
  addNetworkStateListener: jest.fn(() => ({ remove: () => undefined })),
  getNetworkStateAsync: async () => ({ isConnected: true, isInternetReachable: true }),
}));

jest.mock('@gorhom/bottom-sheet', () => ({ __esModule: true, ...require('@gorhom/bottom-sheet/mock') }));

jest.mock('expo-crypto', () => ({ getRandomValues: (bytes) => require('crypto').randomFillSync(bytes) }));

// The picture that the camera sees lies there from the start.
jest.mock('expo-camera', () => {
  const { useEffect, useImperativeHandle } = require('react');
  const granted = async () => ({ status: 'granted', granted: true, canAskAgain: true });
  return {
    Camera: { getCameraPermissionsAsync: granted, requestCameraPermissionsAsync: granted },
    CameraView({ ref, onCameraReady }) {
      useImperativeHandle(ref, () => ({
        takePictureAsync: async () => ({ uri: 'file:///mock/cache/photo.jpg' }),
      }));
      useEffect(onCameraReady, [onCameraReady]);
      return null;
    },
  };
});

jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: {
    manipulate: (uri) => ({
      resize: () => ({ renderAsync: async () => ({ saveAsync: async () => ({ uri }) }) }),
    }),
  },
}));

jest.mock('expo-image-picker', () => {
  const granted = async () => ({ status: 'granted', granted: true, canAskAgain: true });
  return { getMediaLibraryPermissionsAsync: granted, requestMediaLibraryPermissionsAsync: granted };
});

// Loads the source, as phones do. By default, tests get the CommonJS build. Its gestures can't be compiled as
// worklets, and the library prints an error for each of them.
jest.mock('react-native-gesture-handler', () => jest.requireActual('react-native-gesture-handler/src'));
jest.mock('react-native-gesture-handler/ReanimatedSwipeable', () =>
  jest.requireActual('react-native-gesture-handler/src/components/ReanimatedSwipeable'),
);

jest.mock('react-native-webview', () => ({ WebView: () => null }));
