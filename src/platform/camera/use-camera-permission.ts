import { Camera } from 'expo-camera';

import { usePermission } from '~/platform/permissions/use-permission';

const permission = {
  read: async () => (await Camera.getCameraPermissionsAsync()).status,
  ask: async () => (await Camera.requestCameraPermissionsAsync()).status,
};

export const useCameraPermission = () => usePermission(permission);
