import type { UpdateManifest } from './update-manifest';

/** Always empty: a page has no over-the-air updates. */
export const getUpdateManifest = (): UpdateManifest => ({});
