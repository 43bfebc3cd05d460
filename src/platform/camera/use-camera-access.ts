import { openAppSettings } from '~/platform/app-settings';

import { canAskForCamera } from './can-ask-for-camera';
import { useCameraPermission } from './use-camera-permission';

/** For entries of settings: asks for the camera, or opens the phone's settings where that was decided already. */
export function useCameraAccess() {
  const { status, request } = useCameraPermission();
  return {
    status,
    request,
    async change() {
      if (status === 'granted' || !(await canAskForCamera())) openAppSettings();
      else await request();
    },
  };
}
