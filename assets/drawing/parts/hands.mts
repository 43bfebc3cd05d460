/** Arms and hands. */
import { at, disc, ellipse, shape, slant, stroke } from './kit.mts';

export const skin = '#EDBB8F';
const crease = '#B97A4B';
const nail = '#F9DFD0';

/** A hand whose fingers point down. (0, 0) is the wrist. At 0 it is a fist, at 1 the fingers are stretched. */
export function hand(stretched = 0) {
  const fingers = [-25, -8, 9, 25].map((x, place) => {
    const length = 8 + stretched * [36, 46, 43, 30][place]!;
    return (
      stroke(`M${x} 58V${62 + length}`, crease, 20) +
      stroke(`M${x} 56V${60 + length}`, skin, 17) +
      (stretched < 0.3 ? stroke(`M${x - 8} 62V74`, crease, 2.5, 'opacity="0.5"') : '')
    );
  });
  const thumb = `M-28 26Q${-46 - 8 * stretched} 44 ${-18 - 30 * stretched} ${64 + 4 * stretched}`;
  return (
    fingers.join('') +
    shape('M-27 -6C-40 14 -40 50 -33 64Q0 76 33 64C40 40 38 10 27 -6z', skin) +
    stroke(thumb, crease, 22) +
    stroke(thumb, skin, 18)
  );
}

/** A forearm that hangs down. (0, 0) is the elbow. */
const forearm = (stretched: number) =>
  shape('M-47 0C-50 46 -34 84 -26 122H26C36 84 50 46 47 0z', skin) +
  disc(0, 0, 47, skin) +
  at({ y: 120, scale: 0.92, mirrored: true }, hand(stretched));

interface Pose {
  /** Degrees by which the forearm is lifted. At 0 it hangs down. */
  bend?: number;
  stretched?: number;
  /** If true, the arm has a dark sleeve, because the text over a film is white. */
  isInFilm?: boolean;
}

/** An arm from the shoulder to the hand. `things` are drawn around the centre of the upper arm. */
export const arm = (things = '', { bend = 96, stretched = 0, isInFilm = false }: Pose = {}) =>
  at({ x: 2, y: -50, turn: -bend }, forearm(stretched)) +
  shape('M-66 -330C-82 -240 -66 -120 -45 -50H49C68 -120 84 -250 70 -330z', skin) +
  stroke('M50 -92C40 -82 34 -72 32 -60', crease, 4, `opacity="${0.5 * Math.min(1, bend / 90)}"`) +
  shape(
    `M-82 -346${isInFilm ? 'V-560H86V-346' : 'Q0 -372 86 -346'}L94 -262Q6 -234 -92 -262z`,
    isInFilm ? '#2D5B78' : slant('#FFE97A', '#F2B41C'),
  ) +
  at({ y: -176 }, things);

/** A hand that points up. The tip of its forefinger is at (0, 0). */
export const pointing = () =>
  shape('M-14 168L-22 620H84L74 168z', skin) +
  stroke('M0 20V110', crease, 36) +
  stroke('M0 18V116', skin, 33) +
  ellipse(0, 12, 9, 10, nail) +
  shape('M-20 104C-22 78 78 70 86 104C94 150 84 184 74 196H-12C-24 170 -26 140 -20 104z', skin) +
  stroke('M24 92V126M46 90V126M67 94V124', crease, 3, 'opacity="0.6"') +
  stroke('M-14 150Q10 128 40 136', crease, 25) +
  stroke('M-14 152Q10 130 40 138', skin, 21);

/** A hand that reaches in from the right and holds a thing. */
export const holding = (thing: string) =>
  shape('M40 -40C90 -52 130 -36 170 -34H620V44H170C130 44 80 62 40 46z', skin) +
  thing +
  [-30, -9, 12, 32]
    .map((y, place) => {
      const tip = [-16, -24, -22, -10][place]!;
      return stroke(`M56 ${y}H${tip}`, crease, 22) + stroke(`M60 ${y}H${tip}`, skin, 19);
    })
    .join('') +
  shape('M52 -42C80 -46 96 -44 110 -38V46C96 52 72 52 52 44z', skin);

export const finger = (tip = '') =>
  shape('M-44 0V-150C-44 -206 44 -206 44 -150V0z', slant('#F3C8A0', '#D99C6C')) +
  shape('M-26 -150C-26 -186 26 -186 26 -150V-136Q0 -124 -26 -136z', nail) +
  at({ y: -196 }, tip);
