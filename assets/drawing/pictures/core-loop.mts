/** Pictures of logging a meal, of its rewards and of the levels. */
import {
  at,
  box,
  decorative,
  disc,
  down,
  ellipse,
  emoji,
  shape,
  slant,
  stroke,
  within,
  type Hue,
  type Picture,
} from '../parts/kit.mts';
import { foods } from './foods.mts';
import { lumo } from '../parts/lumo.mts';
import {
  barcode,
  bean,
  bolt,
  confetti,
  groundShadow,
  ink,
  patch,
  sparkle,
  standing,
  star,
  sun,
  text,
} from '../parts/props.mts';
import { blue, bottle, bowl, wood } from '../parts/vessels.mts';

const magnifier =
  stroke('M26 26L66 66', '#8A5A2E', 17) +
  disc(0, 0, 40, '#DDF1FA', 'opacity="0.75"') +
  disc(0, 0, 40, 'none', `stroke="${ink}" stroke-width="11"`) +
  stroke('M-20 -12q8 -14 22 -14', '#FFFFFF', 7);

/** Example foods for a benefit, each with its name and, if given, an amount. */
function examples(list: [food: string, name: string, amount?: string][]): Picture {
  const [columns, cell, rowHeight] = [3, 240, 234];
  const tiles = list.map(([food, name, amount], place) => {
    const [x, y] = [(place % columns) * cell, Math.floor(place / columns) * rowHeight];
    const picture = foods[food]!;
    return at(
      { x: x + 10, y: y + 6 },
      within(
        '<rect width="220" height="152" rx="28"/>',
        `tile${place}`,
        at({ x: 0, y: -34, scale: 220 / picture.width }, picture.body),
      ) +
        text(110, 186, name, { size: 25, anchor: 'middle' }) +
        (amount
          ? box(150, 10, 62, 36, 18, '#FFFFFF') +
            text(181, 36, amount, { size: 22, anchor: 'middle', font: 'SemiBold' })
          : ''),
    );
  });
  return {
    width: columns * cell,
    height: Math.round((columns * cell) / 0.77),
    pixels: 860,
    body: tiles.join(''),
  };
}

const unlocked = (hue: Hue, behind: string, before: string): Picture => ({
  width: 640,
  height: 640,
  pixels: 800,
  body:
    patch(320, 330, 600, 580, hue) +
    sparkle(92, 140, 22) +
    sparkle(560, 110, 30) +
    sparkle(590, 250, 16, '#FFFFFF') +
    sparkle(60, 300, 14, '#FFFFFF') +
    at(
      { x: 26, y: -6, scale: 0.92 },
      behind +
        groundShadow(320, 574, 230) +
        at(
          { x: 320, y: 570, scale: 1.18 },
          lumo({ eyes: 'happy', mouth: 'laugh', leftArm: 118, rightArm: 118 }),
        ) +
        before,
    ),
});

const rays = Array.from({ length: 18 }, (_, place) => {
  const [from, to] = [place * 20, place * 20 + 10].map((degrees) => (degrees * Math.PI) / 180);
  return `M195 380L${Math.round(195 + Math.cos(from!) * 900)} ${Math.round(380 + Math.sin(from!) * 900)}L${Math.round(195 + Math.cos(to!) * 900)} ${Math.round(380 + Math.sin(to!) * 900)}z`;
}).join('');

