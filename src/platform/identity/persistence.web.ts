import { browserLocalPersistence, indexedDBLocalPersistence } from '@firebase/auth';

/**
 * Uses IndexedDB, or else local storage. Some private windows refuse the first, and a full disk both: the
 * session then ends with the page.
 */
export const identityPersistence = [indexedDBLocalPersistence, browserLocalPersistence];
