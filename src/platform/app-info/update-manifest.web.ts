import type { UpdateManifest } from './update-manifest';

/** A page is always the newest there is. */
export const getUpdateManifest = (): UpdateManifest => ({});
