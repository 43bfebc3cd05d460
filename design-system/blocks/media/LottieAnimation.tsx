import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useEffect, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface LottieAnimationProps {
  /** Data of an animation from `assets/animations/`. */
  source: { /** Number of the frame after the last one. */ op: number };
  /** Starts the animation when it becomes true, and pauses it when it becomes false. */
  isPlaying: boolean;
  isLooping?: boolean;
  /** If true, plays backwards at double speed. */
  isReversed?: boolean;
  /** If true, shows the last frame until the animation is played. */
  startsAtEnd?: boolean;
  /** `cover` fills the whole area and may crop the animation. `contain` shows all of it. */
  resizeMode?: 'cover' | 'contain';
  style?: StyleProp<ViewStyle>;
}

/** Does nothing: only browsers have to load the player. */
export const preloadPlayer = () => undefined;

/** Plays a Lottie animation. Touches go through it, and screen readers skip it. */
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
