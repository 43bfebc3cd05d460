/** Cooked food and what it is served in, seen from above, for the pictures of recipes. */
import { ingredient, scattered, sector, type Ingredient } from './ingredients.mts';
import { at, ball, box, disc, ellipse, randomFrom, ring, shape, slant, stroke, within } from './kit.mts';
import { bowl, height, one, plate, softShadow, table, width } from './table-top.mts';

type Colors = [light: string, dark: string];
type Sauce = [light: string, middle: string, dark: string];
/** An ingredient with its place, turn and scale. */
type Piece = [name: Ingredient, x: number, y: number, turn?: number, scale?: number];

export const glazes = {
  white: ['#FFFFFF', '#DAD6CF'],
  cream: ['#F8F0E0', '#CDB794'],
  blue: ['#7FA8CC', '#47749E'],
  navy: ['#3F4A63', '#232B40'],
  green: ['#8FB58C', '#557F57'],
  coral: ['#F0A48A', '#C9644A'],
  wood: ['#E0AE74', '#95602C'],
} satisfies Record<string, Colors>;

export const tables = {
  cream: ['#F8ECD6', '#E3CDA2'],
  sage: ['#DFEADA', '#AFC8AB'],
  sky: ['#DDE9F3', '#A6C3DC'],
  rose: ['#F9DDDC', '#E6AFAE'],
  lilac: ['#E6DDF2', '#BBA9D6'],
  honey: ['#FBE7A6', '#EDC552'],
  clay: ['#F3C79A', '#D08A50'],
  stone: ['#EFEDE9', '#CFCBC4'],
  slate: ['#58636E', '#343D47'],
  walnut: ['#8F674B', '#5E402C'],
} satisfies Record<string, Colors>;
type Table = keyof typeof tables;

export interface Served {
  table: Table;
  dish: string;
  /** The dish with what lies around it, such as cutlery. */
  things: string;
}

export const on = (name: Table, dish: string, ...around: string[]): Served => ({
  table: name,
  dish,
  things: dish + around.join(''),
});

/** Moves the centre of a table to (0, 0), so that a dish can be placed in another picture. */
export const centred = (things: string) => at({ x: -width / 2, y: -height / 2 }, things);

/** The picture of a dish on its table. */
export const drawServed = ({ table: name, things }: Served) => table(...tables[name]) + things;
export const inBowl = (glaze: keyof typeof glazes, ...content: string[]) =>
  bowl(600, 450, 400, glazes[glaze], content.join(''));
export const onPlate = (...content: string[]) =>
  plate(600, 450, 420) + at({ x: 600, y: 450, scale: 1.16 }, content.join(''));
/** For pale food. */
export const onDarkPlate = (...content: string[]) =>
  plate(600, 450, 420, ['#5F7386', '#3D4E60']) + at({ x: 600, y: 450, scale: 1.16 }, content.join(''));

export const pieces = (...list: Piece[]) =>
  list.map(([name, x, y, turn, scale]) => one(name, x, y, turn, scale)).join('');

/** A frying pan, its handle towards the lower right. */
export const inPan = (...content: string[]) =>
  at(
    { x: 560, y: 440, turn: 32 },
    box(380, -30, 420, 66, 30, '#00000030', 'transform="translate(6 18)"') +
      box(370, -34, 420, 66, 30, slant('#5A5F68', '#22262D')),
  ) +
  softShadow(560, 440, 405, 405) +
  disc(560, 440, 405, slant('#6B717B', '#23272E')) +
  disc(560, 440, 380, slant('#2B2F36', '#4A4F58')) +
  at({ x: 560, y: 440 }, content.join(''));

/** A pan or pot with two handles. */
export const inPot = ([light, dark]: Colors, ...content: string[]) =>
  [-1, 1]
    .map((side) =>
      stroke(`M${600 + side * 380} 380q${side * 110} 0 ${side * 110} 70t${-side * 110} 70`, dark, 34),
    )
    .join('') + bowl(600, 450, 405, [light, dark], content.join(''));

