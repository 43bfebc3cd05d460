import { useIsMounted } from 'design-system';
import { useState } from 'react';

import type { Photo } from '~/domain/meal/food';
import type { PickedPhoto } from '~/platform/photo-library';
import { useUploadImage, useUploadImageV2 } from '~/services/monolith/photo-upload';
import { CameraViewComponent, type CameraViewProps } from '~/shared/camera/CameraViewComponent';
import { useLastingErrorMessage } from '~/shared/messages/use-lasting-error-message';
import { useMessage } from '~/shared/messages/use-message';
import { useUnsavedWork } from '~/shared/navigation/work-in-hand';
import '~/translations/en/shared';
import { t } from '~/translations/i18n';
import { uuid } from '~/utils/uuid';

/** An uploaded photo, which can be recognised. */
export type SavedPhoto = Awaited<ReturnType<ReturnType<typeof useUploadImageV2>>>;

type Upload =
  | { version?: undefined; onImageUploaded: (photo: Required<Photo>) => unknown }
  | {
      /** For photos of meals and recipes that will be recognised. */
      version: 'v2';
      onImageUploadedV2?: (photo: SavedPhoto) => unknown;
      /** Called before the upload. The object is empty for photos from the camera. */
      onExifDataAvailable?: (exif: NonNullable<PickedPhoto['exif']>) => void;
    };

type Props = Upload &
  Pick<
    CameraViewProps,
    | 'title'
    | 'titleAfter'
    | 'isConfirmPhotoEnabled'
    | 'shouldHideCameraHeader'
    | 'instructionText'
    | 'shouldHideCameraReverseIcon'
    | 'shouldShowCaptureFrame'
  > & {
    /** True while the caller still works on the photo. No other photo can be taken then. */
    isPostProcesssing: boolean;
  };

/** Takes a photo and uploads it. If the member leaves during the upload, the photo isn't passed on. */
export function PhotoUploader({ isPostProcesssing, ...props }: Props) {
  const [isUploading, setIsUploading] = useState(false);
  const isProcessing = isUploading || isPostProcesssing;
  useUnsavedWork(() => isProcessing);
  const isMounted = useIsMounted();
  const uploadImage = useUploadImage();
  const uploadImageV2 = useUploadImageV2();
  const { showToast, removeMessage } = useMessage();
  // At the bottom, the message would cover the shutter button.
  const offerAnotherTry = useLastingErrorMessage('TOAST-TOP');

  async function upload({ uri, exif }: PickedPhoto) {
    if (props.version !== 'v2') {
      const photo = await uploadImage({ id: uuid(), uri });
      return () => props.onImageUploaded(photo);
    }
    props.onExifDataAvailable?.(exif ?? {});
    const photo = await uploadImageV2(uri);
    return () => props.onImageUploadedV2?.(photo);
  }

  function tellFailure(photo: PickedPhoto) {
    const body = t('error-messages.uploading-image-error');
    // If photos have to be confirmed, this one is still on the screen and can be confirmed again. Otherwise
    // it would be lost, and the plate may be empty by now.
    if (props.isConfirmPhotoEnabled ?? true) showToast(body);
    else offerAnotherTry(body, () => void handlePhoto(photo));
  }

  async function handlePhoto(photo: PickedPhoto) {
    // Removes the message about an earlier photo.
    removeMessage();
    setIsUploading(true);
    try {
      const handOver = await upload(photo);
      if (isMounted()) void handOver();
    } catch {
      if (isMounted()) tellFailure(photo);
    }
    setIsUploading(false);
  }

  return (
    <CameraViewComponent
      {...props}
      isProcessing={isProcessing}
      onSelectedImage={(photo) => void handlePhoto(photo)}
    />
  );
}
