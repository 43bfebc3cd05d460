/** Tables with plates, bowls and cutlery, seen from above like a photo of a meal. */
import { ingredient, scattered, type Ingredient } from './ingredients.mts';
import { at, ball, box, disc, down, ellipse, ring, shape, slant, stroke } from './kit.mts';

/** Size of a table. Each picture of a dish has this size. */
export const [width, height] = [1200, 900];

export function table(light: string, dark: string, cloth = '') {
  const boards = [0, 1, 2, 3, 4]
    .map((board) =>
      stroke(
        `M0 ${board * 190 + 60}q300 ${board % 2 ? 10 : -10} 600 0t600 0`,
        '#000000',
        2,
        'opacity="0.05"',
      ),
    )
    .join('');
  return box(0, 0, width, height, 0, slant(light, dark)) + boards + cloth;
}

export const softShadow = (x: number, y: number, rx: number, ry: number) =>
  ellipse(x + 14, y + 26, rx * 1.16, ry * 1.16, ring([0.78, '#2A180A70'], [1, '#2A180A00']));

export const plate = (x: number, y: number, r: number, color: [string, string] = ['#FFFFFF', '#E4DED6']) =>
  softShadow(x, y, r, r) +
  disc(x, y, r, slant(...color)) +
  disc(x, y, r * 0.985, ring([0.7, color[0]], [0.74, color[1]], [0.78, color[0]], [1, color[0]])) +
  disc(x, y, r * 0.72, ring([0.6, color[0]], [1, color[1]]));

/** A deep bowl. `content` is drawn around its centre. */
export const bowl = (x: number, y: number, r: number, [light, dark]: [string, string], content: string) =>
  softShadow(x, y, r, r) +
  disc(x, y, r, slant(light, dark)) +
  disc(x, y, r * 0.94, slant(dark, light)) +
  disc(x, y, r * 0.9, dark) +
  at({ x, y }, content);

/** Something smooth, such as soup or yoghurt, that fills a bowl with the radius `r`. */
export const smooth = (r: number, ...colors: string[]) =>
  disc(0, 0, r, ball(...colors)) +
  stroke(
    `M${-r * 0.7} ${-r * 0.1}q${r * 0.35} ${-r * 0.4} ${r * 0.8} ${-r * 0.2}t${r * 0.5} ${r * 0.5}M${-r * 0.5} ${r * 0.4}q${r * 0.4} ${r * 0.3} ${r * 0.9} 0`,
    '#FFFFFF',
    16,
    'opacity="0.22"',
  );

export const fork = (x: number, y: number, turn = 0) =>
  at(
    { x, y, turn },
    [-18, -6, 6, 18].map((prong) => stroke(`M${prong} -190v70`, '#C9CDD6', 7)).join('') +
      shape('M-22 -125h44c0 50 -14 60 -14 80h-16c0 -20 -14 -30 -14 -80z', down('#DDE0E7', '#B4B9C6')) +
      stroke('M0 -50V210', '#C9CDD6', 15) +
      stroke('M-3 -40V200', '#F4F5F8', 4),
  );
export const spoon = (x: number, y: number, turn = 0) =>
  at(
    { x, y, turn },
    ellipse(0, -140, 36, 56, slant('#F1F3F7', '#AEB4C2')) +
      ellipse(-6, -146, 22, 38, slant('#B9BFCC', '#E8EBF1')) +
      stroke('M0 -84V210', '#C9CDD6', 15) +
      stroke('M-3 -80V200', '#F4F5F8', 4),
  );

/** Cutlery to the right of a dish. */
export const forkBeside = fork(1110, 470, 6);
export const spoonBeside = spoon(1110, 480, 10);
export const chopsticks = (color: string) => stroke('M1060 110L1130 810M1100 104L1170 804', color, 16);

export const napkin = (x: number, y: number, turn: number, color: string, stripe: string) =>
  at(
    { x, y, turn },
    box(-130, -330, 260, 660, 10, '#00000022', 'transform="translate(8 12)"') +
      box(-130, -330, 260, 660, 10, color) +
      [-90, -74, 74, 90].map((place) => stroke(`M${place} -326V326`, stripe, 6)).join(''),
  );

export const one = (name: Ingredient, x: number, y: number, turn = 0, scale = 1) =>
  at({ x, y, turn, scale }, ingredient[name]);
export const row = (
  name: Ingredient,
  count: number,
  from: [number, number],
  to: [number, number],
  turn: number,
  scale: number,
) =>
  Array.from({ length: count }, (_, place) => {
    const way = place / Math.max(1, count - 1);
    return one(name, from[0] + (to[0] - from[0]) * way, from[1] + (to[1] - from[1]) * way, turn, scale);
  }).join('');

