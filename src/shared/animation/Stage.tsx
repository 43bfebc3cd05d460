import { useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { EASES, type Clip, type Part } from './drawing';
import { CHANNELS, namedParts, restingValueOf, stepsOf, type Channel, type Value } from './motion';
import { ShapesCanvas } from './ShapesCanvas';
import type { StageProps } from './stage-props';

/** The values of one channel during a clip. `times` are in milliseconds since the clip began. */
type Track = { times: number[]; values: Value[] };
type Tracks = Record<string, { [channel in Channel]?: Track }>;
type Run = { clock: Animated.Value; lasts: number; tracks: Tracks };

const SAMPLE_MS = 35;

/** Draws an artboard on phones. The native driver moves the parts, so JavaScript can't slow them down. */
export function Stage({ ref, artboard, fit }: StageProps) {
  const { drawing, view, stretches } = artboard;
  const [frame, setFrame] = useState({ width: 0, height: 0 });
  const [run, setRun] = useState<Run>();
  const latest = useRef<Run>(undefined);

  useImperativeHandle(ref, () => ({
    play(clip, reached) {
      const tracks = toTracks(clip, drawing.figure, latest.current?.tracks ?? {}, reached);
      latest.current = { clock: new Animated.Value(0), lasts: clip.lasts, tracks };
      setRun(latest.current);
    },
    pause: () => latest.current?.clock.stopAnimation(),
    resume: (reached) => latest.current && startClock(latest.current, reached),
  }));

  // Starts the clock only after the new clip has rendered.
  useLayoutEffect(() => {
    if (!run) return;
    startClock(run, 0);
    return () => run.clock.stopAnimation();
  }, [run]);

  const widthScale = frame.width / view.width;
  const heightScale = frame.height / view.height;
  const scale = fit === 'contain' && !stretches ? Math.min(widthScale, heightScale) : widthScale;

  function draw(part: Part, key: number | string) {
    const { name = '', pivot = [0, 0], shapes, parts, hidden } = part;
    const transformOrigin = [pivot[0] * scale, pivot[1] * scale, 0];
    const motion = run && toStyle(run, name, scale);
    return (
      <Animated.View
        key={key}
        style={[StyleSheet.absoluteFill, { transformOrigin }, hidden && styles.hidden, motion]}
      >
        {shapes && <ShapesCanvas shapes={shapes} scale={scale} />}
        {parts?.map(draw)}
      </Animated.View>
    );
  }

  const place = {
    left: (frame.width - view.width * scale) / 2 - view.x * scale,
    top: (frame.height - view.height * scale) / 2 - view.y * scale,
    width: drawing.size[0] * scale,
    height: drawing.size[1] * scale,
    transform: stretches ? [{ scaleY: heightScale / scale }] : [],
  };
  return (
    <View style={StyleSheet.absoluteFill} onLayout={({ nativeEvent }) => setFrame(nativeEvent.layout)}>
      {scale > 0 && <View style={[styles.drawing, place]}>{draw(drawing.figure, 'figure')}</View>}
    </View>
  );
}

function startClock({ clock, lasts }: Run, reached: number) {
  const duration = Math.max(0, lasts - reached);
  Animated.timing(clock, { toValue: lasts, duration, easing: Easing.linear, useNativeDriver: true }).start();
}

function toTracks(clip: Clip, figure: Part, before: Tracks, reached: number): Tracks {
  const tracks: Tracks = {};
  for (const part of namedParts(figure)) {
    const own: Tracks[string] = (tracks[part.name] = {});
    for (const channel of CHANNELS) {
      const old = before[part.name]?.[channel];
      if (!old && !clip.parts[part.name]?.[channel]) continue;
      own[channel] = toTrack(
        clip,
        part,
        channel,
        old ? valueAt(old, reached) : restingValueOf(part, channel),
      );
    }
  }
  return tracks;
}

/**
 * Converts the steps of a channel into a track. `interpolate` moves in straight lines between two values, so
 * each curve is split into short lines.
 */
function toTrack(clip: Clip, part: Part, channel: Channel, from: Value): Track {
  const track: Track = { times: [0], values: [from] };
  let value = from;
  const add = (time: number, next: Value) => {
    // `interpolate` needs the times in ascending order.
    track.times.push(Math.max(time, (track.times.at(-1) ?? 0) + 0.01));
    track.values.push(next);
  };
  for (const [start, end, target, ease = 'soft'] of stepsOf(clip, part, channel)) {
    const [x1, y1, x2, y2] = EASES[ease];
    const curve = Easing.bezier(x1, y1, x2, y2);
    const samples = Math.max(1, Math.round((end - start) / SAMPLE_MS));
    add(start, value);
    for (let sample = 1; sample <= samples; sample++) {
      const share = sample / samples;
      add(start + (end - start) * share, between(value, target, curve(share)));
    }
    value = target;
  }
  return track;
}

function valueAt({ times, values }: Track, time: number): Value {
  const next = times.findIndex((each) => each > time);
  const [before, after] = [values.at(next - 1), values[next]];
  const [start = 0, end] = [times[next - 1], times[next]];
  if (before === undefined || after === undefined || end === undefined) return values.at(-1) ?? 0;
  return between(before, after, (time - start) / (end - start));
}

function between(from: Value, to: Value, share: number): Value {
  const mix = (a: number, b: number) => a + (b - a) * share;
  if (typeof from === 'number' || typeof to === 'number') return mix(Number(from), Number(to));
  return [mix(from[0], to[0]), mix(from[1], to[1])];
}

function toStyle({ clock, tracks }: Run, name: string, scale: number) {
  const { move, turn, size, show } = tracks[name] ?? {};
  const follow = (track: Track, output: (value: Value) => number | string) =>
    clock.interpolate({
      inputRange: track.times,
      outputRange: track.values.map(output) as number[],
      extrapolate: 'clamp',
    });
  const along = (axis: 0 | 1, factor: number) => (value: Value) =>
    Number((value as [number, number])[axis]) * factor;
  return {
    ...(show && { opacity: follow(show, Number) }),
    transform: [
      ...(move
        ? [{ translateX: follow(move, along(0, scale)) }, { translateY: follow(move, along(1, scale)) }]
        : []),
      ...(turn ? [{ rotate: follow(turn, (value) => `${Number(value)}deg`) }] : []),
      ...(size ? [{ scaleX: follow(size, along(0, 1)) }, { scaleY: follow(size, along(1, 1)) }] : []),
    ],
  };
}

const styles = StyleSheet.create({
  drawing: { position: 'absolute' },
  hidden: { opacity: 0 },
});
