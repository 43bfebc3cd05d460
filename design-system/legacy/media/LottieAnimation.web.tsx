import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import type { LottieAnimationProps } from './LottieAnimation';

/** Without its player the place stays empty. */
const ignoreFailure = () => undefined;

async function load(container: Element, source: object): Promise<AnimationItem> {
  const { default: player } = await import('lottie-web/build/player/lottie_light.min');
  return player.loadAnimation({
    container,
    renderer: 'svg',
    autoplay: false,
    loop: false,
    // The player writes into the data that it is given.
    animationData: structuredClone(source),
    rendererSettings: { preserveAspectRatio: 'xMidYMid slice' },
  });
}

export function LottieAnimation({ source, isPlaying, style }: LottieAnimationProps) {
  const container = useRef<View>(null);
  const animation = useRef<Promise<AnimationItem | undefined>>(undefined);

  useEffect(() => {
    const loading = load(container.current as unknown as Element, source).catch(ignoreFailure);
    animation.current = loading;
    return () => void loading.then((loaded) => loaded?.destroy());
  }, [source]);

  useEffect(() => {
    if (isPlaying) void animation.current?.then((loaded) => loaded?.goToAndPlay(0, true));
  }, [isPlaying]);

  return <View ref={container} aria-hidden style={[style, { pointerEvents: 'none' }]} />;
}
