import AsyncStorage from '@react-native-async-storage/async-storage';

/** The browser's local storage. */
export const storage = {
  getItem: (key: string) => AsyncStorage.getItem(key),
  setItem: (key: string, value: string) => AsyncStorage.setItem(key, value),
  removeItem: (key: string) => AsyncStorage.removeItem(key),
  getAllKeys: () => AsyncStorage.getAllKeys(),
  multiRemove: (keys: readonly string[]) => AsyncStorage.multiRemove([...keys]),
  /** Calls `listener` with the key of each entry that another tab writes or removes. */
  onWrittenElsewhere: (listener: (key: string) => void) =>
    window.addEventListener('storage', ({ key }) => {
      if (key !== null) listener(key);
    }),
};
