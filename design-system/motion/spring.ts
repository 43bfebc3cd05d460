import type { Track } from './motion';

const MASS = 1;
const FRAME_MS = 40;
/** Movements below this share of the whole distance can't be seen. */
const UNSEEN = 0.0018;

/** Returns the milliseconds until a spring stays closer to its end than `share` of the whole distance. */
export const settlesAfter = (damping: number, share = UNSEEN) =>
  (2 * MASS * 1000 * Math.log(1 / share)) / damping;

/**
 * Returns a track that swings past its end and back, like a spring. More `stiffness` makes it faster, and
 * more `damping` makes it swing less.
 */
export function spring(from: number, to: number, stiffness: number, damping = 15): Track {
  const decay = damping / (2 * MASS);
  const frequency = Math.sqrt(stiffness / MASS - decay ** 2);
  const placeAt = (seconds: number) => {
    const swing = Math.cos(frequency * seconds) + (decay / frequency) * Math.sin(frequency * seconds);
    return to + (from - to) * Math.exp(-decay * seconds) * swing;
  };
  const frames = Array.from({ length: settlesAfter(damping) / FRAME_MS }, (_, index) => ({
    to: placeAt(((index + 1) * FRAME_MS) / 1000),
    lasts: FRAME_MS,
    curve: [0, 0, 1, 1] as const,
  }));
  return [from, ...frames, { to, lasts: 0 }];
}
