import { settings } from '~/platform/settings';

export interface StoreVersion {
  version: string;
}

/** Returns the newest version of the app in the store. */
export async function getStoreVersion(): Promise<string> {
  const response = await fetch(settings.storeVersionAddress);
  if (!response.ok) throw new Error(`The app store responded with status ${response.status}`);
  return ((await response.json()) as StoreVersion).version;
}
