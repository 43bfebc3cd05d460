import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { openAppSettings } from '~/platform/app-settings';
import type { CameraStatus } from '~/platform/camera/types';
import { useCameraPermission } from '~/platform/camera/use-camera-permission';
import { showAlert } from '~/platform/dialogs';
import { usePhotoLibraryPermission } from '~/platform/photo-library';
import { extractErrorMessage } from '~/services/base/fetch-error';
import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import '~/translations/en/photo-capture';
import '~/translations/en/shared';
import { t } from '~/translations/i18n';

import { createCameraPermissionReceivedEvent, createCameraPermissionRequestedEvent } from './capture-events';

async function ask<Status extends string>(type: 'camera' | 'photo_roll', request: () => Promise<Status>) {
  freemiumAnalyticsService.track(createCameraPermissionRequestedEvent(type));
  const status = await request();
  freemiumAnalyticsService.track(createCameraPermissionReceivedEvent(type, status));
  return status;
}

const isGranted = (status: CameraStatus | undefined) => status && status === 'granted';

/**
 * Asks for access to the camera and the photo library. If the member has refused, offers to open the
 * settings.
 */
export function usePhotoLoggingPermissions({ onDeny }: { onDeny: () => void }) {
  const camera = useCameraPermission();
  const library = usePhotoLibraryPermission();
  const { showToast } = useMessage();

  return {
    /** These two are `undefined` until the permission is known. */
    isCameraPermissionGranted: isGranted(camera.status),
    isPhotoRollPermissionGranted: isGranted(library.status),

    async requireCameraPermission() {
      const status = camera.status === 'granted' ? 'granted' : await ask('camera', camera.request);
      if (status === 'missing') {
        showAlert({ title: t('no-camera.title'), message: t('no-camera.choose-photo') });
      }
      if (status !== 'denied') return;
      showAlert({
        title: t('permissions.camera.title'),
        message: t('permissions.camera.body'),
        buttons: [
          { text: t('permissions.camera.ctas.deny'), onPress: onDeny },
          { text: t('permissions.camera.ctas.go-to-settings'), onPress: openAppSettings },
        ],
      });
    },

    /** Asks for access if necessary. Resolves to whether the app may read the photo library. */
    async requireMediaLibraryPermission(): Promise<boolean> {
      try {
        if (library.status === 'granted' || (await ask('photo_roll', library.request)) === 'granted') {
          return true;
        }
      } catch (error) {
        const body = extractErrorMessage(error);
        showToast(body, { dismissAfter: DefaultUIMessageDismissTime });
        return false;
      }
      showAlert({
        title: t('permissions.media-library.title'),
        message: t('permissions.media-library.body'),
        buttons: [
          { text: t('permissions.camera.ctas.deny') },
          { text: t('permissions.media-library.ctas.go-to-settings'), onPress: openAppSettings },
        ],
      });
      return false;
    },
  };
}
