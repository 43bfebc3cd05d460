import { usePermission, type PermissionStatus } from '~/platform/permissions/use-permission';

async function read(): Promise<PermissionStatus> {
  try {
    const { state } = await navigator.permissions.query({ name: 'camera' });
    return state === 'prompt' ? 'undetermined' : state;
  } catch {
    return 'undetermined'; // not every browser tells before it is asked
  }
}

const permission = {
  read,
  async ask(): Promise<PermissionStatus> {
    try {
      const stream = await navigator.mediaDevices.getUserMedia({ video: true });
      stream.getTracks().forEach((track) => track.stop());
      return 'granted';
    } catch {
      return 'denied';
    }
  },
};

export const useCameraPermission = () => usePermission(permission);
