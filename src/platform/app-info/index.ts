import * as Application from 'expo-application';
import Constants from 'expo-constants';
import { Platform } from 'react-native';

import { settings } from '~/platform/settings';

export interface UpdateManifest {
  id?: string;
  createdAt?: string;
  commitTime?: string;
  metadata?: { updateGroup?: string };
}

export const appVersion: string = Constants.expoConfig?.version ?? '';

export const nativeBuildVersion: string | null = Application.nativeBuildVersion;

export const applicationId: string | null = Application.applicationId ?? settings.applicationId;

/** The manifest of the over-the-air update that runs; none in the browser and in a build without updates. */
export function getUpdateManifest(): UpdateManifest {
  if (Platform.OS === 'web') return {};
  const Updates = require('expo-updates') as typeof import('expo-updates');
  return (Updates.manifest ?? {}) as UpdateManifest;
}
