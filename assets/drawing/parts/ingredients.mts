/**
 * Ingredients seen from above, each centred on (0, 0). Most are 20 to 60 units wide. `scattered`, `sector` and `fanned`
 * lay out many of them.
 */
import { at, ball, box, disc, ellipse, randomFrom, ring, shape, slant, stroke } from './kit.mts';

type Piece = string;

/** Adds a shadow below a piece. It is the same on all sides, because the pieces get turned. */
const raised = (body: Piece, rx: number, ry = rx): Piece =>
  ellipse(0, 1, rx * 1.1 + 4, ry * 1.1 + 4, ring([0.72, '#3B241066'], [1, '#3B241000'])) + body;

const beanShape = 'M-17 1C-18 -10 -7 -13 2 -9C10 -6 18 -7 18 2C18 11 6 13 -4 12C-12 11 -16 8 -17 1z';
const bean = (light: string, dark: string) =>
  raised(shape(beanShape, ball(light, dark)) + ellipse(-6, -5, 5, 2, '#FFFFFF', 'opacity="0.35"'), 17, 11);
const berry = (light: string, dark: string) => {
  const drupes = [0, 1, 2, 3, 4, 5, 6, 7].map((place) => {
    const angle = (place * Math.PI) / 4;
    return disc(Math.cos(angle) * 11, Math.sin(angle) * 11, 7, ball(light, dark));
  });
  return raised(drupes.join('') + disc(0, 0, 8, ball(light, dark)), 18);
};
const seed = (light: string, dark: string, length = 9) =>
  raised(
    shape(
      `M0 ${-length}C${length * 0.7} -2 ${length * 0.6} ${length} 0 ${length}S${-length * 0.7} -2 0 ${-length}z`,
      slant(light, dark),
    ),
    5,
    length - 1,
  );
/** A chia seed seen close up, with its speckled skin. */
const chiaSeed = (light: string, dark: string, specks: string) =>
  raised(
    ellipse(0, 0, 10, 6.5, ball(light, dark)) +
      disc(-4, 1, 1.6, specks) +
      disc(1, -2, 1.6, specks) +
      disc(4, 2, 1.6, specks),
    7,
    3.5,
  );
const slab = (width: number, height: number, light: string, dark: string, marks = '') =>
  raised(
    box(-width / 2, -height / 2, width, height, Math.min(width, height) * 0.3, slant(light, dark)) + marks,
    width / 2,
    height / 2,
  );
const cube = (size: number, light: string, dark: string) =>
  slab(
    size,
    size,
    light,
    dark,
    box(-size / 2 + 3, -size / 2 + 3, size * 0.5, size * 0.28, 3, '#FFFFFF', 'opacity="0.3"'),
  );
const drawLeaf = (length: number, light: string, dark: string) =>
  shape(
    `M0 ${length}C${-length * 0.8} ${length * 0.3} ${-length * 0.6} ${-length * 0.8} 0 ${-length}C${length * 0.6} ${-length * 0.8} ${length * 0.8} ${length * 0.3} 0 ${length}z`,
    slant(light, dark),
  ) +
  stroke(
    `M0 ${length}V${-length * 0.7}M0 ${length * 0.3}l${length * 0.3} ${-length * 0.3}M0 ${length * 0.3}l${-length * 0.3} ${-length * 0.3}M0 ${-length * 0.2}l${length * 0.25} ${-length * 0.25}M0 ${-length * 0.2}l${-length * 0.25} ${-length * 0.25}`,
    '#FFFFFF',
    1.6,
    'opacity="0.35"',
  );
const leaf = (length: number, light: string, dark: string) =>
  raised(drawLeaf(length, light, dark), length * 0.55, length * 0.9);
