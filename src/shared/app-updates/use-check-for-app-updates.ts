import { useEffect, useState } from 'react';

import { checkForNativeUpdate, checkForOTAUpdate } from './app-updates';

export type AppUpdate = 'native' | 'ota' | 'none';

const findUpdate = async (): Promise<AppUpdate> => {
  if (await checkForNativeUpdate()) return 'native';
  return (await checkForOTAUpdate()) ? 'ota' : 'none';
};

/** Checks once for a newer version. Returns `undefined` until the result is known. */
export function useCheckForAppUpdates(): AppUpdate | undefined {
  const [update, setUpdate] = useState<AppUpdate>();
  useEffect(() => void findUpdate().then(setUpdate), []);
  return update;
}
