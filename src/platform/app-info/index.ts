import * as Application from 'expo-application';
import Constants from 'expo-constants';

import { settings } from '~/platform/settings';

export const appVersion: string = Constants.expoConfig?.version ?? '';

export const nativeBuildVersion: string | null = Application.nativeBuildVersion;

export const applicationId: string | null = Application.applicationId ?? settings.applicationId;

/** `executionEnvironment` says whether the app runs on its own or inside a host app for development. */
export const { executionEnvironment, expoRuntimeVersion } = Constants;
