/** Things that members use in the test programme, such as test meals, tubes and a phone. Each stands on (0, 0). */
import {
  at,
  ball,
  box,
  decorative,
  disc,
  down,
  ellipse,
  ring,
  shape,
  slant,
  stroke,
  type Hue,
  type Picture,
} from './kit.mts';

export const shadow = (x: number, y: number, rx: number) =>
  ellipse(x, y, rx, rx * 0.16, ring([0.3, '#5B3A1E40'], [1, '#5B3A1E00']));

const wrappers = { breakfast: ['#FFC25C', '#E88A2B'], lunch: ['#7CC6B4', '#2F8C7B'] } as const;
export type Meal = keyof typeof wrappers;

export function muffin(meal: Meal) {
  const crumbs = [
    [-52, -150],
    [-18, -176],
    [26, -168],
    [56, -142],
    [4, -142],
    [-30, -130],
  ]
    .map(([x, y], index) => ellipse(x!, y!, 7, 5, index % 2 ? '#F9DFA6' : '#8F5423', 'opacity="0.75"'))
    .join('');
  const pleats = [-44, -22, 0, 22, 44]
    .map((x) => stroke(`M${x} -84L${x * 0.78} -8`, '#FFFFFF', 5, 'opacity="0.35"'))
    .join('');
  return (
    shape('M-72 -96H72L54 -6Q52 0 44 0H-44Q-52 0 -54 -6z', slant(...wrappers[meal])) +
    pleats +
    shape(
      'M-88 -92C-112 -110 -96 -150 -72 -154C-60 -204 60 -204 72 -154C96 -150 112 -110 88 -92Q0 -76 -88 -92z',
      ball('#F3BE73', '#CC8038', '#A75F22'),
    ) +
    crumbs +
    ellipse(-34, -166, 22, 9, '#FFFFFF', 'opacity="0.35" transform="rotate(-24 -34 -166)"')
  );
}

const cookieColors = {
  breakfast: { dough: ['#F6CF94', '#D59A52', '#B97A38'], chip: '#7A4522' },
  lunch: { dough: ['#A9C8F5', '#5D8EDB', '#3C68B4'], chip: '#24458A' },
} as const;

export function cookie(meal: Meal, radius = 84) {
  const { dough, chip } = cookieColors[meal];
  const chips = [
    [-30, -34, 14],
    [22, -44, 10],
    [42, 2, 13],
    [2, -2, 15],
    [-44, 14, 10],
    [-10, 42, 13],
    [34, 42, 9],
  ]
    .map(([x, y, r]) => disc(x!, y!, r!, chip) + disc(x! - 3, y! - 4, r! * 0.35, '#FFFFFF', 'opacity="0.25"'))
    .join('');
  return at({ y: -radius, scale: radius / 84 }, disc(0, 0, 84, ball(...dough)) + chips);
}

export const plate = (radius = 170) =>
  ellipse(0, -radius * 0.2, radius, radius * 0.3, '#D7D4E2') +
  ellipse(0, -radius * 0.25, radius, radius * 0.3, slant('#FFFFFF', '#EAE7F1')) +
  ellipse(0, -radius * 0.25, radius * 0.72, radius * 0.19, '#F4F2F8');

export function clock(hour: number, minute: number, radius = 84) {
  const hand = (turn: number, length: number, width: number) =>
    `<g transform="rotate(${turn})">${stroke(`M0 0V${-length}`, '#2D3246', width)}</g>`;
  const marks = Array.from(
    { length: 12 },
    (_, index) => `<g transform="rotate(${index * 30})">${stroke('M0 -64V-58', '#AAACAD', 5)}</g>`,
  ).join('');
  return at(
    { y: -radius, scale: radius / 84 },
    disc(0, 0, 84, slant('#FFE366', '#E6B940')) +
      disc(0, 0, 72, '#FFFFFF') +
      marks +
      hand((hour + minute / 60) * 30, 36, 9) +
      hand(minute * 6, 52, 7) +
      disc(0, 0, 8, '#2D3246'),
  );
}

export const barcode = (x: number, y: number, width: number, height: number) =>
  [0, 3, 5, 9, 11, 14, 18, 20, 24, 27, 29, 33, 36, 38]
    .map((place, index) =>
      box(x + (place / 40) * width, y, (width / 40) * (index % 3 ? 1.2 : 2.2), height, 0, '#2D3246'),
    )
    .join('');