export const coreLoopPictures: Record<string, Picture> = {
  'photo-roll.png': {
    width: 60,
    height: 60,
    pixels: 90,
    body:
      box(12, 3, 44, 44, 10, '#FFFFFF', 'opacity="0.55"') +
      box(4, 12, 46, 45, 10, '#FFFFFF') +
      box(8, 16, 38, 37, 7, down('#BFE3F7', '#E9F6FC')) +
      disc(35, 26, 5, '#FFD100') +
      shape('M8 46L20 32L29 41L35 35L46 46V46a7 7 0 0 1 -7 7H15a7 7 0 0 1 -7 -7z', '#58996D'),
  },
  'empty-search-character.png': {
    width: 546,
    height: 411,
    pixels: 546,
    body:
      patch(273, 215, 500, 380, 'cream') +
      at(
        { x: 262, y: 392, scale: 1.02 },
        lumo({
          gaze: [0.9, 0.4],
          mouth: 'flat',
          leftArm: 165,
          rightArm: 62,
          rightHand: at({ x: 14, y: -34 }, magnifier),
        }),
      ) +
      text(70, 150, '?', { size: 84, font: 'SemiBold', fill: decorative.brown[500] }) +
      text(116, 96, '?', { size: 54, font: 'SemiBold', fill: decorative.brown[400] }),
  },
  'barcode-scan-error.png': {
    width: 444,
    height: 300,
    pixels: 444,
    body:
      patch(222, 152, 420, 280, 'pink') +
      groundShadow(222, 266, 130) +
      at(
        { x: 222, y: 150, turn: -5 },
        box(-104, -104, 208, 214, 22, slant('#8CC6B4', '#3F8C7C')) +
          box(-104, -104, 208, 46, 22, '#FFFFFF', 'opacity="0.25"') +
          box(-80, -40, 160, 112, 12, '#FFFFFF') +
          at({ x: -62, y: -24 }, barcode(124, 62)) +
          text(0, 62, '5 0 1 2 3 4 5', { size: 17, anchor: 'middle' }),
      ) +
      disc(330, 76, 44, '#FFFFFF') +
      disc(330, 76, 37, slant('#FF8A6B', '#D93A2B')) +
      stroke('M330 58v20M330 94v.1', '#FFFFFF', 10),
  },
  'home-screen-level-unlocked.png': {
    width: 390,
    height: 844,
    pixels: 780,
    body: box(0, 0, 390, 844, 0, '#FFE9A3') + shape(rays, '#FFF0BE') + disc(195, 380, 170, '#FFF5D2'),
  },
  'level-up-screen-character.png': {
    width: 600,
    height: 680,
    pixels: 900,
    body:
      confetti(600, 330, 46) +
      at(
        { x: 300, y: 600, scale: 1.42 },
        lumo({ eyes: 'happy', mouth: 'laugh', leftArm: 122, rightArm: 122, jump: 26 }),
      ),
  },
  'readiness-outlook-card-character.png': {
    width: 246,
    height: 468,
    pixels: 246,
    body:
      sun(128, 104, 46) +
      sparkle(40, 60, 14) +
      sparkle(214, 176, 12) +
      at({ x: 123, y: 452, scale: 0.66 }, lumo({ gaze: [0, -1], leftArm: 112, rightArm: 112 })),
  },
  'unlocked-reward-plants-character.png': unlocked(
    'lime',
    emoji('potted-plant', 190, { x: 96, y: 430 }) + emoji('sunflower', 170, { x: 556, y: 400 }),
    emoji('broccoli', 130, { x: 110, y: 560, turn: -8 }) +
      emoji('carrot', 130, { x: 530, y: 566 }) +
      emoji('tomato', 96, { x: 440, y: 600 }),
  ),
  'unlocked-reward-fat-character.png': unlocked(
    'cream',
    standing(bottle(['#D6D65A', '#8A9A1E'], '#2E5A34'), 84, 560, 0.66),
    emoji('avocado', 150, { x: 548, y: 540, turn: 8 }) +
      emoji('peanuts', 100, { x: 440, y: 600 }) +
      emoji('olive', 84, { x: 150, y: 602 }),
  ),
  'unlocked-reward-fibre-character.png': unlocked(
    'orange',
    emoji('sheaf-of-rice', 200, { x: 92, y: 430, turn: -10 }),
    standing(bowl(['chickpea'], { glaze: blue, count: 90, size: 1.7, base: '#C58F46' }), 530, 618, 0.46) +
      emoji('pear', 110, { x: 112, y: 578 }),
  ),
  'unlocked-reward-protein-character.png': unlocked(
    'teal',
    '',
    standing(bowl(['edamame'], { glaze: wood, count: 80, size: 1.9, base: '#6E9A34' }), 104, 620, 0.46) +
      emoji('egg', 100, { x: 560, y: 570 }) +
      emoji('fish', 130, { x: 452, y: 606 }),
  ),
  'plant-foods.png': examples([
    ['blueberries', 'Blueberries'],
    ['lentils', 'Lentils'],
    ['spinach', 'Spinach'],
    ['walnuts', 'Walnuts'],
    ['red-cabbage', 'Red cabbage'],
    ['oats', 'Oats'],
    ['chickpeas', 'Chickpeas'],
    ['herbs', 'Herbs'],
    ['kiwi', 'Kiwi'],
    ['pumpkin-seeds', 'Pumpkin seeds'],
    ['mushrooms', 'Mushrooms'],
    ['pepper', 'Pepper'],
  ]),
  'high-fibre-foods.png': examples([
    ['chia-seeds', 'Chia seeds', '34g'],
    ['almonds', 'Almonds', '13g'],
    ['oats', 'Oats', '10g'],
    ['black-beans', 'Black beans', '9g'],
    ['lentils', 'Lentils', '8g'],
    ['chickpeas', 'Chickpeas', '8g'],
    ['avocado', 'Avocado', '7g'],
    ['raspberries', 'Raspberries', '7g'],
    ['peas', 'Peas', '6g'],
    ['kale', 'Kale', '4g'],
    ['pear', 'Pear', '3g'],
    ['broccoli', 'Broccoli', '3g'],
  ]),
  'high-quality-fat-foods.png': examples([
    ['avocado', 'Avocado'],
    ['olive-oil', 'Olive oil'],
    ['walnuts', 'Walnuts'],
    ['salmon', 'Salmon'],
    ['almonds', 'Almonds'],
    ['olives', 'Olives'],
    ['chia-seeds', 'Chia seeds'],
    ['peanut-butter', 'Peanut butter'],
    ['pumpkin-seeds', 'Pumpkin seeds'],
    ['hazelnuts', 'Hazelnuts'],
    ['tofu', 'Tofu'],
    ['sunflower-seeds', 'Sunflower seeds'],
  ]),
  'healthy-protein-foods.png': examples([
    ['chicken-breast', 'Chicken', '31g'],
    ['tuna', 'Tuna', '25g'],
    ['salmon', 'Salmon', '22g'],
    ['almonds', 'Almonds', '21g'],
    ['crab', 'Crab', '19g'],
    ['walnuts', 'Walnuts', '15g'],
    ['tofu', 'Tofu', '13g'],
    ['boiled-eggs', 'Eggs', '13g'],
    ['edamame', 'Edamame', '12g'],
    ['lentils', 'Lentils', '9g'],
    ['chickpeas', 'Chickpeas', '9g'],
    ['kidney-beans', 'Kidney beans', '9g'],
  ]),

  'flash.svg': { width: 100, height: 112, body: at({ x: 50, y: 56 }, bolt) },
  'beans.svg': {
    width: 112,
    height: 112,
    body: at({ x: 40, y: 66, scale: 0.72 }, bean(1, -18)) + at({ x: 74, y: 50, scale: 0.72 }, bean(1, 32)),
  },
  'avocados.svg': {
    width: 100,
    height: 112,
    body:
      shape(
        'M50 4C66 4 70 22 74 38C80 54 92 60 92 76C92 98 72 108 50 108S8 98 8 76C8 60 20 54 26 38C30 22 34 4 50 4z',
        slant('#6FA83C', '#2E5A2E'),
      ) +
      shape(
        'M50 13C60 13 63 27 67 41C72 56 83 62 83 76C83 92 68 100 50 100S17 92 17 76C17 62 28 56 33 41C37 27 40 13 50 13z',
        down('#F4F7B8', '#CFE37A'),
      ) +
      disc(50, 72, 19, slant('#B5763F', '#6A3A16')) +
      ellipse(44, 65, 6, 4, '#FFFFFF', 'opacity="0.4"'),
  },
  'meals-counter.webp': { width: 96, height: 96, body: emoji('pot-of-food', 96, { x: 48, y: 48 }) },
  'plants-counter.webp': { width: 96, height: 96, body: emoji('leafy-green', 96, { x: 48, y: 48 }) },
  'reward-star.svg': { width: 124, height: 124, body: at({ x: 62, y: 64 }, star()) },
  'reward-bean.svg': { width: 108, height: 96, body: at({ x: 52, y: 48 }, bean()) },
};
