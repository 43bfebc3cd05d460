import { Camera } from 'expo-camera';

import { usePermission } from '~/platform/permissions/use-permission';

import type { CameraStatus } from './types';

const permission = {
  read: async (): Promise<CameraStatus> => (await Camera.getCameraPermissionsAsync()).status,
  ask: async (): Promise<CameraStatus> => (await Camera.requestCameraPermissionsAsync()).status,
};

export const useCameraPermission = () => usePermission(permission);
