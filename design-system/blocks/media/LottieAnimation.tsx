import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useEffect, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface LottieAnimationProps {
  /** The data of one of `assets/animations/`. */
  source: { /** The frame after its last. */ op: number };
  /** Plays from the start when this turns true, and rests while it is false. */
  isPlaying: boolean;
  isLooping?: boolean;
  /** Plays from its end to its start, twice as fast. */
  isReversed?: boolean;
  /** Shows its last frame until it is played. */
  startsAtEnd?: boolean;
  /** Whether it fills its place, or shows as a whole in it. */
  resizeMode?: 'cover' | 'contain';
  style?: StyleProp<ViewStyle>;
}

/** A phone has its player at hand. */
export const preloadPlayer = () => undefined;

/** Plays a drawn animation. It is a picture only: touches go through it, and screen readers pass it by. */
export function LottieAnimation({
  source,
  isPlaying,
  isLooping = false,
  isReversed = false,
  startsAtEnd = false,
  resizeMode = 'cover',
  style,
}: LottieAnimationProps) {
  const player = useRef<LottieView>(null);
  useEffect(() => {
    if (!isPlaying) player.current?.pause();
    else if (isReversed) player.current?.play(source.op, 0);
    else player.current?.play(0, source.op);
  }, [isPlaying, isReversed, source]);

  return (
    <LottieView
      ref={player}
      source={source as unknown as AnimationObject}
      loop={isLooping}
      speed={isReversed ? 2 : 1}
      progress={startsAtEnd ? 1 : 0}
      resizeMode={resizeMode}
      aria-hidden
      style={[style, { pointerEvents: 'none' }]}
    />
  );
}
