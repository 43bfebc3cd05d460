import { useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

import { DEFAULT_CURVE, endOf, withoutWay, type Motion, type MovingProps, type Track } from './motion';

/** The browser moves it beside the script, so that it never stutters while the next card is drawn. */
export function Moving({ motion, delay = 0, isEndless = false, isStarted = true, ...props }: MovingProps) {
  const element = useRef<View>(null);
  const [plan] = useState({ motion, delay, isEndless });
  const hasBegun = useRef(false);

  useLayoutEffect(() => {
    // Effects run anew when a screen comes back into view, where all stands as it was left.
    const isBack = hasBegun.current && isStarted && !plan.isEndless;
    hasBegun.current = isStarted;
    const hasNoWay = isBack || prefersReducedMotion();
    const running = (Object.entries(plan.motion) as [keyof Motion, Track][]).map(([name, track]) => {
      const { frames, duration } = toKeyframes(name, hasNoWay ? withoutWay(track) : track);
      const animation = (element.current as unknown as HTMLElement).animate(frames, {
        duration,
        delay: isBack ? 0 : plan.delay,
        iterations: plan.isEndless ? Infinity : 1,
        // What rests as it would without the motion needs no layer of its own any more: a long list has hundreds.
        fill: endOf(track) === REST[name] ? 'backwards' : 'both',
      });
      if (!isStarted) animation.pause();
      return animation;
    });
    return () => running.forEach((animation) => animation.cancel());
  }, [plan, isStarted]);

  return <View {...props} ref={element} />;
}

/** As things are that nothing moves. */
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
