import { browserLocalPersistence, indexedDBLocalPersistence } from '@firebase/auth';

/** Some private windows refuse the first, and a full disk both: then the session ends with the page. */
export const identityPersistence = [indexedDBLocalPersistence, browserLocalPersistence];
