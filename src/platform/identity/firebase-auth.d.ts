import type { Persistence } from '@firebase/auth';

declare module '@firebase/auth' {
  /** In the phone's build of the kit, missing from its types. */
  export function getReactNativePersistence(storage: {
    getItem(key: string): Promise<string | null>;
    setItem(key: string, value: string): Promise<void>;
    removeItem(key: string): Promise<void>;
  }): Persistence;
}
