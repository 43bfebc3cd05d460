import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

import { DEFAULT_CURVE, endOf, jumpToEnd, type Motion, type MovingProps, type Track } from './motion';

/**
 * Animates its content, by default once. If the member prefers reduced motion, the content jumps to its end
 * state after `delay`.
 */
export function Moving({
  motion,
  delay = 0,
  isEndless = false,
  isStarted = true,
  style,
  ...props
}: MovingProps) {
  const [{ values, play, rewind, arrive }] = useState(() => prepare(motion, delay, isEndless));
  const hasBegun = useRef(false);

  useLayoutEffect(() => {
    // Effects run again when a screen comes back into view. The content then goes straight to its end state.
    const isBack = hasBegun.current && isStarted && !isEndless;
    hasBegun.current = isStarted;
    if (isBack) return arrive();
    rewind();
    if (!isStarted) return;
    const run = play();
    return () => run.stop();
  }, [play, rewind, arrive, isStarted, isEndless]);

  const { opacity, translateX, translateY, turn, scale } = values;
  const rotateY = turn?.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] });
  const transform = [
    ...(translateX ? [{ translateX }] : []),
    ...(translateY ? [{ translateY }] : []),
    ...(rotateY ? [{ rotateY }] : []),
    ...(scale ? [{ scale }] : []),
  ];
  return <Animated.View {...props} style={[style, opacity && { opacity }, { transform }]} />;
}

function prepare(motion: Motion, delay: number, isEndless: boolean) {
  const tracks = Object.entries(motion) as [keyof Motion, Track][];
  const moving = tracks.map(([name, track]) => ({ name, track, value: new Animated.Value(track[0]) }));
  const values: { [Name in keyof Motion]?: Animated.Value } = Object.fromEntries(
    moving.map(({ name, value }) => [name, value]),
  );
  const play = () => {
    const once = Animated.parallel(moving.map(({ track, value }) => follow(track, value, delay)));
    const run = isEndless && !prefersReducedMotion() ? Animated.loop(once) : once;
    run.start();
    return run;
  };
  const rewind = () => moving.forEach(({ track, value }) => value.setValue(track[0]));
  const arrive = () => moving.forEach(({ track, value }) => value.setValue(endOf(track)));
  return { values, play, rewind, arrive };
}

function follow(track: Track, value: Animated.Value, delay: number) {
  const way = prefersReducedMotion() ? jumpToEnd(track) : track;
  return Animated.sequence([
    Animated.delay(delay),
    ...runsOf(way).map((run) => Animated.timing(value, { ...run, useNativeDriver: true })),
  ]);
}

/**
 * Joins the steps into a single run. Phones wait for JavaScript between two runs, so many short steps would
 * stutter.
 *
 * Steps that end where they began aren't joined: progress is measured as a share of the distance, which would
 * be 0.
 */
function runsOf([from, ...steps]: Track) {
  const runs = steps.map(({ to, lasts, curve = DEFAULT_CURVE }) => ({
    toValue: to,
    duration: lasts,
    easing: Easing.bezier(...curve),
  }));
  const end = runs.at(-1)?.toValue ?? from;
  if (end === from) return runs;

  const duration = runs.reduce((sum, run) => sum + run.duration, 0);
  const placeAt = (time: number) => {
    let place = from;
    for (const run of runs) {
      if (time < run.duration) return place + (run.toValue - place) * run.easing(time / run.duration);
      time -= run.duration;
      place = run.toValue;
    }
    return end;
  };
  return [
    { toValue: end, duration, easing: (share: number) => (placeAt(share * duration) - from) / (end - from) },
  ];
}