export const dressing = (path: string, color = '#FFF8E2') =>
  stroke(path, '#00000022', 15, 'transform="translate(0 5)"') + stroke(path, color, 13);

export const toast = (body: string) =>
  ellipse(0, 10, 290, 250, ring([0.8, '#3B241066'], [1, '#3B241000'])) +
  shape(
    'M-220 -190C-260 -250 -120 -262 0 -252C120 -262 260 -250 220 -190C250 -120 236 100 226 190C222 232 190 236 0 236S-222 232 -226 190C-236 100 -250 -120 -220 -190z',
    slant('#B9753A', '#8A4B1C'),
  ) +
  shape(
    'M-200 -180C-230 -228 -110 -238 0 -230C110 -238 230 -228 200 -180C226 -110 214 96 206 180C202 212 176 216 0 216S-202 212 -206 180C-214 96 -226 -110 -200 -180z',
    slant('#F2CF96', '#D9A45C'),
  ) +
  scattered(['sesame'], 60, { rx: 190, ry: 190 }) +
  body;

export function stuffedPepper(x: number, y: number, turn: number, light: string, dark: string) {
  const outline =
    'M-150 0C-160 -84 -70 -104 10 -92C84 -106 158 -78 160 0C158 78 84 106 10 92C-70 104 -160 84 -150 0z';
  return at(
    { x, y, turn, scale: 1.4 },
    ellipse(6, 14, 172, 108, ring([0.8, '#3B241066'], [1, '#3B241000'])) +
      stroke('M-150 0C-176 -4 -186 -20 -190 -34', '#5E8F35', 22) +
      shape(outline, slant(light, dark)) +
      ellipse(6, 0, 128, 72, '#8E4A1E') +
      scattered(['rice', 'mince', 'rice', 'tomatoCube', 'rice', 'kernel'], 120, {
        x: 6,
        rx: 112,
        ry: 60,
        size: 1.35,
      }) +
      shape(
        'M-84 -14C-70 -50 -20 -40 0 -52C40 -58 92 -36 96 -4C86 22 50 12 30 34C0 46 -30 30 -52 34C-80 28 -92 8 -84 -14z',
        ball('#FFF0B0', '#FFCF5C', '#EDA52B'),
        'opacity="0.88"',
      ) +
      scattered(['coriander'], 6, { x: 6, rx: 80, ry: 36, size: 1.2 }),
  );
}

export const riceCake = (x: number, y: number, spread: [string, string], topping: string) =>
  at(
    { x, y },
    softShadow(0, 0, 165, 165) +
      disc(0, 0, 165, slant('#FFF9EA', '#E3D2AC')) +
      scattered(['rice', 'couscous', 'rice'], 150, { rx: 152, size: 1.35 }) +
      shape(
        'M-112 -20C-120 -92 -30 -118 30 -104C108 -100 128 -20 108 34C92 100 10 122 -44 100C-100 84 -118 34 -112 -20z',
        ball(...spread),
      ) +
      stroke('M-70 -20q30 -50 80 -40t70 50M-60 40q40 40 100 14', '#FFFFFF', 10, 'opacity="0.25"') +
      topping,
  );

/** Half a sandwich. Its cut side faces the viewer. */
export function sandwichHalf(x: number, y: number, turn: number, spread = '#FFD75E') {
  const slice = (top: number) =>
    box(-250, top, 500, 62, 26, slant('#A9683A', '#7A431F')) +
    box(-236, top + 8, 472, 44, 18, slant('#D9A66B', '#B97F45')) +
    scattered(['sesame', 'chia'], 50, { y: top + 30, rx: 220, ry: 16, size: 1.1 });
  const wave = (top: number, color: string, depth: number) =>
    shape(
      `M-262 ${top}H262q10 ${depth} -34 ${depth}t-60 -4t-62 6t-64 -6t-64 8t-64 -6t-62 6t-62 -4t-52 0q-34 0 -32 -${depth}z`,
      color,
    );
  return at(
    { x, y, turn },
    ellipse(6, 170, 300, 46, ring([0.5, '#2A180A80'], [1, '#2A180A00'])) +
      slice(92) +
      wave(68, spread, 36) +
      [0, 1, 2].map((layer) => wave(18 + layer * 17, layer % 2 ? '#F3C9B0' : '#E8AE92', 30)).join('') +
      [-170, -20, 130]
        .map(
          (place) =>
            box(place - 70, -14, 150, 34, 12, slant('#F4553F', '#C22418')) +
            ellipse(place, 2, 40, 8, '#FF9A84', 'opacity="0.7"'),
        )
        .join('') +
      wave(-46, slant('#A9D65C', '#5E9A2E'), 44) +
      slice(-110),
  );
}
