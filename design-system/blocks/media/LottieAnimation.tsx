import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useEffect, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface LottieAnimationProps {
  /** The data of one of `assets/animations/`. */
  source: object;
  /** Plays from the start when this turns true, and rests while it is false. */
  isPlaying: boolean;
  isLooping?: boolean;
  /** Shows its last frame until it is played. */
  startsAtEnd?: boolean;
  /** It has played once to its end. */
  onFinish?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Plays a drawn animation. It is a picture only: touches go through it, and screen readers pass it by. */
export function LottieAnimation({
  source,
  isPlaying,
  isLooping = false,
  startsAtEnd = false,
  onFinish,
  style,
}: LottieAnimationProps) {
  const player = useRef<LottieView>(null);
  useEffect(() => {
    if (isPlaying) player.current?.play();
    else player.current?.pause();
  }, [isPlaying, source]);

  return (
    <LottieView
      ref={player}
      source={source as AnimationObject}
      loop={isLooping}
      progress={startsAtEnd ? 1 : 0}
      onAnimationFinish={(isCancelled) => {
        if (!isCancelled) onFinish?.();
      }}
      resizeMode="cover"
      aria-hidden
      style={[style, { pointerEvents: 'none' }]}
    />
  );
}
