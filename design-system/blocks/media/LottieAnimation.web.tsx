import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import type { LottieAnimationProps } from './LottieAnimation';

const loadPlayer = () => import('lottie-web/build/player/lottie_light.min');

/** Loads the player in advance, so that the next animation starts without a delay. */
export const preloadPlayer = () => void loadPlayer().catch(() => undefined);

async function load(
  container: Element,
  source: object,
  loop: boolean,
  isWhole: boolean,
): Promise<AnimationItem> {
  const { default: player } = await loadPlayer();
  return player.loadAnimation({
    container,
    renderer: 'svg',
    autoplay: false,
    loop,
    // Copies the data, because the player changes it.
    animationData: structuredClone(source),
    rendererSettings: { preserveAspectRatio: isWhole ? 'xMidYMid meet' : 'xMidYMid slice' },
  });
}

export function LottieAnimation({
  source,
  isPlaying,
  isLooping = false,
  isReversed = false,
  startsAtEnd = false,
  resizeMode = 'cover',
  style,
}: LottieAnimationProps) {
  const container = useRef<View>(null);
  const animation = useRef<Promise<AnimationItem | undefined>>(undefined);

  useEffect(() => {
    // Shows nothing if the player can't be loaded.
    const place = container.current as unknown as Element;
    const loading = load(place, source, isLooping, resizeMode === 'contain').catch(() => undefined);
    animation.current = loading;
    void loading.then((loaded) => {
      if (startsAtEnd) loaded?.goToAndStop(loaded.totalFrames - 1, true);
    });
    return () => void loading.then((loaded) => loaded?.destroy());
  }, [source, isLooping, startsAtEnd, resizeMode]);

  useEffect(() => {
    let isCurrent = true;
    void animation.current?.then((loaded) => {
      if (!isCurrent) return;
      if (!isPlaying) loaded?.pause();
      else if (loaded) {
        loaded.setSpeed(isReversed ? 2 : 1);
        loaded.setDirection(isReversed ? -1 : 1);
        loaded.goToAndPlay(isReversed ? loaded.totalFrames - 1 : 0, true);
      }
    });
    return () => {
      isCurrent = false;
    };
  }, [isPlaying, isReversed, source]);

  return <View ref={container} aria-hidden style={[style, { pointerEvents: 'none' }]} />;
}
