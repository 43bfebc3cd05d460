/** Movements in films. By default, a movement ends before its sentence does, so that there is time to look. */
import { at, disc, stroke, type Place } from './kit.mts';

export type { Place };

/** Draws a shot at a moment of its sentence: 0 is the start, 1 the end. */
export type Act = (time: number) => string;

type Span = readonly [start: number, end: number];
const MIDDLE: Span = [0.12, 0.6];
export const EARLY: Span = [0.05, 0.35];
export const LATE: Span = [0.5, 0.8];

const round = (value: number) => Math.round(value * 100) / 100;

/** Returns how much of a movement is done, from 0 to 1. It starts and ends slowly. */
function progress(time: number, [start, end]: Span) {
  const part = Math.min(1, Math.max(0, (time - start) / (end - start)));
  return part * part * (3 - 2 * part);
}

export const all =
  (...acts: Act[]): Act =>
  (time) =>
    acts.map((act) => act(time)).join('');

export const still =
  (body: string, place: Place = {}): Act =>
  () =>
    at(place, body);

/** Calls `draw` with values that grow from 0 to 1 during the span. */
export const becomes =
  (draw: (done: number) => string, place: Place = {}, span = MIDDLE): Act =>
  (time) =>
    at(place, draw(round(progress(time, span))));

export const goes = (body: string, from: Place, to: Place, span = MIDDLE): Act =>
  becomes(
    (done) => {
      const between = (key: 'x' | 'y' | 'turn' | 'scale' | 'opacity', usual: number) =>
        round((from[key] ?? usual) * (1 - done) + (to[key] ?? usual) * done);
      return at(
        {
          x: between('x', 0),
          y: between('y', 0),
          turn: between('turn', 0),
          scale: between('scale', 1),
          opacity: between('opacity', 1),
        },
        body,
      );
    },
    {},
    span,
  );

export const appears = (body: string, place: Place = {}, span = MIDDLE): Act =>
  goes(body, { ...place, y: (place.y ?? 0) + 24, opacity: 0 }, place, span);

export const leaves = (body: string, place: Place = {}, span = MIDDLE): Act =>
  goes(body, place, { ...place, opacity: 0 }, span);

/** Moves a drawing there and back, `times` times. */
export const sways =
  (body: string, place: Place, by: Place, times = 3, [start, end]: Span = [0.1, 0.85]): Act =>
  (time) => {
    const part = Math.min(1, Math.max(0, (time - start) / (end - start)));
    const swing = Math.sin(part * times * 2 * Math.PI);
    const moved = (key: 'x' | 'y' | 'turn') => round((place[key] ?? 0) + swing * (by[key] ?? 0));
    return at({ ...place, x: moved('x'), y: moved('y'), turn: moved('turn') }, body);
  };

/** Moves a drawing around a centre once. */
export const circles = (body: string, radius: number, middle: Place = {}): Act =>
  becomes(
    (done) => {
      const angle = 2 * Math.PI * done;
      return at({ x: round(radius * Math.sin(angle)), y: round(-radius * Math.cos(angle)) }, body);
    },
    middle,
    [0.1, 0.85],
  );

const sign = (color: string, mark: string) => disc(0, 0, 34, color) + stroke(mark, '#FFFFFF', 9);
export const no = sign('#E2455A', 'M-12 -12L12 12M12 -12L-12 12');
export const yes = sign('#2E8048', 'M-15 1L-5 12L16 -11');

/** Adds a mark, such as a cross or a tick, late in the sentence. */
export const isMarked = (mark: string, place: Place = {}, span = LATE): Act =>
  goes(mark, { ...place, scale: 0.2, opacity: 0 }, place, span);

/** Short lines that stand for a click or a sting. */
export const snap = (place: Place = {}, at0 = 0.6): Act =>
  all(
    goes(
      stroke('M-58 -20L-84 -30M-44 -46L-62 -68M0 -60V-88M44 -46L62 -68M58 -20L84 -30', '#FFE366', 8),
      { ...place, opacity: 0 },
      place,
      [at0 - 0.04, at0],
    ),
  );
