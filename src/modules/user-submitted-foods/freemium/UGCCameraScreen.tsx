import {
  DSButton,
  DSColors,
  DSGrid,
  DSImage,
  DSRoundButton,
  DSRow,
  DSScreenColumn,
  DSShutterButton,
  DSText,
} from 'design-system';
import { useBusyPress } from 'design-system/base/use-busy-press';
import { useRef, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { CameraHandle } from '~/platform/camera/types';
import { useUploadImage } from '~/services/monolith/photo-upload';
import { KivCamera } from '~/shared/camera/KivCamera';
import { showToastCard } from '~/shared/messages/toasts';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/design-system';
import '~/translations/en/food-submission';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';
import { uuid } from '~/utils/uuid';

import { packPhotoSaved } from '../pack-photos';
import { indexOfStep, ugcSteps } from './ugc-steps';

/** A camera for one of the photos of a food's pack. Members check each photo before they use it. */
export function UGCCameraScreen() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const index = indexOfStep(useAppRoute<'UGCCamera'>().params?.imageType);
  const { photo, texts } = ugcSteps[index] ?? ugcSteps[0];
  const [flash, setFlash] = useState<'on' | 'off'>('off');
  const { camera, photoUrl, takePhoto, clearPhoto } = usePackPhoto({ onTaken: () => setFlash('off') });

  const submit = () => {
    if (!photoUrl) return;
    dispatch(packPhotoSaved[photo](photoUrl));
    navigation.push('UGCInfo', { imageType: ugcSteps[index + 1]?.imageType ?? 'submitted' });
  };

  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <View style={[styles.band, { paddingTop: top + DSGrid[16] }]}>
        <View style={[DSScreenColumn, styles.head]}>
          <DSRow style={styles.buttons}>
            <DSRoundButton
              size="m"
              variant="quinary"
              iconName="ArrowLeftSmallCentreAligned"
              accessibilityLabel={t('design-system.back-button.accessibility-label')}
              onPress={navigation.goBack}
            />
            {photoUrl ? null : (
              <DSRoundButton
                size="m"
                variant={flash === 'on' ? 'primary' : 'quinary'}
                iconName="Flash"
                accessibilityLabel={t('freemium-ugc.ugc-camera-screen.flash')}
                aria-pressed={flash === 'on'}
                onPress={() => setFlash(flash === 'on' ? 'off' : 'on')}
              />
            )}
          </DSRow>
          <DSText typography="p1Regular" color="textInverse" textAlign="center" accessibilityRole="header">
            {photoUrl
              ? t('freemium-ugc.ugc-camera-screen.preview-mode.title')
              : t(`freemium-ugc.ugc-info-screen.${texts}.title`)}
          </DSText>
          <DSText typography="p3Light" color="textInverse" textAlign="center">
            {photoUrl
              ? t(`freemium-ugc.ugc-camera-screen.preview-mode.body.${texts}`)
              : t('freemium-ugc.ugc-camera-screen.camera-mode.body')}
          </DSText>
        </View>
      </View>
      <View style={styles.view}>
        {photoUrl ? (
          <DSImage source={{ uri: photoUrl }} resizeMode="cover" style={StyleSheet.absoluteFill} />
        ) : (
          <KivCamera cameraRef={camera} cameraFit="cover" facing="back" flash={flash} />
        )}
      </View>
      <View style={[styles.band, styles.foot, { paddingBottom: bottom + DSGrid[16] }]}>
        {photoUrl ? (
          <View style={[DSScreenColumn, styles.choice]}>
            <DSButton
              variant="primary"
              size="l"
              text={t('freemium-ugc.ugc-camera-screen.submit')}
              onPress={submit}
            />
            <DSButton
              variant="quaternary"
              size="l"
              text={t('freemium-ugc.ugc-camera-screen.retake')}
              onPress={clearPhoto}
            />
          </View>
        ) : (
          <>
            <DSShutterButton onPress={() => void takePhoto()} />
            <DSText typography="p3Light" color="textInverse" textAlign="center">
              {t('freemium-ugc.ugc-camera-screen.tap-to-take-photo')}
            </DSText>
          </>
        )}
      </View>
    </View>
  );
}

/** Takes and uploads one photo at a time. If the upload fails, the camera stays open. */
function usePackPhoto({ onTaken }: { onTaken: () => void }) {
  const camera = useRef<CameraHandle>(null);
  const [photoUrl, setPhotoUrl] = useState('');
  const uploadImage = useUploadImage();

  const { press: takePhoto } = useBusyPress(async () => {
    const uri = await camera.current?.takePhoto().catch(() => undefined);
    if (!uri) {
      const text1 = t('freemium-ugc.ugc-camera-screen.capture-error.title');
      const text2 = t('freemium-ugc.ugc-camera-screen.capture-error.body');
      showToastCard({ type: 'error', props: { text1, text2 } });
      return;
    }
    const stored = await uploadImage({ id: uuid(), uri }).catch(() => undefined);
    if (!stored) return;
    onTaken();
    setPhotoUrl(stored.url);
  });
  return { camera, photoUrl, takePhoto, clearPhoto: () => setPhotoUrl('') };
}

const styles = StyleSheet.create({
  band: { backgroundColor: DSColors.secondaryBrandPressed, minHeight: '20%', paddingHorizontal: DSGrid[16] },
  buttons: { justifyContent: 'space-between', marginBottom: DSGrid[16] },
  choice: { gap: DSGrid[8] },
  foot: { alignItems: 'center', gap: DSGrid[12], justifyContent: 'center', paddingTop: DSGrid[24] },
  head: { gap: DSGrid[4], paddingBottom: DSGrid[16] },
  screen: { backgroundColor: DSColors.secondaryBrandPressed, flex: 1 },
  view: { flex: 1, overflow: 'hidden' },
});
