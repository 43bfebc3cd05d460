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

/** A photo that is stored where the recognition can fetch it. */
export type SavedPhoto = Awaited<ReturnType<ReturnType<typeof useUploadImageV2>>>;

type Upload =
  | { version?: undefined; onImageUploaded: (photo: Required<Photo>) => unknown }
  | {
      /** For the recognition of meals and recipes. */
      version: 'v2';
      onImageUploadedV2?: (photo: SavedPhoto) => unknown;
      /** Before the upload. A photo that was just taken brings nothing. */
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
    /** The caller still works on the photo: no other can be taken meanwhile. */
    isPostProcesssing: boolean;
  };

/** Takes a photo and stores it. Once the member has left, nothing more comes of it. */
export function PhotoUploader({ isPostProcesssing, ...props }: Props) {
  const [isUploading, setIsUploading] = useState(false);
  const isProcessing = isUploading || isPostProcesssing;
  useUnsavedWork(() => isProcessing);
  const isMounted = useIsMounted();
  const uploadImage = useUploadImage();
  const uploadImageV2 = useUploadImageV2();
  const { showToast, removeMessage } = useMessage();
  // At the foot it would lie over the shutter.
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
    // Where it can be confirmed once more it is still there. Else it would be lost, and by now the plate may be empty.
    if (props.isConfirmPhotoEnabled ?? true) showToast(body);
    else offerAnotherTry(body, () => void handlePhoto(photo));
  }

  async function handlePhoto(photo: PickedPhoto) {
    // What was said of an earlier photo is over.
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
