import { useIsMounted } from 'design-system';
import { useState } from 'react';

import type { Photo } from '~/domain/meal/food';
import type { PickedPhoto } from '~/platform/photo-library';
import { useUploadImage, useUploadImageV2 } from '~/services/monolith/photo-upload';
import { CameraViewComponent, type CameraViewProps } from '~/shared/camera/CameraViewComponent';
import { useMessage } from '~/shared/messages/use-message';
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
      /** Before the upload of a picked photo. */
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
  const isMounted = useIsMounted();
  const uploadImage = useUploadImage();
  const uploadImageV2 = useUploadImageV2();
  const { showToast } = useMessage();

  async function upload({ uri, exif }: PickedPhoto) {
    if (props.version !== 'v2') {
      const photo = await uploadImage({ id: uuid(), uri });
      return () => props.onImageUploaded(photo);
    }
    if (exif) props.onExifDataAvailable?.(exif);
    const photo = await uploadImageV2(uri);
    return () => props.onImageUploadedV2?.(photo);
  }

  const handlePhoto = async (photo: PickedPhoto) => {
    setIsUploading(true);
    try {
      const handOver = await upload(photo);
      if (isMounted()) void handOver();
    } catch {
      if (isMounted()) {
        showToast(t('error-messages.uploading-image-error'));
      }
    }
    setIsUploading(false);
  };

  return (
    <CameraViewComponent
      {...props}
      isProcessing={isUploading || isPostProcesssing}
      onSelectedImage={(photo) => void handlePhoto(photo)}
    />
  );
}
