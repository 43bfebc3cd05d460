import { DSGrid, DSImage, DSText, hexToRGBA, DSColors } from 'design-system';
import { LinearGradient } from 'design-system/blocks/utils/LinearGradient';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { createStart } from '~/platform/camera/start';
import type { CameraHandle } from '~/platform/camera/types';
import { useCameraPermission } from '~/platform/camera/use-camera-permission';
import { pickPhoto, usePhotoLibraryPermission, type PickedPhoto } from '~/platform/photo-library';
import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import '~/translations/en/shared';
import { t } from '~/translations/i18n';

import { CameraCaptureButtons } from './CameraCaptureButtons';
import { CameraFraming } from './CameraFraming';
import { CameraNotice } from './CameraNotice';
import { KivCamera } from './KivCamera';

const QUALITY = 0.7;

interface Props {
  cameraRollImageUri?: string;
  /** The photo that is shown while `isProcessing` is true. */
  imageInfo?: PickedPhoto;
  setImageInfo: (photo: PickedPhoto) => void;
  isProcessing?: boolean;
  /** Called after each press of the shutter, even if no photo was taken. */
  onCapture: () => void;
  instructionText?: string;
  shouldHideCameraReverseIcon?: boolean;
  shouldShowCaptureFrame?: boolean;
}

const messageOf = (failure: unknown) =>
  (failure instanceof Error && failure.message) || t('error-messages.generic-missing-permission');

/** Shows the live camera, the shutter, and a button for the photo library. */
export function TakePhoto({
  cameraRollImageUri,
  imageInfo,
  setImageInfo,
  isProcessing = false,
  onCapture,
  instructionText,
  shouldHideCameraReverseIcon,
  shouldShowCaptureFrame = true,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  const camera = useRef<CameraHandle>(null);
  const [opening] = useState(createStart);
  const keepCamera = useCallback(
    (handle: CameraHandle | null) => {
      camera.current = handle;
      if (handle) opening.finish();
    },
    [opening],
  );
  const [facing, setFacing] = useState<'back' | 'front'>('back');
  const { status, request } = useCameraPermission();
  const library = usePhotoLibraryPermission();
  const { showToast } = useMessage();
  const tell = (body: string) => showToast(body, { dismissAfter: DefaultUIMessageDismissTime });

  const askForCamera = useEffectEvent(async () => {
    try {
      const answer = await request();
      if (answer === 'denied' || answer === 'undetermined') {
        tell(t('error-messages.missing-camera-permission'));
      }
    } catch (failure) {
      tell(messageOf(failure));
    }
  });
  useEffect(() => void askForCamera(), []);

  const capture = async () => {
    // If the member presses the shutter while the camera starts, waits for the camera.
    if (status === undefined || status === 'granted') await opening.isDone;
    // If the camera is off or fails, there is no photo. The member sees that the camera is still live.
    const uri = await camera.current?.takePhoto().catch(() => undefined);
    if (uri) setImageInfo({ uri });
    onCapture();
  };

  const pick = async () => {
    try {
      if ((await library.request()) !== 'granted') {
        tell(t('error-messages.missing-camera-roll-permission'));
        return;
      }
      const photo = await pickPhoto({ quality: QUALITY });
      if (photo) setImageInfo(photo);
    } catch (failure) {
      tell(messageOf(failure));
    }
  };

  return (
    <View style={styles.fill}>
      {isProcessing && imageInfo ? (
        <DSImage source={imageInfo} resizeMode="cover" style={StyleSheet.absoluteFill} />
      ) : status === 'granted' ? (
        <View style={StyleSheet.absoluteFill}>
          <KivCamera cameraRef={keepCamera} cameraFit="cover" facing={facing} />
        </View>
      ) : status === 'missing' ? (
        <CameraNotice title={t('no-camera.title')} body={t('no-camera.choose-photo')} />
      ) : null}
      <View style={styles.overlay}>
        {shouldShowCaptureFrame ? (
          <View style={styles.framing}>
            <CameraFraming />
          </View>
        ) : null}
        <LinearGradient colors={shade} style={[styles.controls, { paddingBottom: DSGrid[24] + bottom }]}>
          {instructionText ? (
            <DSText typography="p2Regular" color="textInverse" textAlign="center">
              {isProcessing ? ' ' : instructionText}
            </DSText>
          ) : null}
          <CameraCaptureButtons
            previewLibraryImage={cameraRollImageUri ? { uri: cameraRollImageUri } : undefined}
            isProcessing={isProcessing}
            onLibraryTriggered={() => void pick()}
            onCapture={() => void capture()}
            onSwitchCamera={() => setFacing(facing === 'back' ? 'front' : 'back')}
            shouldHideCameraReverseIcon={shouldHideCameraReverseIcon}
          />
        </LinearGradient>
      </View>
    </View>
  );
}

const GROUND = DSColors.surfaceInverse;
/** Darkens quickly at the top, so that the instruction can be read over a white plate. */
const shade = [0, 0.6, 0.7, 0.8, 0.9, 1].map((opacity) => hexToRGBA(GROUND, opacity));

const styles = StyleSheet.create({
  controls: { gap: DSGrid[16], padding: DSGrid[24] },
  fill: { flex: 1 },
  framing: { flex: 1, marginBottom: DSGrid[16], marginTop: 120, pointerEvents: 'none' },
  overlay: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
});