/** A pack of test meals. With `content`, the pack is torn open and shows it. */
export function pack(meal: Meal, content = '') {
  const [light, dark] = wrappers[meal];
  return (
    (content ? at({ y: -178 }, content) : shape('M-104 -250L-92 -268H92L104 -250z', dark)) +
    shape(
      content
        ? 'M-104 -226l26 14l26 -14l26 14l26 -14l26 14l26 -14l26 14l26 -14V-12Q104 0 92 0H-92Q-104 0 -104 -12z'
        : 'M-104 -250H104V-12Q104 0 92 0H-92Q-104 0 -104 -12z',
      slant(light, dark),
    ) +
    box(-72, -150, 144, 104, 12, '#FFFFFF') +
    barcode(-54, -132, 108, 52) +
    stroke('M-36 -62H36', '#AAACAD', 7)
  );
}

export const phone = (screen: string) =>
  box(-82, -320, 164, 320, 26, '#2D3246') +
  box(-72, -308, 144, 296, 18, '#FFFFFF') +
  box(-22, -300, 44, 9, 5, '#2D3246') +
  screen;

export const tick = (radius = 44) =>
  at(
    { scale: radius / 44 },
    disc(0, 0, 44, slant('#58996D', '#2E8048')) + stroke('M-19 1L-6 15L20 -13', '#FFFFFF', 10),
  );

/** A glass of water. `full` is its level, from 0 to 1. */
export function glass(full = 1) {
  const level = -16 - 134 * full;
  const half = 38 + 11 * full;
  return (
    shape('M-56 -196H56L44 -10Q43 0 32 0H-32Q-43 0 -44 -10z', '#FFFFFF', 'opacity="0.9"') +
    shape(`M${-half} ${level}H${half}L38 -16Q37 -9 29 -9H-29Q-37 -9 -38 -16z`, down('#D3EBFB', '#8CC7EC')) +
    ellipse(0, level, half, 8, '#E9F6FE') +
    stroke('M-36 -128L-28 -40', '#FFFFFF', 8, 'opacity="0.7"')
  );
}

export const cup = () =>
  stroke('M60 -92q44 -6 38 30t-52 28', '#C3B8D8', 15) +
  shape('M-74 -112H74C74 -50 56 0 20 0H-20C-56 0 -74 -50 -74 -112z', slant('#EFEAF7', '#B9A5D2')) +
  ellipse(0, -112, 74, 17, '#F8F5FC') +
  ellipse(0, -110, 62, 12, '#6B3F27') +
  stroke('M-20 -142q-12 -14 0 -28t0 -28M20 -142q-12 -14 0 -28t0 -28', '#B4B7CC', 6, 'opacity="0.7"');

export const drop = (size: number) =>
  at(
    { scale: size / 40 },
    shape(
      'M0 -40C20 -12 30 2 30 16A30 30 0 0 1 -30 16C-30 2 -20 -12 0 -40z',
      ball('#FF8A7A', '#D7263D', '#A3121C'),
    ) + ellipse(-11, 8, 6, 11, '#FFFFFF', 'opacity="0.5"'),
  );

export const bloodSpotCard = () =>
  box(-140, -190, 280, 190, 16, '#FFFFFF', 'stroke="#E2E2E2" stroke-width="3"') +
  box(-140, -190, 280, 44, 16, '#EB7159') +
  box(-140, -162, 280, 16, 0, '#EB7159') +
  [-90, -30, 30, 90]
    .map(
      (x, index) =>
        disc(x, -84, 25, '#FFFFFF', 'stroke="#D6D4D2" stroke-width="4" stroke-dasharray="7 6"') +
        (index < 3 ? disc(x, -84, 19 - index, ball('#E0475A', '#A3121C')) : ''),
    )
    .join('') +
  stroke('M-110 -30H30', '#E2E2E2', 9);

interface Device {
  /** How full the tube is, from 0 to 1. */
  blood?: number;
  isPressed?: boolean;
  hasTube?: boolean;
}