/** A baking tray with paper on it. */
export const onTray = (...content: string[]) =>
  box(70, 70, 1080, 790, 60, '#2A180A', 'opacity="0.25"') +
  box(60, 50, 1080, 790, 60, slant('#B9BEC6', '#7D838D')) +
  box(86, 76, 1028, 738, 42, slant('#8B919B', '#AEB3BC')) +
  shape('M110 96L1092 84L1084 800L118 806z', slant('#FBF3E2', '#E8D8B8')) +
  stroke('M110 300L1088 280M400 92L420 804M800 90L790 802', '#C9B488', 3, 'opacity="0.4"') +
  at({ x: 600, y: 445 }, content.join(''));

/** A deep dish from the oven. */
export const inOvenDish = ([light, dark]: Colors, ...content: string[]) =>
  box(112, 110, 1000, 720, 110, '#2A180A', 'opacity="0.25"') +
  [40, 1070].map((x) => box(x, 370, 90, 160, 40, slant(light, dark))).join('') +
  box(100, 90, 1000, 720, 110, slant(light, dark)) +
  box(132, 122, 936, 656, 84, slant(dark, light)) +
  at({ x: 600, y: 450 }, content.join(''));

export const onBoard = (...content: string[]) =>
  box(82, 120, 1060, 700, 60, '#2A180A', 'opacity="0.25"') +
  box(70, 100, 1060, 700, 60, slant('#E3B27A', '#B67A40')) +
  stroke(
    'M90 240q500 30 1020 -10M90 420q460 -30 1020 16M90 610q540 26 1020 -8',
    '#8F5A28',
    4,
    'opacity="0.3"',
  ) +
  at({ x: 600, y: 450 }, content.join(''));

/** Fills a bowl with a sauce, and with pieces that lie half in it. */
export function stewed(sauce: Sauce, names: Ingredient[], count: number, { size = 2 } = {}) {
  return (
    disc(0, 0, 352, ball(...sauce)) +
    scattered(names, count, { rx: 302, size }) +
    disc(0, 0, 352, sauce[1], 'opacity="0.16"') +
    stroke(
      'M-211.2 -105.6q105.6 -105.6 246.4 -70.4M-70.4 193.6q140.8 70.4 246.4 -70.4',
      '#FFFFFF',
      12,
      'opacity="0.28"',
    )
  );
}

/** Brown rice that covers the left of a bowl. */
export const riceBeside =
  shape('M7 -350A350 350 0 0 0 7 350C-77 175 21 -70 7 -350z', '#B98F54') +
  sector(['brownRice'], 520, 94, 266, 21, 322, 5, 1.8);

/** Noodles or spaghetti, one over the other. */
export function tangle(r: number, count: number, light: string, dark: string) {
  const random = randomFrom(11);
  return Array.from({ length: count }, () => {
    const size = r * random(0.22, 0.56);
    const distance = (r - size) * Math.sqrt(random());
    const angle = random(0, 6.28);
    const from = random(0, 6.28);
    const to = from + random(2.2, 4.4);
    const point = (place: number) =>
      [
        Math.cos(angle) * distance + Math.cos(place) * size,
        Math.sin(angle) * distance + Math.sin(place) * size,
      ]
        .map(Math.round)
        .join(' ');
    const path = `M${point(from)}A${Math.round(size)} ${Math.round(size)} 0 ${to - from > Math.PI ? 1 : 0} 1 ${point(to)}`;
    return stroke(path, dark, 17) + stroke(path, light, 13);
  }).join('');
}

/** A flatbread with the brown blisters of a hot pan. */
export function flatbread(r: number) {
  const random = randomFrom(3);
  const blisters = Array.from({ length: 26 }, (_, place) => {
    const distance = r * 0.85 * Math.sqrt((place + 0.5) / 26);
    return ellipse(
      Math.round(Math.cos(place * 2.4) * distance),
      Math.round(Math.sin(place * 2.4) * distance),
      random(0.04, 0.1) * r,
      random(0.03, 0.07) * r,
      '#A8642A',
      `opacity="${random(0.25, 0.6).toFixed(2)}"`,
    );
  });
  return softShadow(0, 0, r, r) + disc(0, 0, r, ball('#FFF0CF', '#F2D09A', '#D9A25C')) + blisters.join('');
}

