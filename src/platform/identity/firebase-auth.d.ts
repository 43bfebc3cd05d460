import type { Persistence } from '@firebase/auth';

declare module '@firebase/auth' {
  /** Exists in the package's build for phones, but is missing from its types. */
  export function getReactNativePersistence(storage: {
    getItem(key: string): Promise<string | null>;
    setItem(key: string, value: string): Promise<void>;
    removeItem(key: string): Promise<void>;
  }): Persistence;
}
