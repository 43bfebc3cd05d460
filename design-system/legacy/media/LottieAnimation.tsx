import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useEffect, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface LottieAnimationProps {
  /** The data of one of `assets/animations/`. */
  source: object;
  /** Plays once, from the start, when this turns true. */
  isPlaying: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Plays a drawn animation. It is a picture only: touches go through it, and screen readers pass it by. */
export function LottieAnimation({ source, isPlaying, style }: LottieAnimationProps) {
  const player = useRef<LottieView>(null);
  useEffect(() => {
    if (isPlaying) player.current?.play();
  }, [isPlaying]);

  return (
    <LottieView
      ref={player}
      source={source as AnimationObject}
      loop={false}
      resizeMode="cover"
      aria-hidden
      style={[style, { pointerEvents: 'none' }]}
    />
  );
}