/** An open taco: a small flatbread, bent upwards, with a band of filling. */
export const taco = (
  x: number,
  y: number,
  turn: number,
  names: Ingredient[],
  topping: string,
  seed: number,
) =>
  at(
    { x, y, turn },
    softShadow(0, 0, 175, 245) +
      ellipse(0, 0, 178, 250, slant('#FCE6B8', '#DDA65E')) +
      ellipse(0, 0, 150, 232, slant('#D9A25C', '#F6DCA6')) +
      ellipse(0, 0, 104, 224, '#8A5A2C', 'opacity="0.35"') +
      scattered(names, 60, { rx: 100, ry: 212, size: 1.75, seed }) +
      topping +
      stroke('M-166 -70q-14 70 0 140', '#B9772F', 10, 'opacity="0.45"') +
      stroke('M166 -70q14 70 0 140', '#B9772F', 10, 'opacity="0.45"'),
  );

/** One half of a wrap, with its filling in the cut end at the top. */
export const wrapHalf = (x: number, y: number, turn: number, names: Ingredient[], seed = 5) =>
  at(
    { x, y, turn },
    box(-118, -160, 260, 480, 100, '#2A180A', 'opacity="0.22"') +
      shape('M-130 -180H130V250Q130 310 60 312H-60Q-130 310 -130 250z', slant('#FBE4B8', '#D9A25E')) +
      [
        [-70, 20],
        [40, 80],
        [-30, 170],
        [80, 210],
        [-86, 240],
        [60, -40],
      ]
        .map(([left, top]) => ellipse(left!, top!, 26, 14, '#A8642A', 'opacity="0.5"'))
        .join('') +
      stroke('M112 -150Q60 60 96 290', '#B9772F', 7, 'opacity="0.5"') +
      ellipse(0, -180, 132, 92, slant('#FFF0CF', '#D9A25E')) +
      ellipse(0, -180, 112, 75, '#5E7A2C') +
      within(
        '<ellipse cx="0" cy="-180" rx="112" ry="75"/>',
        `wrap-${seed}`,
        scattered(names, 26, { y: -180, rx: 98, ry: 62, size: 1.55, seed }),
      ) +
      ellipse(0, -180, 122, 84, 'none', 'stroke="#F7DDAA" stroke-width="14"'),
  );

/** A slice of dark bread. */
export const ryeSlice = (x: number, y: number, turn: number, topping: string) =>
  at(
    { x, y, turn },
    box(-196, -236, 400, 490, 60, '#2A180A', 'opacity="0.25"') +
      box(-200, -250, 400, 490, 60, slant('#7A4A28', '#4A2A14')) +
      box(-184, -234, 368, 458, 48, slant('#A8703F', '#84522A')) +
      scattered(['sunflowerSeed', 'chia', 'sesame'], 70, { rx: 160, ry: 200, size: 1.1 }) +
      topping,
  );

export const pancake = (x: number, y: number) =>
  at(
    { x, y },
    ellipse(8, 20, 220.5, 216.3, ring([0.82, '#3B241080'], [1, '#3B241000'])) +
      disc(0, 0, 208, '#F6DFA6') +
      disc(
        0,
        0,
        199.7,
        ring([0, '#C9803A'], [0.55, '#D6904A'], [0.86, '#BC6F2C'], [0.95, '#E9BE7A'], [1, '#F6DFA6']),
      ) +
      stroke('M-104 -83.2q62.4 -52 145.6 -20.8', '#FFFFFF', 10, 'opacity="0.2"'),
  );

export const filletOutline =
  'M-224 10C-236 -80 -130 -106 0 -102C130 -108 236 -76 226 10C222 82 120 88 0 86C-120 90 -218 84 -224 10z';
const fillet =
  (light: string, middle: string, dark: string, line: string) => (x: number, y: number, turn: number) =>
    at(
      { x, y, turn },
      shape(
        'M-224 20C-236 -70 -130 -96 0 -92C130 -98 236 -66 226 20C222 92 120 98 0 96C-120 100 -218 94 -224 20z',
        '#2A180A',
        'opacity="0.25" transform="translate(8 18)"',
      ) +
        shape(filletOutline, slant(light, middle, dark)) +
        [-150, -90, -30, 30, 90, 150]
          .map((place) => stroke(`M${place} -84q34 76 0 156`, line, 8, 'opacity="0.75"'))
          .join('') +
        stroke('M-190 -60Q0 -92 190 -60', '#FFFFFF', 10, 'opacity="0.35"') +
        scattered(['sesame', 'coriander'], 9, { rx: 170, ry: 50, size: 0.9 }),
    );