const frilly = (size: number, light: string, dark: string) => {
  const bumps = Array.from({ length: 11 }, (_, place) => {
    const angle = (place / 11) * Math.PI * 2;
    return disc(Math.cos(angle) * size * 0.72, Math.sin(angle) * size * 0.5, size * 0.3, ball(light, dark));
  });
  return raised(
    bumps.join('') +
      ellipse(0, 0, size * 0.75, size * 0.55, slant(light, dark)) +
      stroke(
        `M${-size * 0.7} 0Q0 ${-size * 0.12} ${size * 0.7} 0M0 -2l${size * 0.3} ${-size * 0.3}M0 -2l${size * 0.3} ${size * 0.3}M${-size * 0.3} 0l${size * 0.25} ${-size * 0.3}M${-size * 0.3} 0l${size * 0.25} ${size * 0.3}`,
        '#FFFFFF',
        2.5,
        'opacity="0.5"',
      ),
    size * 0.95,
    size * 0.7,
  );
};
const around = (count: number, radius: number, draw: (angle: number) => Piece) =>
  Array.from({ length: count }, (_, place) => {
    const angle = (place / count) * Math.PI * 2;
    return at(
      { x: Math.cos(angle) * radius, y: Math.sin(angle) * radius, turn: (angle * 180) / Math.PI + 90 },
      draw(angle),
    );
  }).join('');
const grill = (width: number, height: number, color = '#6B3414') =>
  [-0.28, 0, 0.28]
    .map((place) =>
      stroke(`M${width * place - 5} ${-height * 0.34}l10 ${height * 0.68}`, color, 5, 'opacity="0.6"'),
    )
    .join('');

/** Broccoli without the shadow that it has among other pieces. */
export const floret =
  stroke('M0 8V26', '#9CC76A', 14) +
  [
    [-15, 4, 13],
    [15, 4, 13],
    [-9, -10, 13],
    [10, -10, 13],
    [0, 2, 14],
    [0, -14, 10],
  ]
    .map(([x, y, r]) => disc(x!, y!, r!, ball('#7FC454', '#2E7A32')))
    .join('') +
  [
    [-12, 0],
    [-4, -8],
    [8, -5],
    [14, 3],
    [1, 3],
    [-7, -15],
  ]
    .map(([x, y]) => disc(x!, y!, 2, '#B8E38A', 'opacity="0.7"'))
    .join('');

/** A leaf without the shadow that it has among other pieces. */
export const flatLeaf = drawLeaf(30, '#7FBE4F', '#2C6E2E');

