import { manifest } from 'expo-updates';

export interface UpdateManifest {
  id?: string;
  createdAt?: string;
  commitTime?: string | number;
  metadata?: { updateGroup?: string };
}

/** The manifest of the over-the-air update that runs; empty in a build without updates. */
export const getUpdateManifest = (): UpdateManifest => manifest ?? {};