export const salmonFillet = fillet('#FFB48E', '#F58A5E', '#DD6238', '#FFE0CE');
export const whiteFillet = fillet('#FFFDF4', '#F6E6C6', '#D9A862', '#D3B98C');

export const chickenLeg = (x: number, y: number, turn: number) =>
  at(
    { x, y, turn },
    ellipse(20, 22, 190, 130, ring([0.7, '#3B241080'], [1, '#3B241000'])) +
      stroke('M120 14L262 22', '#EFE4CE', 32) +
      disc(272, 6, 23, '#FBF4E6') +
      disc(270, 38, 22, '#EADFC8') +
      shape(
        'M-170 -6C-176 -92 -100 -124 -30 -112C50 -96 76 -34 186 -12C198 0 196 32 184 42C90 58 50 104 -30 112C-106 114 -168 76 -170 -6z',
        ball('#F6C06A', '#CE7C2E', '#84400F'),
      ) +
      stroke('M186 -10q10 26 -2 50', '#7A3A10', 9, 'opacity="0.6"') +
      stroke('M-110 -50q50 -44 110 -22', '#FFE9BE', 18, 'opacity="0.55"') +
      scattered(['coriander', 'sesame'], 12, { x: -20, rx: 110, ry: 60, size: 0.8 }),
  );

export const bakedApple = (x: number, y: number, seed: number) =>
  at(
    { x, y },
    softShadow(0, 0, 148, 148) +
      disc(0, 0, 152, ball('#F4EE9A', '#B9C24A', '#7E8C26')) +
      stroke(
        'M-128 20Q-110 60 -90 92M-60 120L-40 104M70 116L92 84M124 30L112 60M-118 -44L-98 -66',
        '#F8DC9A',
        7,
        'opacity="0.7"',
      ) +
      stroke('M-112 -50q30 -60 90 -74M60 116q44 -18 62 -60', '#FFC9A8', 12, 'opacity="0.5"') +
      disc(0, 0, 84, '#F7DFA6') +
      disc(0, 0, 74, '#7A4A20') +
      scattered(['hazelnut', 'oat', 'raisin', 'oat', 'hazelnut'], 22, { rx: 62, size: 1.35, seed }) +
      // The top of the apple, with its stalk and a leaf.
      at(
        { x: 112, y: -104, turn: 20 },
        softShadow(0, 0, 60, 60) +
          disc(0, 0, 62, ball('#F4EE9A', '#B9C24A', '#7E8C26')) +
          disc(0, 0, 20, '#7E8C26', 'opacity="0.6"') +
          stroke('M0 0Q6 -34 24 -56', '#6B4220', 13) +
          shape('M8 -26C26 -66 70 -72 96 -52C80 -20 40 -8 8 -26z', slant('#6DB84E', '#2F7A35')),
      ),
  );

export const pearHalf = (x: number, y: number, turn: number) =>
  at(
    { x, y, turn, scale: 1.15 },
    shape(
      'M0 -200C50 -200 62 -120 84 -50C128 20 118 150 0 152C-118 150 -128 20 -84 -50C-62 -120 -50 -200 0 -200z',
      '#2A180A',
      'opacity="0.25" transform="translate(8 16)"',
    ) +
      stroke('M0 -198q4 -30 22 -44', '#7A4A20', 12) +
      shape(
        'M0 -200C50 -200 62 -120 84 -50C128 20 118 150 0 152C-118 150 -128 20 -84 -50C-62 -120 -50 -200 0 -200z',
        slant('#C9CF5A', '#8FA032'),
      ) +
      shape(
        'M0 -184C40 -184 50 -112 72 -44C112 22 104 136 0 138C-104 136 -112 22 -72 -44C-50 -112 -40 -184 0 -184z',
        ball('#FFFDF0', '#F8ECC2', '#E3CB8C'),
      ) +
      stroke('M0 -170V0', '#DDC48A', 5) +
      ellipse(0, 44, 32, 42, '#E3C98A') +
      ellipse(-9, 44, 6, 13, '#4A2610') +
      ellipse(9, 44, 6, 13, '#4A2610'),
  );