export const ingredient = {
  // Pulses and grains
  chickpea: raised(
    disc(0, 0, 13, ball('#FCEBC4', '#E9C27E', '#C58F46')) +
      stroke('M3 -9q6 2 7 8', '#B67F38', 2, 'opacity="0.5"'),
    13,
  ),
  lentil: raised(ellipse(0, 0, 9, 7.5, ball('#C5B56A', '#7D6B2E')), 9, 7),
  redLentil: raised(ellipse(0, 0, 8, 7, ball('#FFB873', '#E8752B')), 8, 7),
  kidneyBean: bean('#C2483B', '#6E1616'),
  blackBean: bean('#5B4A55', '#1D141C'),
  whiteBean: bean('#FFF8E6', '#DDC79B'),
  bakedBean: bean('#F6A65A', '#C4561B'),
  rice: ellipse(0, 0, 11, 4, '#FFFFFF', 'stroke="#D9D3C4" stroke-width="1"'),
  brownRice: ellipse(0, 0, 11, 4, '#DDBB84', 'stroke="#A9824A" stroke-width="1"'),
  quinoa: disc(0, 0, 5, '#F5E3BC', 'stroke="#C9A768" stroke-width="1.5"'),
  couscous: disc(0, 0, 4, '#FBE3A4', 'stroke="#DDB761" stroke-width="1"'),
  oat: raised(ellipse(0, 0, 12, 8, slant('#FBEFD0', '#D9B779')) + stroke('M-8 0h16', '#BE9553', 1.6), 11, 7),
  cornflake: raised(
    shape('M-15 -2C-10 -13 0 -9 6 -13C16 -8 17 4 10 10C0 13 -12 12 -15 -2z', ball('#FFE08A', '#E79A2B')),
    14,
    10,
  ),
  noodle:
    stroke('M-30 8C-20 -14 4 -16 12 -2S34 12 32 -10', '#D89A33', 9) +
    stroke('M-30 7C-20 -15 4 -17 12 -3S34 11 32 -11', '#FFE093', 6),
  penne: slab(
    46,
    17,
    '#FFE9A8',
    '#E5AE45',
    ellipse(-19, 0, 4, 7, '#C98F2F') + stroke('M-10 -4h28M-10 3h28', '#D59C38', 1.5, 'opacity="0.6"'),
  ),
  kernel: raised(shape('M-8 -7q8 -5 16 0l-3 14q-5 3 -10 0z', ball('#FFF07A', '#F2B418')), 8, 7),

  // Nuts, seeds, dried fruit
  almond: raised(
    shape('M0 -21C13 -13 14 6 0 21C-14 6 -13 -13 0 -21z', slant('#D99655', '#8C4E1E')) +
      stroke('M-5 -8q-2 9 2 19M5 -8q2 9 -2 19M0 -14v27', '#6E3A14', 1.4, 'opacity="0.5"'),
    12,
    19,
  ),
  walnut: raised(
    shape(
      'M0 -19C12 -24 25 -13 22 0C25 13 12 24 0 19C-12 24 -25 13 -22 0C-25 -13 -12 -24 0 -19z',
      ball('#E9BE85', '#9A6431'),
    ) +
      stroke(
        'M0 -17q-4 8 0 17t0 17M-6 -12q-9 2 -8 9q7 1 8 7t-6 8M7 -12q8 3 6 9q-6 2 -7 7t7 7',
        '#7E4C20',
        3,
        'opacity="0.7"',
      ),
    20,
  ),
  cashew: raised(
    shape(
      'M-19 -6C-17 -17 -3 -20 9 -14C22 -7 22 8 13 12C7 13 7 5 1 2C-6 -1 -8 6 -14 5C-19 4 -20 -1 -19 -6z',
      ball('#FFF0CE', '#DDB477'),
    ),
    18,
    12,
  ),
  hazelnut: raised(
    disc(0, 0, 14, ball('#D99A5B', '#7E4318')) + ellipse(3, 5, 6, 4, '#E9C99B', 'opacity="0.8"'),
    14,
  ),
  peanut: raised(
    shape(
      'M-18 0C-18 -10 -7 -10 0 -6C7 -10 18 -10 18 0S7 10 0 6C-7 10 -18 10 -18 0z',
      ball('#F4D099', '#C48A45'),
    ),
    17,
    9,
  ),
  pumpkinSeed: seed('#A9BF63', '#5C7A32', 11),
  sunflowerSeed: seed('#E6DCC3', '#A9987A', 9),
  sesame: ellipse(0, 0, 4.5, 2.6, '#FFF6DF', 'stroke="#D8BF8C" stroke-width="0.8"'),
  chia: disc(0, 0, 2.6, '#3F3A44'),
  greyChia: chiaSeed('#C2BCBD', '#746D76', '#3F3A44'),
  blackChia: chiaSeed('#7D7680', '#2F2A34', '#A7A0A8'),
  whiteChia: chiaSeed('#FFFBF0', '#D5CBB9', '#9A9080'),
  linseed: seed('#D99A55', '#8C4E1E', 9),
  coconut: slab(26, 7, '#FFFFFF', '#E9E4DA'),
  raisin: raised(
    ellipse(0, 0, 13, 9, ball('#8A4C5B', '#3B1722')) +
      stroke('M-7 -2q6 3 13 0M-6 4q5 -2 11 0', '#2A0E17', 1.4, 'opacity="0.7"'),
    12,
    9,
  ),
  cranberry: raised(
    ellipse(0, 0, 13, 10, ball('#F0566A', '#93102B')) +
      stroke('M-7 -1q6 -3 13 1M-5 5q5 -2 9 0', '#6E0A1F', 1.4, 'opacity="0.6"'),
    12,
    10,
  ),
  date: raised(
    ellipse(0, 0, 20, 12, ball('#B5713F', '#5B2A12')) +
      stroke('M-12 -3q12 -4 24 0M-12 4q12 3 23 0', '#43190A', 1.5, 'opacity="0.5"'),
    19,
    11,
  ),
  chocolate: slab(24, 20, '#8A5433', '#42210F', box(-7, -5, 14, 10, 2, '#9C6542', 'opacity="0.6"')),
  granola: raised(
    shape('M-20 -4C-14 -18 2 -16 10 -17C22 -12 22 6 14 13C2 19 -14 16 -20 -4z', ball('#E9B566', '#A4672A')) +
      ellipse(-6, -4, 7, 4, '#F8DFA8') +
      ellipse(6, 4, 7, 4, '#F3D08F'),
    18,
    14,
  ),

  // Fruit
  raspberry: berry('#FF8FA3', '#C8204A'),
  blackberry: berry('#8A6BA8', '#2E1A42'),
  blueberry: raised(
    disc(0, 0, 16, ball('#93A8EE', '#4B5BB5', '#262B66')) +
      around(5, 4.5, () => shape('M-2.5 0L0 -5L2.5 0z', '#1F2358')) +
      disc(0, 0, 3.5, '#1F2358'),
    16,
  ),
  grape: raised(
    disc(0, 0, 15, ball('#D7EE93', '#7FA43A')) + ellipse(-5, -5, 4, 3, '#FFFFFF', 'opacity="0.6"'),
    15,
  ),
  pomegranate: raised(shape('M0 -8C8 -4 8 8 0 8S-8 -4 0 -8z', ball('#FF6E86', '#A8102F')), 7),
  strawberry: raised(
    shape('M0 26C-16 18 -24 0 -18 -13C-12 -21 12 -21 18 -13C24 0 16 18 0 26z', ball('#FF6B6B', '#D21F35')) +
      shape('M0 17C-9 11 -13 0 -10 -8C-6 -12 6 -12 10 -8C13 0 9 11 0 17z', '#FFC2B8', 'opacity="0.75"') +
      shape('M0 11C-4 6 -5 0 -4 -5Q0 -8 4 -5C5 0 4 6 0 11z', '#FFF1EA'),
    20,
    23,
  ),
  banana: raised(
    disc(0, 0, 25, ring([0.6, '#FFF6D2'], [0.85, '#F9E39B'], [1, '#E8C455'])) +
      around(3, 6, () => ellipse(0, 0, 2, 5, '#C9A24A', 'opacity="0.7"')),
    25,
  ),
  kiwi: raised(
    disc(
      0,
      0,
      26,
      ring([0, '#F6F7D0'], [0.25, '#EAF0B0'], [0.4, '#9CCB3B'], [0.9, '#6FA728'], [1, '#8A6A3A']),
    ) + around(14, 13, () => ellipse(0, 0, 1.8, 3.4, '#1F2A12')),
    26,
  ),
  mango: cube(26, '#FFC65A', '#F08A1D'),
  orange: raised(
    disc(0, 0, 30, '#F28C1B') +
      disc(0, 0, 26, '#FFE3B0') +
      around(9, 14, () => shape('M-7.5 -9Q0 -13 7.5 -9L0 11z', '#FFA63D')),
    30,
  ),
  grapefruit: raised(
    disc(0, 0, 30, '#F5B26A') +
      disc(0, 0, 27, '#FFE9DC') +
      around(10, 14, () => shape('M-7 -10Q0 -13 7 -10L0 11z', '#F5647A')),
    30,
  ),
  lime: raised(
    disc(0, 0, 28, '#6FA728') +
      disc(0, 0, 24, '#F1F7D3') +
      around(8, 13, () => shape('M-7 -8Q0 -12 7 -8L0 10z', '#BBD968')),
    28,
  ),
  lemon: raised(
    disc(0, 0, 28, '#F4C31B') +
      disc(0, 0, 24, '#FFF9DC') +
      around(8, 13, () => shape('M-7 -8Q0 -12 7 -8L0 10z', '#FFE36B')),
    28,
  ),

  // Vegetables
  spinach: leaf(30, '#7FBE4F', '#2C6E2E'),
  basil: leaf(17, '#8FD05A', '#3A8A34'),
  coriander: raised(
    disc(-7, 2, 7, '#5FA83A') +
      disc(7, 2, 7, '#4F9A33') +
      disc(0, -7, 8, '#6DB845') +
      stroke('M0 0v14', '#4F9A33', 3),
    12,
  ),
  lettuce: frilly(44, '#C9E57E', '#6FA836'),
  kale: frilly(36, '#6FA65A', '#23522F'),
  redCabbage: stroke('M-22 6Q0 -14 22 4', '#6E2A78', 8) + stroke('M-22 5Q0 -15 22 3', '#B45EC0', 4),
  tomato: raised(
    disc(0, 0, 24, ball('#FF7A5C', '#D92B20')) +
      disc(0, 0, 18, '#FF9A7A', 'opacity="0.7"') +
      around(4, 9, () => ellipse(0, 0, 5.5, 6, '#E8432E') + ellipse(0, 0, 1.5, 2.5, '#FFE6A8')),
    24,
  ),
  tomatoCube: cube(17, '#FF6A4A', '#C9241C'),
  cucumber: raised(
    disc(0, 0, 25, '#3F7F35') +
      disc(0, 0, 22, ring([0.3, '#F2F9D8'], [1, '#CFE7A0'])) +
      around(8, 10, () => ellipse(0, 0, 2.2, 4.5, '#F9FDEB', 'stroke="#A9CC77" stroke-width="1"')),
    25,
  ),
  carrot: raised(disc(0, 0, 19, ball('#FFB25C', '#EE7A1A')) + disc(0, 0, 9, '#FFC98A', 'opacity="0.7"'), 19),
  carrotStick: slab(50, 8, '#FFAE55', '#EB7417'),
  pea: raised(disc(0, 0, 9, ball('#C4E87A', '#5F9A2B')), 9),
  edamame: raised(ellipse(0, 0, 13, 9, ball('#D2EE92', '#7FAF3D')), 12, 8),
  redPepper:
    stroke('M-20 8Q-8 -16 20 -6', '#A3121C', 15) +
    stroke('M-20 7Q-8 -17 20 -7', '#EE3B33', 11) +
    stroke('M-14 -3Q-4 -13 10 -11', '#FFFFFF', 2.5, 'opacity="0.45"'),
  yellowPepper:
    stroke('M-20 8Q-8 -16 20 -6', '#D08A0A', 15) +
    stroke('M-20 7Q-8 -17 20 -7', '#FFC928', 11) +
    stroke('M-14 -3Q-4 -13 10 -11', '#FFFFFF', 2.5, 'opacity="0.5"'),
  greenBean: stroke('M-28 6Q0 -10 28 2', '#2F6B2A', 11) + stroke('M-28 5Q0 -11 28 1', '#63A83D', 7),
  sprout: raised(
    disc(0, 0, 22, ball('#D3EA93', '#5E9A35')) +
      stroke('M-17 6Q-6 -16 12 -15M-6 19Q-2 -4 18 -8M0 20Q12 10 19 2', '#F1F8CF', 2.2, 'opacity="0.8"'),
    22,
  ),
  springOnion: raised(
    disc(0, 0, 13, '#4F9A3C') +
      disc(0, 0, 10, '#D7EFA9') +
      disc(0, 0, 6.5, '#8CC65A') +
      disc(0, 0, 3.5, '#F2FADB'),
    13,
  ),
  okra: raised(
    shape('M0 -21L18 -10V10L0 21L-18 10V-10z', slant('#A9D36A', '#5B8F2D')) +
      around(6, 9, () => ellipse(0, 0, 4, 5, '#EEF6CF') + disc(0, 0, 2, '#FFFFFF')),
    19,
  ),
  courgette: raised(
    disc(0, 0, 24, '#2F6B33') +
      disc(0, 0, 21, ring([0.4, '#FBF8D8'], [1, '#DCE9A4'])) +
      around(7, 10, () => ellipse(0, 0, 1.8, 4, '#F6F3CE', 'stroke="#C7CE8C" stroke-width="1"')),
    24,
  ),
  asparagus:
    stroke('M-34 5L20 -3', '#3F7F35', 11) +
    stroke('M-34 4L20 -4', '#8CC25A', 7) +
    shape('M16 -10C26 -14 38 -10 42 -6C36 0 26 4 17 3z', slant('#7E9E58', '#4A5F3A')),
  celery: stroke('M-24 7Q0 -13 24 3', '#7FA93F', 13) + stroke('M-24 5Q0 -15 24 1', '#D6EC9C', 7),
  broccoli: raised(floret, 25),
  mushroom: raised(
    shape(
      'M-22 2C-22 -14 -10 -20 0 -20S22 -14 22 2C18 8 9 4 8 6V18Q0 23 -8 18V6C-9 4 -18 8 -22 2z',
      slant('#FBF0DF', '#D8BC97'),
    ) + stroke('M-16 1Q0 -8 16 1', '#8F6A45', 5, 'opacity="0.8"'),
    20,
  ),
  avocado: raised(
    shape('M-40 14C-34 -18 24 -26 42 8C30 -2 8 -4 -8 2C-22 6 -32 10 -40 14z', slant('#F4F0A0', '#9CC24B')) +
      stroke('M-40 14C-34 -18 24 -26 42 8', '#3F6B2A', 4),
    34,
    4,
  ),
  redOnion: stroke('M-18 6A20 16 0 0 1 18 6', '#A8346F', 6) + stroke('M-17 6A19 15 0 0 1 17 6', '#F3D3E6', 3),
  olive: raised(disc(0, 0, 12, ball('#6E5A7A', '#241A2E')) + disc(0, 0, 4.5, '#120B18'), 12),

  // Protein, dairy, bread
  chicken: slab(66, 30, '#F8D9A0', '#C98638', grill(60, 30, '#8A4A1A')),
  chickenCube: slab(
    32,
    28,
    '#FADFAB',
    '#CE8C3E',
    stroke('M-9 -7l6 14M3 -7l6 14', '#94511D', 4, 'opacity="0.55"'),
  ),
  halloumi: slab(
    92,
    62,
    '#FFF3D2',
    '#EBCB8A',
    grill(84, 62, '#8A4312') + stroke('M-40 -20h80', '#FFFFFF', 4, 'opacity="0.4"'),
  ),
  tofu: cube(30, '#FFF9EA', '#E3CDA4'),
  salmon: slab(
    44,
    30,
    '#FFB08A',
    '#F07850',
    stroke('M-16 -10q4 10 0 20M-3 -12q4 12 0 24M10 -11q4 11 0 22', '#FFE3D2', 3),
  ),
  whiteFish: slab(
    46,
    30,
    '#FFFDF6',
    '#E3D6BC',
    stroke('M-16 -10q5 10 0 20M-3 -12q5 12 0 24M10 -11q5 11 0 22', '#D0BE9C', 2.5) +
      stroke('M-20 -13H20', '#D9A45C', 4, 'opacity="0.7"'),
  ),
  potato: cube(26, '#FFEDB0', '#E0B95E'),
  tunaFlake: slab(38, 18, '#F6CDB4', '#D99A80', stroke('M-14 -4h26M-12 3h24', '#FFF0E6', 2.5)),
  beef: raised(
    shape('M-22 0C-20 -13 -4 -14 6 -13C20 -12 25 0 19 9C8 16 -16 15 -22 0z', ball('#A9653C', '#552612')),
    20,
    12,
  ),
  mince: raised(
    shape('M-10 0C-8 -9 4 -9 9 -5C13 3 6 9 -2 8C-8 7 -11 4 -10 0z', ball('#A86A42', '#5E2E17')),
    10,
    7,
  ),
  egg: raised(
    ellipse(0, 0, 30, 24, ball('#FFFFFF', '#F0E8DA')) + disc(2, 1, 13, ball('#FFD76A', '#F39A18')),
    29,
    23,
  ),
  friedEgg: raised(
    shape(
      'M-62 6C-70 -26 -42 -34 -30 -52C-8 -70 24 -56 40 -48C66 -36 72 -8 60 14C56 40 28 56 2 52C-24 58 -56 42 -62 6z',
      ball('#FFFFFF', '#FFFDF6', '#EFE3CB'),
    ) +
      disc(2, -3, 26, ball('#FFE082', '#FFB52B', '#F08A12')) +
      ellipse(-8, -13, 8, 5, '#FFFFFF', 'opacity="0.75"'),
    62,
    50,
  ),
  feta: cube(20, '#FFFFFF', '#E9E4D8'),
  mozzarella: raised(disc(0, 0, 22, ball('#FFFFFF', '#EDE6DA')), 22),
  parmesan: slab(34, 16, '#FFF3C9', '#E9CE84'),
  crisp: raised(
    shape(
      'M-31 2C-33 -17 -12 -26 8 -23C27 -20 34 -6 29 9C23 23 0 25 -16 20C-26 16 -30 11 -31 2z',
      '#D08A2A',
    ) +
      shape(
        'M-29 1C-30 -15 -10 -24 8 -21C25 -18 32 -6 27 8C21 20 0 23 -15 18C-24 14 -28 10 -29 1z',
        slant('#FFF0AE', '#F3BE4A'),
      ) +
      stroke('M-22 6Q-4 -14 24 -4', '#D9962E', 3, 'opacity="0.7"') +
      stroke('M-16 -8Q0 -20 16 -14', '#FFFBE0', 4, 'opacity="0.9"') +
      disc(-12, 12, 2, '#B86E1C') +
      disc(8, 8, 2.4, '#B86E1C') +
      disc(16, -8, 1.8, '#B86E1C'),
    31,
    24,
  ),
  cauliflower: raised(
    stroke('M0 8V24', '#C9DB9A', 15) +
      [
        [-14, 4, 13],
        [14, 4, 13],
        [-8, -9, 13],
        [9, -9, 13],
        [0, 2, 14],
      ]
        .map(([x, y, r]) => disc(x!, y!, r!, ball('#FFFFFF', '#E6DCC0')))
        .join(''),
    24,
  ),
  beetroot: cube(26, '#C93A78', '#6E1240'),
  cornstick: slab(40, 10, '#FFE58A', '#EDB12E'),
  crouton: cube(26, '#F6C877', '#B97427'),

  // Cooked or cut for a dish
  prawn: raised(
    stroke('M-12 22C-34 8 -28 -24 0 -26C22 -26 30 -8 24 6', '#D9532B', 21) +
      stroke('M-12 22C-34 8 -28 -24 0 -26C22 -26 30 -8 24 6', '#FF9C72', 15) +
      stroke('M-14 -24l5 13M4 -28l0 14M21 -19l-9 10M-28 -8l13 4M-26 10l12 -3', '#FFE3D2', 4) +
      shape('M-14 16L-2 34L-16 33L-24 40L-25 20z', '#D9532B'),
    30,
  ),
  aubergine: slab(34, 30, '#D9B47A', '#9A6A3A', box(-17, -15, 34, 10, 5, slant('#6B3A7E', '#351646'))),
  aubergineSlice: raised(
    disc(0, 0, 26, '#3B1A4A') +
      disc(0, 0, 22, ring([0.3, '#F8EFC8'], [1, '#DCC488'])) +
      around(9, 12, () => ellipse(0, 0, 1.8, 3.5, '#B98F4E')),
    26,
  ),
  whiteCabbage: stroke('M-24 6Q0 -14 24 4', '#C2AE68', 7) + stroke('M-24 5Q0 -15 24 3', '#FAF3D2', 4.5),
  turkey: raised(
    shape(
      'M-52 6C-56 -22 -24 -34 6 -32C36 -32 58 -16 52 10C46 32 10 36 -14 32C-36 30 -50 24 -52 6z',
      slant('#FFF0E0', '#F0C9AC'),
    ) +
      stroke('M-52 6C-56 -22 -24 -34 6 -32C36 -32 58 -16 52 10', '#C98A52', 5) +
      stroke('M-30 2Q0 -12 32 0M-20 16Q4 6 26 14', '#FFFFFF', 4, 'opacity="0.6"'),
    50,
    31,
  ),
  mashed: ellipse(0, 0, 20, 13, slant('#DDEB98', '#93B840'), 'opacity="0.75"'),
  falafel: raised(
    disc(0, 0, 29, ball('#C98A44', '#8E5420', '#5A3210')) +
      around(7, 17, () => ellipse(0, 0, 4, 3, '#E2B06A', 'opacity="0.7"')) +
      around(4, 8, () => ellipse(0, 0, 3, 4, '#7A9A3C', 'opacity="0.8"')),
    29,
  ),
  sweetPotato: cube(30, '#FFAE66', '#DB661D'),
  newPotato: raised(
    ellipse(0, 0, 29, 23, ball('#E9BE6A', '#A9702A')) + ellipse(0, -1, 25, 19, ball('#FFF6CE', '#F2D27C')),
    29,
    23,
  ),
  watermelon: raised(
    shape('M0 -26L30 20Q0 32 -30 20z', slant('#FF8A86', '#E2374C')) +
      stroke('M-30 20Q0 32 30 20', '#F4F8DA', 6) +
      stroke('M-31 25Q0 37 31 25', '#4F9A3C', 5) +
      ellipse(-7, 8, 2.4, 4, '#3B1722') +
      ellipse(8, 10, 2.4, 4, '#3B1722') +
      ellipse(0, -5, 2.4, 4, '#3B1722'),
    24,
  ),
  apple: raised(
    shape('M-32 -8C-20 -26 20 -26 32 -8C24 16 -24 16 -32 -8z', slant('#FFFDF0', '#F3E3AE')) +
      stroke('M-32 -8C-20 -26 20 -26 32 -8', '#D23A34', 5),
    28,
    14,
  ),
  flakedAlmond: ellipse(0, 0, 13, 8, '#FFF4DC', 'stroke="#C98F4E" stroke-width="1.6"'),
  roastChickpea: raised(
    disc(0, 0, 13, ball('#F2C478', '#C27F33', '#8A4E18')) + stroke('M3 -9q6 2 7 8', '#7A4214', 2),
    13,
  ),
  kimchi: raised(
    shape('M-26 4C-24 -16 -6 -18 6 -14C20 -18 30 -4 24 8C12 18 -18 18 -26 4z', slant('#FFB27A', '#D1431C')) +
      stroke('M-20 4Q0 -8 22 2M-8 -10q6 8 2 20', '#FFF0DC', 4, 'opacity="0.8"'),
    24,
    13,
  ),
  wedge: raised(
    shape('M-44 10Q0 -22 44 10Q0 22 -44 10z', slant('#FFB062', '#D9601A')) +
      stroke('M-44 10Q0 -22 44 10', '#9A3F16', 5) +
      stroke('M-24 8Q0 0 24 8', '#FFD9A6', 4, 'opacity="0.6"'),
    40,
    9,
  ),
} satisfies Record<string, Piece>;

