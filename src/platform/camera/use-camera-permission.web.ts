import { usePermission } from '~/platform/permissions/use-permission';

import type { CameraStatus } from './types';

async function hasCamera(): Promise<boolean> {
  try {
    const devices = await navigator.mediaDevices.enumerateDevices();
    return devices.some(({ kind }) => kind === 'videoinput');
  } catch {
    return false;
  }
}

/**
 * True if the member has allowed the camera since the page loaded. Some browsers still report "prompt" then.
 */
let isAllowedNow = false;

async function read(): Promise<CameraStatus> {
  if (!(await hasCamera())) return 'missing';
  try {
    const { state } = await navigator.permissions.query({ name: 'camera' });
    if (state !== 'prompt') return state;
  } catch {
    // Some browsers can't report this permission.
  }
  return isAllowedNow ? 'granted' : 'undetermined';
}

const permission = {
  read,
  async ask(): Promise<CameraStatus> {
    try {
      const stream = await navigator.mediaDevices.getUserMedia({ video: true });
      stream.getTracks().forEach((track) => track.stop());
      isAllowedNow = true;
      return 'granted';
    } catch {
      isAllowedNow = false;
      // The member may have refused, or the camera is missing or in use by another app.
      const status = await read();
      return status === 'undetermined' ? 'denied' : status;
    }
  },
};

export const useCameraPermission = () => usePermission(permission);
