import { useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

import { DEFAULT_CURVE, endOf, jumpToEnd, type Motion, type MovingProps, type Track } from './motion';

/** Animates its content with the browser's own animations, which don't stutter while JavaScript is busy. */
export function Moving({ motion, delay = 0, isEndless = false, isStarted = true, ...props }: MovingProps) {
  const element = useRef<View>(null);
  const [plan] = useState({ motion, delay, isEndless });
  const hasBegun = useRef(false);

  useLayoutEffect(() => {
    // Effects run again when a screen comes back into view. The content then goes straight to its end state.
    const isBack = hasBegun.current && isStarted && !plan.isEndless;
    hasBegun.current = isStarted;
    const hasNoWay = isBack || prefersReducedMotion();
    const running = (Object.entries(plan.motion) as [keyof Motion, Track][]).map(([name, track]) => {
      const { frames, duration } = toKeyframes(name, hasNoWay ? jumpToEnd(track) : track);
      const animation = (element.current as unknown as HTMLElement).animate(frames, {
        duration,
        delay: isBack ? 0 : plan.delay,
        iterations: plan.isEndless ? Infinity : 1,
        // With `both`, the browser keeps a layer for the element after the animation. A long list has
        // hundreds of elements, so this is only used if the end state differs from the normal one.
        fill: endOf(track) === REST[name] ? 'backwards' : 'both',
      });
      if (!isStarted) animation.pause();
      return animation;
    });
    return () => running.forEach((animation) => animation.cancel());
  }, [plan, isStarted]);

  return <View {...props} ref={element} />;
}

/** The values of an element without any animation. */
const REST = { opacity: 1, translateX: 0, translateY: 0, turn: 0, scale: 1 } satisfies Record<
  keyof Motion,
  number
>;

const styles = {
  opacity: (value: number) => ({ opacity: value }),
  translateX: (value: number) => ({ transform: `translateX(${value}px)` }),
  translateY: (value: number) => ({ translate: `0 ${value}px` }),
  turn: (value: number) => ({ rotate: `y ${value}deg` }),
  scale: (value: number) => ({ scale: value }),
} satisfies { [Name in keyof Motion]-?: (value: number) => Keyframe };

function toKeyframes(name: keyof Motion, [from, ...steps]: Track) {
  const duration = steps.reduce((sum, { lasts }) => sum + lasts, 0);
  const frames: Keyframe[] = [{ ...styles[name](from), offset: 0 }];
  let time = 0;
  for (const { to, lasts, curve = DEFAULT_CURVE } of steps) {
    Object.assign(frames.at(-1)!, { easing: `cubic-bezier(${curve.join()})` });
    time += lasts;
    frames.push({ ...styles[name](to), offset: duration === 0 ? 1 : time / duration });
  }
  return { frames, duration };
}
