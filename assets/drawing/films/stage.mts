/** Backgrounds of the films, and things that several films show. */
import { arm, holding, pointing } from '../parts/hands.mts';
import { ingredient } from '../parts/ingredients.mts';
import { at, box, disc, ellipse, emoji, slant, stroke } from '../parts/kit.mts';
import { all, appears, becomes, goes, type Act, type Place } from '../parts/moves.mts';
import { clock, phone } from '../parts/test-programme.mts';
import { text } from '../parts/props.mts';

/** All backgrounds are dark, because the controls over a film are white. */
const grounds = {
  sensor: ['#12403F', '#1F5F5C'],
  blood: ['#4A1D36', '#6E3050'],
  days: ['#2A3050', '#434B74'],
  results: ['#35285F', '#50408A'],
} as const;

export type Ground = keyof typeof grounds;

/** The shots of a film, one for each sentence. */
export type Shots = Act[];

export const WIDTH = 360;
export const HEIGHT = 720;

/** Draws a frame of a film. The things in a shot stand on (0, 0), which is above the subtitles. */
export function frameOf(ground: Ground, shot: Act, time: number) {
  const [dark, light] = grounds[ground];
  return box(0, 0, WIDTH, HEIGHT, 0, dark) + disc(180, 338, 166, light) + at({ x: 180, y: 468 }, shot(time));
}

/** An arm with things around the centre of the upper arm. */
export const onArm = (...things: Act[]) => onMovingArm(() => ({}), ...things);

export const onMovingArm =
  (pose: (time: number) => Parameters<typeof arm>[1], ...things: Act[]): Act =>
  (time) =>
    at({ x: -66 }, arm(all(...things)(time), { isInFilm: true, ...pose(time) }));

/** A finger that comes from below, presses at (x, y) and leaves. */
export const taps =
  (x: number, y: number): Act =>
  (time) => {
    const [there, away] = [
      { x, y },
      { x: x + 90, y: y + 150 },
    ];
    const finger = at({ scale: 0.5, turn: -24 }, pointing());
    return (time < 0.55 ? goes(finger, away, there, [0.1, 0.45]) : goes(finger, there, away, [0.6, 0.8]))(
      time,
    );
  };

export const hand = (thing: string, place: Place = {}) => at(place, holding(thing));

/** A clock that runs from one hour to another. */
export const clockRuns = (from: number, to: number, place: Place = {}, radius = 70): Act =>
  becomes(
    (done) => {
      const hours = from + (to - from) * done;
      return clock(Math.floor(hours), Math.round((hours % 1) * 60), radius);
    },
    place,
    [0.1, 0.8],
  );

export const table = () => box(-170, -6, 340, 16, 8, '#C98F55') + box(-170, 6, 340, 8, 4, '#A9682E');

/** A phone with a switch that turns on. */
export const switchedOn = (label: string): Act =>
  becomes(
    (done) =>
      phone(
        disc(0, -206, 34, '#F0EEF6') +
          label +
          box(-30, -136, 60, 34, 17, done > 0.5 ? '#2E8048' : '#C9CDDA') +
          disc(-13 + 26 * done, -119, 13, '#FFFFFF'),
      ),
    {},
    [0.35, 0.55],
  );

/** A curve that is gradually drawn on a white card. */
export const curve = (path: string, color: string, place: Place = {}, more = ''): Act =>
  becomes(
    (done) =>
      box(-130, -170, 260, 170, 18, '#FFFFFF') +
      stroke('M-104 -24H104', '#D6D4D2', 4) +
      more +
      (done > 0 ? stroke(path, color, 8, `pathLength="1" stroke-dasharray="${done} 2"`) : ''),
    place,
    [0.05, 0.75],
  );

export const drops = (color: string) =>
  [
    [-40, -14],
    [-8, 12],
    [26, -20],
    [42, 16],
  ]
    .map(([x, y]) => ellipse(x!, y!, 6, 9, color))
    .join('');

export const pad = () =>
  box(-42, -34, 84, 68, 12, slant('#FFFFFF', '#DDE0EA')) + stroke('M-24 -12H24M-24 8H24', '#C9CDDA', 4);

/** Draws an emoji, or a piece of salmon for fish. */
const food = (name: string, side: number) =>
  name === 'fish' ? at({ scale: side / 54 }, ingredient.salmon) : emoji(name, side);

/** Foods in a row that appear one after the other. */
export const foods = (names: string[], y = -110): Act => {
  const apart = 250 / names.length;
  return all(
    ...names.map((name, place) =>
      appears(food(name, Math.min(120, apart * 0.94)), { x: (place - (names.length - 1) / 2) * apart, y }, [
        0.05 + place * 0.15,
        0.25 + place * 0.15,
      ]),
    ),
  );
};

export const score = (value: number) =>
  box(-56, -32, 112, 64, 32, value < 50 ? '#FFB52B' : value < 75 ? '#C0D904' : '#58B368') +
  text(0, 14, String(value), { size: 40, anchor: 'middle' });