/** The device that sticks to the upper arm and collects blood in the small tube below it. */
export const collectionDevice = ({ blood = 0.6, isPressed = false, hasTube = true }: Device = {}) =>
  (hasTube
    ? box(-20, -92, 40, 92, 16, '#FFFFFF', 'opacity="0.95" stroke="#D6D4D2" stroke-width="3"') +
      (blood > 0
        ? shape(`M-15 ${-16 - 60 * blood}H15V-16Q15 -6 0 -6T-15 -16z`, down('#E0475A', '#A3121C'))
        : '')
    : '') +
  box(-96, -232, 192, 150, 64, slant('#FFFFFF', '#D9DCE6')) +
  disc(0, -158, isPressed ? 44 : 52, slant('#F5746A', isPressed ? '#A3121C' : '#C92F35')) +
  ellipse(-16, -178, 17, 9, '#FFFFFF', 'opacity="0.45"');

export const tubeLid = () => box(-34, -236, 68, 52, 12, slant('#7D7CD9', '#5654CD'));

const glassTube = (content = '') =>
  shape('M-27 -186H27V-28Q27 0 0 0T-27 -28z', '#FFFFFF', 'opacity="0.95" stroke="#D6D4D2" stroke-width="3"') +
  content +
  box(-27, -160, 54, 34, 3, '#F7F7F7') +
  barcode(-20, -154, 40, 22);

export const openTube = () =>
  glassTube(shape('M-22 -112H22V-30Q22 -6 0 -6T-22 -30z', down('#E0475A', '#A3121C')));

export const tube = () => tubeLid() + openTube();

/** An unused tube. */
export const newTube = () => tubeLid() + glassTube();

export const clipboard = () =>
  box(-110, -280, 220, 280, 20, slant('#D59A52', '#A9692B')) +
  box(-92, -252, 184, 234, 8, '#FFFFFF') +
  box(-44, -300, 88, 44, 12, '#96A0B5') +
  disc(0, -284, 8, '#FFFFFF') +
  [0, 1, 2]
    .map(
      (row) =>
        at({ x: -62, y: -200 + row * 64 }, tick(19)) +
        stroke(`M-26 ${-208 + row * 64}H70M-26 ${-190 + row * 64}H34`, '#D6D4D2', 9),
    )
    .join('');

const cutlery = (side: -1 | 1) =>
  side === -1
    ? stroke('M0 0V-150M-18 -236V-186Q-18 -162 0 -162T18 -186V-236M0 -236V-166', '#96A0B5', 10)
    : stroke('M0 0V-120', '#96A0B5', 10) + shape('M-5 -112V-236C24 -226 28 -150 14 -112z', '#B4BCCB');

/** An empty plate with the hands of a clock, which stands for a fast. */
export const emptyPlate = () =>
  at({ x: -206 }, cutlery(-1)) +
  at({ x: 206 }, cutlery(1)) +
  disc(0, -130, 150, slant('#FFFFFF', '#DAD6E6')) +
  disc(0, -130, 112, '#F4F2F8') +
  stroke('M0 -130V-212M0 -130L54 -98', '#2D3246', 12) +
  disc(0, -130, 11, '#FFD100');

export const muffins = (meal: Meal) =>
  at({ x: -78, scale: 0.95 }, muffin(meal)) + at({ x: 80, y: 12, scale: 1.05 }, muffin(meal));
export const cookies = (meal: Meal) =>
  at({ x: -70, y: -34 }, cookie(meal, 92)) + at({ x: 66, y: 8 }, cookie(meal, 100));
export const scanning = phone(
  barcode(-48, -226, 96, 70) + stroke('M-58 -190H58', '#EB7159', 6) + box(-52, -92, 104, 40, 20, '#FFD100'),
);

/** A square picture for an item of the to-do list. */
export const tile = (hue: Hue, body: string): Picture => ({
  width: 512,
  height: 512,
  body:
    box(0, 0, 512, 512, 0, down(decorative[hue][100], decorative[hue][300])) +
    shadow(256, 412, 170) +
    at({ x: 256, y: 408 }, body),
});

/** A wide picture for a page of a story. Its background is transparent. */
export const scene = (hue: Hue, ...things: [x: number, scale: number, body: string][]): Picture => ({
  width: 900,
  height: 600,
  body:
    shape(
      'M132 330C96 190 250 60 430 74C600 40 800 130 790 320C804 470 640 548 440 536C280 552 160 470 132 330z',
      slant(decorative[hue][200], decorative[hue][400]),
    ) +
    things.map(([x, scale, body]) => shadow(x, 498, 130 * scale) + at({ x, y: 494, scale }, body)).join(''),
});