export type Ingredient = keyof typeof ingredient;

type Area = { x?: number; y?: number; rx: number; ry?: number; seed?: number; size?: number };

/** Spreads pieces evenly over an ellipse, each with its own rotation. Lower pieces cover higher ones. */
export function scattered(
  names: Ingredient[],
  count: number,
  { x = 0, y = 0, rx, ry = rx, seed: start = 7, size = 1 }: Area,
) {
  const random = randomFrom(start);
  return Array.from({ length: count }, (_, place) => {
    const angle = place * 2.39996 + start;
    const distance = Math.sqrt((place + 0.5) / count);
    return {
      x: Math.round(x + Math.cos(angle) * distance * rx + random(-3, 3)),
      y: Math.round(y + Math.sin(angle) * distance * ry + random(-3, 3)),
      turn: Math.round(random(0, 360)),
      name: names[place % names.length]!,
    };
  })
    .sort((one, other) => one.y - other.y)
    .map(({ name, ...place }) => at({ ...place, scale: size }, ingredient[name]))
    .join('');
}

/** Fills a sector of a bowl. The angles are in degrees, clockwise from the right. */
export function sector(
  names: Ingredient[],
  count: number,
  from: number,
  to: number,
  inner: number,
  outer: number,
  seedNumber = 5,
  size = 1,
) {
  const random = randomFrom(seedNumber);
  const places = Array.from({ length: count }, (_, place) => {
    const distance = Math.sqrt(inner ** 2 + ((place + 0.5) / count) * (outer ** 2 - inner ** 2));
    const angle = ((from + ((place * 0.618034) % 1) * (to - from)) * Math.PI) / 180;
    return { x: Math.round(Math.cos(angle) * distance), y: Math.round(Math.sin(angle) * distance) };
  }).sort((one, other) => one.y - other.y);
  return places
    .map((place, index) =>
      at(
        { ...place, turn: Math.round(random(0, 360)), scale: size },
        ingredient[names[index % names.length]!],
      ),
    )
    .join('');
}

/** Lays pieces side by side along an arc, like fanned-out slices. */
export function fanned(
  name: Ingredient,
  count: number,
  from: number,
  to: number,
  radius: number,
  size = 1,
  twist = 90,
) {
  return Array.from({ length: count }, (_, place) => {
    const degrees = from + (place / Math.max(1, count - 1)) * (to - from);
    const angle = (degrees * Math.PI) / 180;
    return at(
      {
        x: Math.round(Math.cos(angle) * radius),
        y: Math.round(Math.sin(angle) * radius),
        turn: Math.round(degrees + twist),
        scale: size,
      },
      ingredient[name],
    );
  }).join('');
}
