import type { Clip, Moves, Part, Point, Step } from './drawing';

export type Channel = keyof Moves;
export type Value = number | Point;

export const CHANNELS: Channel[] = ['move', 'turn', 'size', 'show'];

const RETURN_MS = { move: 240, turn: 240, size: 240, show: 80 };

/** How a part is drawn when nothing moves it. */
export function restOf(part: Part, channel: Channel): Value {
  if (channel === 'show') return part.hidden ? 0 : 1;
  if (channel === 'turn') return 0;
  return channel === 'move' ? [0, 0] : [1, 1];
}

/** What a clip does with a part that has moved before, or moves now. Until the clip's first step it goes back to its place. */
export function stepsOf(clip: Clip, part: Part, channel: Channel): Step<Value>[] {
  const steps: Step<Value>[] = clip.parts[part.name ?? '']?.[channel] ?? [];
  const free = Math.min(RETURN_MS[channel], steps[0]?.[0] ?? clip.lasts);
  return free < 50 ? steps : [[0, free, restOf(part, channel)], ...steps];
}

/** The parts of a figure that clips can name. */
export function namedParts(figure: Part): (Part & { name: string })[] {
  const { name, parts = [] } = figure;
  return [...(name ? [{ ...figure, name }] : []), ...parts.flatMap(namedParts)];
}
