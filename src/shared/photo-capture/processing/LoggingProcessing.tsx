import { DSBorderRadius, DSColors, DSRoundButton, hexToRGBA, LoopingMotion, Moving } from 'design-system';
import { announce } from 'design-system/base/announce';
import type { Motion } from 'design-system/motion/motion';
import { useMomentsPassed } from 'design-system/motion/use-moments-passed';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';

import { afterInteractions } from '~/platform/deferred-work';
import '~/translations/en/photo-capture';
import { t } from '~/translations/i18n';

import { AnimatedScanLine } from './AnimatedScanLine';
import { PhotoLoggingAnimatedImage } from './PhotoLoggingAnimatedImage';

const FLASH_RISES_MS = 80;
const GLOW_MS = 600;

const fadeIn = (lasts: number): Motion => ({ opacity: [0, { to: 1, lasts }] });
const flash: Motion = { opacity: [0, { to: 1, lasts: FLASH_RISES_MS }, { to: 0, lasts: 320 }] };

interface Props {
  imageUri: string;
  handleOnCancel: () => void;
  /** True if the photo was taken just now. */
  shouldFlash: boolean;
}

/**
 * Shows a photo while it is uploaded and recognised. Each step of the animation starts when the one before it
 * ends.
 */
export function LoggingProcessing({ imageUri, handleOnCancel, shouldFlash }: Props) {
  const { ringSize, ringTop, containerHeight, imageScale, card, insets } = useGeometry();
  const [isStill, setIsStill] = useState(false);
  useEffect(() => afterInteractions(() => setIsStill(true)), []);
  useEffect(() => announce(t('capture-screen.looking-at-photo')), []);
  const isShrinking = useMomentsPassed([shouldFlash ? FLASH_RISES_MS : 0], isStill) > 0;
  const [isCard, setIsCard] = useState(false);
  const isLoading = useMomentsPassed([GLOW_MS], isCard) > 0;
  const ringPlace = [styles.ring, { height: ringSize, top: ringTop }];

  return (
    <View style={styles.canvas}>
      <Moving motion={fadeIn(GLOW_MS)} isStarted={isCard} style={[styles.glow, card]} />
      <PhotoLoggingAnimatedImage
        uri={imageUri}
        shouldAnimate={isShrinking}
        scale={imageScale}
        lift={insets.top / 2}
        onEnd={() => setIsCard(true)}
      />
      <AnimatedScanLine shouldAnimate={isLoading} from={insets.top} to={containerHeight} />
      <Moving motion={fadeIn(800)} isStarted={isLoading} style={ringPlace}>
        <LoopingMotion
          motion="turn"
          duration={1200}
          style={[styles.loader, { height: ringSize, width: ringSize }]}
        />
      </Moving>
      {shouldFlash ? <Moving motion={flash} isStarted={isStill} style={styles.flash} /> : null}
      <Moving motion={fadeIn(600)} isStarted={isLoading} style={ringPlace}>
        <DSRoundButton
          iconName="CloseSmall"
          variant="secondary"
          size="l"
          isDisabled={!isLoading}
          accessibilityLabel={t('capture-screen.cancel-button.accessibility-label')}
          onPress={handleOnCancel}
        />
      </Moving>
    </View>
  );
}

const LARGEST_RING = 70;
const CARD_SHARE = 0.9;

function useGeometry() {
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const frame = useSafeAreaFrame();
  const ringSize = Math.min(window.height, LARGEST_RING);
  const containerHeight = window.height - insets.top - insets.bottom - ringSize;
  const imageScale = (containerHeight / window.height) * CARD_SHARE;
  const width = window.width * imageScale;
  const height = window.height * imageScale;
  return {
    insets,
    ringSize,
    ringTop: frame.height - ringSize - insets.bottom,
    containerHeight,
    imageScale,
    /** Position of the photo once it has shrunk to a card. */
    card: {
      left: (window.width - width) / 2,
      top: (window.height - height - insets.top) / 2,
      width,
      height,
    },
  };
}

const styles = StyleSheet.create({
  canvas: { flex: 1, overflow: 'hidden' },
  glow: {
    borderRadius: 32,
    boxShadow: `0 0 72px 16px ${hexToRGBA(DSColors.primaryBrandDefault, 0.45)}`,
    position: 'absolute',
  },
  ring: { alignItems: 'center', justifyContent: 'center', left: 0, position: 'absolute', right: 0 },
  loader: {
    borderColor: DSColors.borderSecondary,
    borderRadius: DSBorderRadius.full,
    borderTopColor: DSColors.primaryBrandDefault,
    borderWidth: 5,
  },
  flash: { ...StyleSheet.absoluteFill, backgroundColor: DSColors.surfacePrimary, pointerEvents: 'none' },
});
