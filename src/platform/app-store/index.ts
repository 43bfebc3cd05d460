import { settings } from '~/platform/settings';

/** The version of the app that the store offers. */
export async function getStoreVersion(): Promise<string> {
  const response = await fetch(settings.storeVersionAddress);
  if (!response.ok) throw new Error(`The app store answered ${response.status}`);
  return ((await response.json()) as { version: string }).version;
}
