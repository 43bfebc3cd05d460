import { DSScreen } from 'design-system';
import { useState } from 'react';
import { View } from 'react-native';

import type { PickedPhoto } from '~/platform/photo-library';

import { CameraViewHeader } from './CameraViewHeader';
import { ConfirmPhoto } from './ConfirmPhoto';
import { TakePhoto } from './TakePhoto';

export interface CameraViewProps {
  title?: string;
  /** In its place once there is a photo. */
  titleAfter?: string;
  /** The caller works on the photo: no other can be taken meanwhile. */
  isProcessing: boolean;
  /** After each press of the shutter. */
  onCapture?: () => void;
  /** A picture on the button that opens the photo library. */
  cameraRollImageUri?: string;
  /** Without it a photo is handed over as soon as it is taken or picked. */
  isConfirmPhotoEnabled?: boolean;
  onRetake?: () => void;
  onSelectedImage: (photo: PickedPhoto) => void;
  shouldHideCameraHeader?: boolean;
  instructionText?: string;
  shouldHideCameraReverseIcon?: boolean;
  shouldShowCaptureFrame?: boolean;
}

/** The body of every screen that takes a photo or lets the member pick one. */
export function CameraViewComponent({
  title = '',
  titleAfter,
  isProcessing,
  onCapture,
  isConfirmPhotoEnabled = true,
  onRetake,
  onSelectedImage,
  shouldHideCameraHeader = false,
  shouldShowCaptureFrame = false,
  ...camera
}: CameraViewProps) {
  const [photo, setPhoto] = useState<PickedPhoto>();
  const [titleText, setTitleText] = useState(title);
  const showTitleAfter = () => titleAfter && setTitleText(titleAfter);

  const takeImage = (taken: PickedPhoto) => {
    setPhoto(taken);
    showTitleAfter();
    if (!isConfirmPhotoEnabled) onSelectedImage(taken);
  };
  const retake = () => {
    setPhoto(undefined);
    if (title) setTitleText(title);
    onRetake?.();
  };

  return (
    <DSScreen
      scrollDisabled
      horizontalPadding={false}
      backgroundColor="surfaceInverse"
      statusBarStyle="light-content"
      stickyHeader={
        shouldHideCameraHeader ? undefined : (
          <CameraViewHeader isDisabled={isProcessing} titleText={titleText} />
        )
      }
    >
      <View style={{ flex: 1 }}>
        {photo && isConfirmPhotoEnabled ? (
          <ConfirmPhoto
            imageInfo={photo}
            isProcessing={isProcessing}
            clearImage={retake}
            onSelectedImage={onSelectedImage}
          />
        ) : (
          <TakePhoto
            {...camera}
            imageInfo={photo}
            setImageInfo={takeImage}
            isProcessing={isProcessing}
            onCapture={() => {
              showTitleAfter();
              onCapture?.();
            }}
            shouldShowCaptureFrame={shouldShowCaptureFrame}
          />
        )}
      </View>
    </DSScreen>
  );
}