export const peachHalf = (x: number, y: number, turn: number) =>
  at(
    { x, y, turn },
    softShadow(0, 0, 118, 118) +
      disc(0, 0, 124, slant('#F2795A', '#B9352F')) +
      disc(0, 0, 112, ring([0.2, '#E2503C'], [0.45, '#FF9A4A'], [0.8, '#FFC25E'], [1, '#F59A45'])) +
      ellipse(0, 4, 38, 46, ball('#8E2A1E', '#C44A30')) +
      stroke('M-84 -52L-40 -88M-100 10L20 -104M-60 78L92 -54M10 96L100 20', '#6B2A10', 12, 'opacity="0.5"'),
  );

/** A heap of yoghurt. */
export const dollop = (x: number, y: number, r: number) =>
  at(
    { x, y },
    ellipse(6, 14, r * 1.05, r * 0.95, ring([0.75, '#3B241055'], [1, '#3B241000'])) +
      shape(
        `M${-r} 0C${-r * 1.05} ${-r * 0.6} ${-r * 0.5} ${-r} ${r * 0.05} ${-r * 0.92}C${r * 0.6} ${-r} ${r * 1.05} ${-r * 0.5} ${r * 0.96} ${r * 0.1}C${r} ${r * 0.7} ${r * 0.5} ${r} ${-r * 0.05} ${r * 0.9}C${-r * 0.6} ${r} ${-r} ${r * 0.6} ${-r} 0z`,
        ball('#FFFFFF', '#FBF6EC', '#E0D6C4'),
      ) +
      stroke(
        `M${-r * 0.5} ${r * 0.05}a${r * 0.5} ${r * 0.45} 0 1 1 ${r * 0.7} ${r * 0.4}q${-r * 0.3} ${r * 0.12} ${-r * 0.42} ${-r * 0.18}`,
        '#FFFFFF',
        r * 0.09,
        'opacity="0.55"',
      ),
  );

/** A burger from the side, as it lies on a board. */
export const burger = (x: number, y: number, scale: number) =>
  at(
    { x, y, scale },
    ellipse(0, 208, 290, 40, ring([0.5, '#2A180A80'], [1, '#2A180A00'])) +
      shape('M-230 120H230V150Q230 206 170 206H-170Q-230 206 -230 150z', slant('#E9A95A', '#B06A26')) +
      shape(
        'M-268 112q40 -34 90 -6t90 0t90 0t90 0t90 0t76 -6q30 30 -20 40H-250q-40 -4 -18 -28z',
        slant('#A9D65C', '#5E9A2E'),
      ) +
      [-150, 0, 150].map((place) => box(place - 84, 64, 168, 34, 14, slant('#F4553F', '#C22418'))).join('') +
      box(-246, -14, 492, 84, 40, slant('#5E4038', '#2E1C1A')) +
      scattered(['blackBean', 'oat', 'blackBean', 'kernel'], 44, { y: 28, rx: 218, ry: 28, size: 1 }) +
      shape(
        'M-250 -10q60 -40 120 -14t130 0t130 0t120 14q10 24 -30 26l-60 0l-24 40l-30 -40H-220q-40 0 -30 -26z',
        slant('#CFE07A', '#9CBF45'),
      ) +
      shape(
        'M-236 -30C-240 -180 -130 -236 0 -236S240 -180 236 -30Q236 -10 210 -10H-210Q-236 -10 -236 -30z',
        ball('#F9CE84', '#E09A45', '#A85F22'),
      ) +
      Array.from({ length: 26 }, (_, place) =>
        at(
          {
            x: Math.round(Math.cos(place * 2.4) * 30 * Math.sqrt(place + 1)),
            y: Math.round(-140 + Math.sin(place * 2.4) * 13 * Math.sqrt(place + 1)),
            turn: place * 47,
            scale: 2,
          },
          ingredient.sesame,
        ),
      ).join(''),
  );
