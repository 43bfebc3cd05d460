// What a phone has and Node lacks. Modules that aren't named here answer nothing.

const nativeModules = require('expo-modules-core');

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
  addNetworkStateListener: () => ({ remove: () => undefined }),
  getNetworkStateAsync: async () => ({ isConnected: true, isInternetReachable: true }),
}));

jest.mock('@gorhom/bottom-sheet', () => ({ __esModule: true, ...require('@gorhom/bottom-sheet/mock') }));
