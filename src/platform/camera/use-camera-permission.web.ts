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

/** For this visit alone, which some browsers go on calling a question. */
let isAllowedNow = false;

async function read(): Promise<CameraStatus> {
  if (!(await hasCamera())) return 'missing';
  try {
    const { state } = await navigator.permissions.query({ name: 'camera' });
    if (state !== 'prompt') return state;
  } catch {
    // Not every browser tells.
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
      // It may have been refused, but also be in use elsewhere, or not be there at all.
      const status = await read();
      return status === 'undetermined' ? 'denied' : status;
    }
  },
};

export const useCameraPermission = () => usePermission(permission);
