import { manifest } from 'expo-updates';

export interface UpdateManifest {
  id?: string;
  createdAt?: string;
  commitTime?: string | number;
  metadata?: { updateGroup?: string };
}

/** Returns the manifest of the over-the-air update that is running. Empty in builds without updates. */
export const getUpdateManifest = (): UpdateManifest => manifest ?? {};
