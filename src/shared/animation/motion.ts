import type { Clip, Moves, Part, Point, Step } from './drawing';

export type Channel = keyof Moves;
export type Value = number | Point;

export const CHANNELS: Channel[] = ['move', 'turn', 'size', 'show'];

const RETURN_MS = { move: 240, turn: 240, size: 240, show: 80 };

/** Returns the value of a channel while no clip moves the part. */
export function restingValueOf(part: Part, channel: Channel): Value {
  if (channel === 'show') return part.hidden ? 0 : 1;
  if (channel === 'turn') return 0;
  return channel === 'move' ? [0, 0] : [1, 1];
}

/**
 * Returns the steps of a clip for one channel of a part. If they start later than the clip, adds a step that
 * first returns the part to its usual position.
 */
export function stepsOf(clip: Clip, part: Part, channel: Channel): Step<Value>[] {
  const steps: Step<Value>[] = clip.parts[part.name ?? '']?.[channel] ?? [];
  const free = steps[0]?.[0] ?? clip.lasts;
  if (free === 0) return steps;
  return [
    [0, clip.isStill ? 0 : Math.min(RETURN_MS[channel], free), restingValueOf(part, channel)],
    ...steps,
  ];
}

/**
 * Returns the clip for members who prefer reduced motion: it shows the `still` moment, then how the clip
 * ends.
 */
export function standStill(clip: Clip): Clip {
  const hold = <V extends Value>(steps: Step<V>[] = []): Step<V>[] => {
    const shown = steps.findLast(([from]) => from <= clip.still);
    const last = steps.at(-1);
    return [
      ...(shown ? [[0, 0, shown[2]] as const] : []),
      ...(last ? [[clip.lasts, clip.lasts, last[2]] as const] : []),
    ];
  };
  const parts = Object.entries(clip.parts).map(([name, moves]) => [
    name,
    { move: hold(moves?.move), turn: hold(moves?.turn), size: hold(moves?.size), show: hold(moves?.show) },
  ]);
  return { ...clip, isStill: true, parts: Object.fromEntries(parts) };
}

/** Returns the parts of a figure that have a name, so that clips can move them. */
export function namedParts(figure: Part): (Part & { name: string })[] {
  const { name, parts = [] } = figure;
  return [...(name ? [{ ...figure, name }] : []), ...parts.flatMap(namedParts)];
}
