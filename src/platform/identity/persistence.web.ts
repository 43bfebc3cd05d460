export { indexedDBLocalPersistence as identityPersistence } from '@firebase/auth';
