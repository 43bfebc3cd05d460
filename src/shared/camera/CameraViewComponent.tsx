import { DSScreen } from 'design-system';
import { useState } from 'react';
import { View } from 'react-native';

import type { PickedPhoto } from '~/platform/photo-library';

import { CameraViewHeader } from './CameraViewHeader';
import { ConfirmPhoto } from './ConfirmPhoto';
import { TakePhoto } from './TakePhoto';

export interface CameraViewProps {
  title?: string;
  /** Replaces `title` once the member has pressed the shutter or picked a photo. */
  titleAfter?: string;
  /** True while the caller processes the photo. Meanwhile, the member can't take another one. */
  isProcessing: boolean;
  /** Called after each press of the shutter, even if no photo was taken. */
  onCapture?: () => void;
  /** A picture on the button that opens the photo library. */
  cameraRollImageUri?: string;
  /**
   * If false, `onSelectedImage` is called at once, without asking the member to confirm the photo. Default:
   * true.
   */
  isConfirmPhotoEnabled?: boolean;
  onRetake?: () => void;
  onSelectedImage: (photo: PickedPhoto) => void;
  shouldHideCameraHeader?: boolean;
  instructionText?: string;
  shouldHideCameraReverseIcon?: boolean;
  shouldShowCaptureFrame?: boolean;
}

/** A screen on which the member takes a photo, or picks one from the library. */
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
