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

async function read(): Promise<CameraStatus> {
  if (!(await hasCamera())) return 'missing';
  try {
    const { state } = await navigator.permissions.query({ name: 'camera' });
    return state === 'prompt' ? 'undetermined' : state;
  } catch {
    return 'undetermined'; // not every browser tells before it is asked
  }
}

const permission = {
  read,
  async ask(): Promise<CameraStatus> {
    try {
      const stream = await navigator.mediaDevices.getUserMedia({ video: true });
      stream.getTracks().forEach((track) => track.stop());
      return 'granted';
    } catch {
      // It may have been refused, but also be in use elsewhere, or not be there at all.
      const status = await read();
      return status === 'undetermined' ? 'denied' : status;
    }
  },
};

export const useCameraPermission = () => usePermission(permission);
