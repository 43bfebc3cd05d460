/** The pictures of everyday foods: `assets/images/food/NAME.webp` for every name of the table. */
import {
  at,
  ball,
  box,
  decorative,
  disc,
  down,
  ellipse,
  emoji,
  randomFrom,
  ring,
  shape,
  slant,
  stroke,
  within,
  type Picture,
} from '../parts/kit.mts';
import { centred, flatbread, tangle } from '../parts/cooked.mts';
import { floret, ingredient, scattered, type Ingredient } from '../parts/ingredients.mts';
import { butternutSquash, celery, figs, pumpkin, radishes } from '../parts/fruit-and-vegetables.mts';
import { muffin } from '../parts/test-programme.mts';
import {
  blue,
  bottle,
  bowl,
  coral,
  creamy,
  glass,
  green,
  jar,
  plate,
  redWine,
  tin,
  wineGlass,
  wood,
} from '../parts/vessels.mts';
import { foodDishes } from './food-dishes.mts';

const backgrounds = {
  cream: [decorative.cream[100], decorative.cream[300]],
  lime: [decorative.lime[100], decorative.lime[300]],
  teal: [decorative.teal[100], decorative.teal[300]],
  orange: [decorative.orange[100], decorative.orange[200]],
  pink: [decorative.pink[100], decorative.pink[300]],
  purple: [decorative.purple[100], decorative.purple[300]],
} as const;
type Background = keyof typeof backgrounds;

const side = 512;
const groundShadow = ellipse(256, 412, 140, 22, ring([0.3, '#5B3A1E40'], [1, '#5B3A1E00']));

/** The food without its background, for pictures that place it elsewhere. */
interface FoodDrawing extends Picture {
  background: string;
  food: string;
}

export function picture(name: Background, drawing: string): FoodDrawing {
  const background = down(...backgrounds[name]);
  const food = groundShadow + drawing;
  return { width: side, height: side, background, food, body: box(0, 0, side, side, 0, background) + food };
}

const e = (name: string) => emoji(name, 330, { x: 256, y: 252 });

/** A food on the white label of a jar or bottle. */
const onLabel = (name: string, size: number, y: number) =>
  disc(256, y, size / 2, '#FFFDF6') + emoji(name, size, { x: 256, y });

const several = (name: Ingredient, places: [x: number, y: number, turn: number][], size: number) =>
  places.map(([x, y, turn]) => at({ x, y, turn, scale: size }, ingredient[name])).join('');

const riceCake = (x: number, y: number) =>
  ellipse(x, y + 16, 118, 48, '#D9C39A') +
  ellipse(x, y, 118, 48, '#FBF3E0') +
  scattered(['rice', 'couscous'], 60, { x, y, rx: 104, ry: 38, size: 1.3 });

const energyBall = (x: number, y: number, seed: number) =>
  at(
    { x, y },
    disc(0, 0, 56, ball('#B98552', '#7A4824', '#4A2610')) +
      within(
        '<circle r="55"/>',
        `ball-${seed}`,
        scattered(['oat', 'coconut', 'chocolate', 'oat', 'chia', 'coconut'], 26, {
          rx: 52,
          size: 0.75,
          seed,
        }),
      ) +
      disc(0, 0, 56, ball([0, '#FFFFFF30'], [0.5, '#FFFFFF00'], [1, '#2A120655'])),
  );

/** A poppadom with blisters from the hot oil. */
const poppadom = (x: number, y: number, seed: number) => {
  const random = randomFrom(seed);
  const blisters = Array.from({ length: 46 }, (_, place) => {
    const distance = 138 * Math.sqrt((place + 0.5) / 46);
    const size = random(8, 19);
    return ellipse(
      Math.cos(place * 2.4) * distance,
      Math.sin(place * 2.4) * distance,
      size,
      size * random(0.7, 1),
      ball('#FFEDB8', '#F3C768', '#DDA143'),
      'opacity="0.6"',
    );
  });
  const specks = Array.from({ length: 34 }, () => disc(random(-96, 96), random(-96, 96), 3, '#5B3A1E'));
  return at(
    { x, y },
    disc(0, 6, 160, '#8A521A', 'opacity="0.3"') +
      disc(0, 0, 158, ball('#FFE3A0', '#EDB650', '#C9812A')) +
      blisters.join('') +
      specks.join(''),
  );
};

const crispPacket =
  shape(
    'M144 92l14 -12 14 12 14 -12 14 12 14 -12 14 12 14 -12 14 12 14 -12 14 12 14 -12 14 12 14 -12 14 12 14 -12 14 12C352 190 352 300 368 396l-14 12 -14 -12 -14 12 -14 -12 -14 12 -14 -12 -14 12 -14 -12 -14 12 -14 -12 -14 12 -14 -12 -14 12 -14 -12 -14 12 -14 -12C160 300 160 190 144 92z',
    slant('#F25545', '#B3160F'),
  ) +
  stroke('M147 116H365M147 372H365', '#FFFFFF', 5, 'opacity="0.4"') +
  ellipse(256, 244, 84, 92, '#FFE07A') +
  several(
    'crisp',
    [
      [256, 196, -12],
      [226, 248, 24],
      [284, 256, -30],
      [252, 296, 8],
    ],
    1.6,
  ) +
  stroke('M178 150C172 210 172 280 178 340', '#FFFFFF', 11, 'opacity="0.4"');

/** A spring onion of a bunch that is held together at (256, 250). */
const springOnion = (turn: number) =>
  at(
    { x: 256, y: 250, turn },
    stroke('M0 -10C-4 -70 -14 -120 -34 -176M0 -10C2 -80 8 -130 22 -186', '#2F7A35', 20) +
      stroke('M0 -10C-4 -70 -14 -120 -34 -176M0 -10C2 -80 8 -130 22 -186', '#5FAE4A', 12) +
      stroke('M0 -20V110', '#8DBB57', 27) +
      stroke('M0 10V120', '#E9F4CC', 22) +
      ellipse(0, 128, 18, 22, ball('#FFFFFF', '#E3E6D0')) +
      stroke('M-7 148l-6 16M0 150v18M7 148l6 16', '#D9CDA6', 4),
  );
const string = stroke('M224 258Q256 272 288 258', '#D9694E', 13);

const leek = (x: number, turn: number) =>
  at(
    { x, y: 250, turn },
    [-26, -9, 9, 26]
      .map((lean) =>
        shape(
          `M${lean * 0.6 - 12} 10C${lean - 20} -60 ${lean * 2.4 - 20} -120 ${lean * 3.2} -186C${lean * 2.4 + 20} -120 ${lean + 20} -60 ${lean * 0.6 + 12} 10z`,
          slant('#5E9E48', '#2F6B35'),
        ),
      )
      .join('') +
      box(-29, -14, 58, 160, 24, down('#8DBB57', '#DCEBB0', '#FFFFFF')) +
      stroke('M-10 0V128M10 0V128', '#A9C77A', 3, 'opacity="0.7"') +
      stroke('M-14 146l-6 18M0 148v20M14 146l6 18', '#D9CDA6', 4),
  );

const wholeBeetroot =
  stroke('M244 160C226 120 200 92 168 74M256 160V60M268 160C286 120 312 92 344 74', '#B5285E', 15) +
  [
    [160, 76, -50],
    [256, 62, 0],
    [352, 76, 50],
  ]
    .map(([x, y, turn]) => at({ x, y, turn, scale: 1.9 }, ingredient.spinach))
    .join('') +
  shape(
    'M256 150C340 146 386 200 372 274C358 340 300 366 268 392Q260 420 256 440Q252 420 244 392C212 366 154 340 140 274C126 200 172 146 256 150z',
    ball('#C9417F', '#8A1A50', '#520C30'),
  ) +
  stroke('M186 232q12 -40 50 -48', '#FFFFFF', 11, 'opacity="0.4"');

const rawMince =
  box(86, 112, 340, 292, 34, slant('#FFFFFF', '#D9D6E2')) +
  box(104, 130, 304, 256, 24, '#C9625A') +
  at({ x: 256, y: 258, scale: 0.9 }, tangle(142, 150, '#F0A096', '#BE5A54'));

export const foods: Record<string, FoodDrawing> = {
  // Fruit
  apple: picture('pink', e('red-apple')),
  'green-apple': picture('lime', e('green-apple')),
  pear: picture('lime', e('pear')),
  banana: picture('cream', e('banana')),
  orange: picture('orange', e('tangerine')),
  grapefruit: picture(
    'pink',
    plate(
      several(
        'grapefruit',
        [
          [196, 284, 0],
          [318, 300, 20],
        ],
        2.9,
      ),
    ),
  ),
  lemon: picture('cream', e('lemon')),
  lime: picture('lime', e('lime')),
  grapes: picture('purple', e('grapes')),
  strawberries: picture('pink', e('strawberry')),
  blueberries: picture('purple', e('blueberries')),
  raspberries: picture('pink', bowl(['raspberry'], { count: 40, size: 1.7, base: '#B5274A' })),
  blackberries: picture('purple', bowl(['blackberry'], { count: 40, size: 1.7, base: '#2E1A42' })),
  cherries: picture('pink', e('cherries')),
  peach: picture('orange', e('peach')),
  mango: picture('orange', e('mango')),
  pineapple: picture('cream', e('pineapple')),
  melon: picture('lime', e('melon')),
  watermelon: picture('lime', e('watermelon')),
  kiwi: picture('lime', e('kiwi-fruit')),
  coconut: picture('teal', e('coconut')),
  figs: picture('lime', figs),
  pomegranate: picture(
    'pink',
    bowl(['pomegranate'], { count: 150, size: 1.9, base: '#A8102F', glaze: blue }),
  ),
  dates: picture('cream', bowl(['date'], { count: 34, size: 1.9, base: '#5B2A12', glaze: blue })),
  raisins: picture('cream', bowl(['raisin'], { count: 80, size: 1.6, base: '#3B1722', glaze: wood })),
  'dried-cranberries': picture('pink', bowl(['cranberry'], { count: 80, size: 1.6, base: '#93102B' })),

  // Vegetables
  avocado: picture('lime', e('avocado')),
  tomato: picture('pink', e('tomato')),
  cucumber: picture('teal', e('cucumber')),
  carrot: picture('orange', e('carrot')),
  broccoli: picture('lime', at({ x: 256, y: 232, scale: 6 }, floret)),
  cauliflower: picture('teal', bowl(['cauliflower'], { count: 20, size: 2, base: '#E6DCC0', glaze: blue })),
  pepper: picture('lime', e('bell-pepper')),
  chilli: picture('pink', e('hot-pepper')),
  aubergine: picture('purple', e('eggplant')),
  sweetcorn: picture('cream', e('ear-of-corn')),
  potato: picture('cream', e('potato')),
  'sweet-potato': picture('purple', e('roasted-sweet-potato')),
  onion: picture('orange', e('onion')),
  garlic: picture('purple', e('garlic')),
  ginger: picture('cream', e('ginger-root')),
  mushrooms: picture('cream', bowl(['mushroom'], { count: 26, size: 1.9, base: '#A9855E', glaze: blue })),
  lettuce: picture('lime', e('leafy-green')),
  spinach: picture('lime', bowl(['spinach'], { count: 26, size: 2, base: '#2C6E2E' })),
  kale: picture('teal', bowl(['kale'], { count: 30, size: 1.05, base: '#23522F', glaze: wood })),
  'red-cabbage': picture('purple', bowl(['redCabbage'], { count: 70, size: 1.7, base: '#6E2A78' })),
  beetroot: picture('pink', wholeBeetroot),
  'green-beans': picture('lime', bowl(['greenBean'], { count: 30, size: 2.1, base: '#2F6B2A' })),
  'brussels-sprouts': picture(
    'teal',
    bowl(['sprout'], { count: 34, size: 1.9, base: '#5E8F35', glaze: coral }),
  ),
  'spring-onions': picture('cream', [-26, -13, 0, 13, 26].map((turn) => springOnion(turn)).join('') + string),
  leeks: picture('orange', leek(196, 12) + leek(306, 24)),
  okra: picture('cream', bowl(['okra'], { count: 40, size: 1.8, base: '#6E9A34', glaze: wood })),
  courgette: picture('teal', bowl(['courgette'], { count: 32, size: 1.8, base: '#C9DB93', glaze: coral })),
  asparagus: picture('cream', bowl(['asparagus'], { count: 26, size: 1.9, base: '#5E8F35', glaze: blue })),
  celery: picture('orange', celery),
  radishes: picture('teal', radishes),
  pumpkin: picture('cream', pumpkin),
  'butternut-squash': picture('lime', butternutSquash),
  peas: picture('lime', e('pea-pod')),
  edamame: picture(
    'lime',
    bowl(['edamame'], { count: 80, size: 1.9, base: '#6E9A34', glaze: ['#5E6478', '#2D3246'] }),
  ),
  olives: picture('lime', e('olive')),
  herbs: picture('lime', e('herb')),
  sauerkraut: picture(
    'cream',
    jar(['#F3EBC4', '#CDBB78'], ['#7FBF6A', '#3F7F35']) +
      within(
        '<rect x="150" y="162" width="212" height="244" rx="40"/>',
        'sauerkraut',
        scattered(['whiteCabbage'], 170, { x: 256, y: 280, rx: 126, ry: 150, size: 1.3 }),
      ) +
      box(172, 236, 168, 104, 16, '#FFFDF6') +
      onLabel('leafy-green', 88, 288),
  ),
  kimchi: picture(
    'orange',
    bowl(['kimchi', 'kimchi', 'kimchi', 'springOnion'], { count: 46, size: 1.8, base: '#C9431C' }),
  ),

  // Pulses, grains, bread
  chickpeas: picture('orange', bowl(['chickpea'], { count: 90, size: 1.7, base: '#C58F46', glaze: blue })),
  lentils: picture('lime', bowl(['lentil'], { count: 190, size: 1.7, base: '#7D6B2E' })),
  'red-lentils': picture('orange', bowl(['redLentil'], { count: 190, size: 1.7, base: '#E8752B' })),
  'kidney-beans': picture('pink', bowl(['kidneyBean'], { count: 60, size: 1.8, base: '#6E1616' })),
  'black-beans': picture(
    'purple',
    bowl(['blackBean'], { count: 60, size: 1.8, base: '#1D141C', glaze: coral }),
  ),
  'white-beans': picture(
    'teal',
    bowl(['whiteBean'], { count: 60, size: 1.8, base: '#DDC79B', glaze: green }),
  ),
  'baked-beans': picture(
    'orange',
    bowl(['bakedBean'], { count: 56, size: 1.8, base: '#D9601C', glaze: blue }),
  ),
  rice: picture('purple', e('cooked-rice')),
  'brown-rice': picture(
    'cream',
    bowl(['brownRice'], { count: 260, size: 1.8, base: '#C49A5C', glaze: green }),
  ),
  quinoa: picture('cream', bowl(['quinoa'], { count: 300, size: 1.7, base: '#D9BE86', glaze: coral })),
  couscous: picture('orange', bowl(['couscous'], { count: 320, size: 1.8, base: '#E8C26A', glaze: blue })),
  oats: picture('cream', bowl(['oat'], { count: 130, size: 1.6, base: '#C9A25E', glaze: blue })),
  porridge: picture(
    'cream',
    creamy(['#FFF6E0', '#E4CB9C'], ['oat', 'blueberry', 'oat'], { glaze: coral, count: 14 }),
  ),
  muesli: picture(
    'cream',
    bowl(['oat', 'raisin', 'almond', 'oat', 'oat', 'cornflake'], { count: 90, size: 1.5, base: '#C9A25E' }),
  ),
  granola: picture(
    'orange',
    bowl(['granola', 'almond', 'granola', 'cranberry'], { count: 56, size: 1.6, base: '#A4672A' }),
  ),
  cornflakes: picture('cream', bowl(['cornflake'], { count: 70, size: 1.8, base: '#E79A2B', glaze: blue })),
  pasta: picture('cream', bowl(['penne'], { count: 46, size: 1.8, base: '#D9A23C', glaze: coral })),
  spaghetti: picture('pink', e('spaghetti')),
  noodles: picture(
    'pink',
    bowl(['noodle'], { count: 44, size: 1.8, base: '#E5AE45', glaze: ['#5E6478', '#2D3246'] }),
  ),
  flour: picture(
    'orange',
    creamy(['#FFFFFF', '#E6DCC8'], [], { glaze: blue }) +
      at({ x: 322, y: 160, turn: 38 }, box(-11, -130, 22, 180, 11, slant(...wood))) +
      shape(
        'M108 230C142 196 168 104 250 92C336 92 366 190 404 230A150 58 0 0 1 108 230z',
        ball('#FFFFFF', '#F8F2E6', '#DCCDB0'),
      ) +
      stroke('M186 190q26 -54 62 -64M300 236q40 -8 62 -26', '#FFFFFF', 9, 'opacity="0.8"'),
  ),
  bread: picture('cream', e('bread')),
  baguette: picture('cream', e('baguette-bread')),
  croissant: picture('orange', e('croissant')),
  bagel: picture('teal', e('bagel')),
  flatbread: picture('cream', at({ x: 256, y: 236 }, flatbread(165))),
  pretzel: picture('orange', e('pretzel')),
  'rice-cakes': picture('teal', plate(riceCake(256, 320) + riceCake(252, 276) + riceCake(262, 230))),

  // Meat, fish, eggs
  chicken: picture('orange', e('poultry-leg')),
  'chicken-breast': picture(
    'cream',
    plate(
      several(
        'chicken',
        [
          [200, 272, -12],
          [312, 290, -6],
          [236, 324, -10],
        ],
        2.5,
      ) + several('coriander', [[350, 330, 20]], 1.6),
    ),
  ),
  turkey: picture(
    'cream',
    plate(
      several(
        'turkey',
        [
          [180, 284, -14],
          [266, 276, 6],
          [344, 296, 18],
          [220, 326, 4],
          [306, 334, -8],
        ],
        1.5,
      ) + several('coriander', [[376, 336, 20]], 1.4),
    ),
  ),
  beef: picture('pink', e('cut-of-meat')),
  mince: picture('pink', rawMince),
  bacon: picture('pink', e('bacon')),
  fish: picture(
    'teal',
    plate(
      several(
        'whiteFish',
        [
          [196, 288, -10],
          [322, 306, 6],
        ],
        3,
      ) +
        several('basil', [[252, 340, 20]], 1.2) +
        several('lemon', [[376, 262, 0]], 1.1),
    ),
  ),
  salmon: picture(
    'teal',
    plate(
      several(
        'salmon',
        [
          [190, 290, -8],
          [290, 282, 4],
          [240, 326, -4],
          [334, 322, 8],
        ],
        2.1,
      ) + several('lemon', [[372, 276, 0]], 1.1),
    ),
  ),
  tuna: picture('teal', tin(scattered(['tunaFlake'], 26, { x: 256, y: 214, rx: 108, ry: 38, size: 1.7 }))),
  prawns: picture('orange', e('shrimp')),
  crab: picture('pink', e('crab')),
  lobster: picture('pink', e('lobster')),
  squid: picture('purple', e('squid')),
  oysters: picture('teal', e('oyster')),
  egg: picture('orange', e('egg')),
  'fried-egg': picture('purple', e('cooking')),
  'boiled-eggs': picture(
    'orange',
    plate(
      several(
        'egg',
        [
          [190, 298, -10],
          [300, 290, 12],
          [250, 334, 0],
        ],
        2,
      ),
    ),
  ),
  tofu: picture(
    'lime',
    bowl(['tofu'], { count: 26, size: 2.1, base: '#E3CDA4', glaze: ['#5E6478', '#2D3246'] }),
  ),
  falafel: picture(
    'lime',
    bowl(['falafel', 'falafel', 'falafel', 'coriander'], {
      count: 24,
      size: 1.9,
      base: '#5A3210',
      glaze: blue,
    }),
  ),

  // Dairy
  milk: picture('teal', e('glass-of-milk')),
  cheese: picture('cream', e('cheese-wedge')),
  butter: picture('teal', e('butter')),
  yoghurt: picture(
    'purple',
    creamy(['#FFFFFF', '#F1ECE2'], ['strawberry', 'blueberry'], { glaze: blue, count: 7 }),
  ),
  kefir: picture('teal', glass(['#FFFFFF', '#F3EEE2'])),
  feta: picture(
    'teal',
    bowl(['feta', 'feta', 'feta', 'basil'], { count: 50, size: 1.8, base: '#E9E4D8', glaze: blue }),
  ),
  mozzarella: picture(
    'pink',
    plate(
      several(
        'mozzarella',
        [
          [190, 290, 0],
          [286, 280, 0],
          [240, 326, 0],
        ],
        2,
      ) +
        several('tomato', [[346, 316, 0]], 1.6) +
        several(
          'basil',
          [
            [236, 264, 40],
            [318, 270, -30],
          ],
          1.9,
        ),
    ),
  ),
  halloumi: picture(
    'cream',
    plate(
      several(
        'halloumi',
        [
          [186, 280, -8],
          [322, 292, 6],
          [248, 322, -3],
        ],
        1.5,
      ) + several('coriander', [[352, 338, 20]], 1.7),
    ),
  ),
  'ice-cream': picture('pink', e('ice-cream')),

  // Nuts and seeds
  almonds: picture('cream', bowl(['almond'], { count: 54, size: 1.8, base: '#8C4E1E', glaze: blue })),
  walnuts: picture('orange', bowl(['walnut'], { count: 36, size: 1.8, base: '#7E4C20', glaze: green })),
  cashews: picture('teal', bowl(['cashew'], { count: 50, size: 1.8, base: '#DDB477', glaze: coral })),
  hazelnuts: picture('cream', bowl(['hazelnut'], { count: 60, size: 1.8, base: '#7E4318' })),
  peanuts: picture('cream', e('peanuts')),
  chestnuts: picture('orange', e('chestnut')),
  'mixed-nuts': picture(
    'lime',
    bowl(['almond', 'cashew', 'hazelnut', 'walnut'], { count: 46, size: 1.7, base: '#9A6431' }),
  ),
  'pumpkin-seeds': picture(
    'lime',
    bowl(['pumpkinSeed'], { count: 150, size: 1.9, base: '#5C7A32', glaze: wood }),
  ),
  'sunflower-seeds': picture(
    'cream',
    bowl(['sunflowerSeed'], { count: 170, size: 1.9, base: '#A9987A', glaze: coral }),
  ),
  'chia-seeds': picture(
    'purple',
    bowl(['greyChia', 'blackChia', 'greyChia', 'whiteChia', 'greyChia'], {
      count: 400,
      size: 1.2,
      base: '#6B6472',
      glaze: wood,
    }),
  ),
  linseeds: picture('teal', bowl(['linseed'], { count: 170, size: 1.8, base: '#8C4E1E' })),
  'trail-mix': picture(
    'orange',
    bowl(['almond', 'raisin', 'chocolate', 'cashew', 'cranberry'], {
      count: 60,
      size: 1.6,
      base: '#7E4C20',
      glaze: green,
    }),
  ),

  // From the cupboard
  honey: picture('orange', e('honey-pot')),
  jam: picture('pink', jar(['#E23B56', '#8E0F2C'], ['#F7F2E8', '#D9C9A8']) + onLabel('strawberry', 88, 288)),
  'peanut-butter': picture(
    'cream',
    jar(['#D99C55', '#9C5E22'], ['#EE5B4A', '#B3271E']) + onLabel('peanuts', 88, 288),
  ),
  'olive-oil': picture('lime', bottle(['#D6D65A', '#8A9A1E'], '#2E5A34') + onLabel('olive', 66, 323)),
  'soy-sauce': picture('orange', bottle(['#7A3A22', '#2A1009'], '#D93A2B') + onLabel('pea-pod', 66, 323)),
  ketchup: picture('pink', bottle(['#F25545', '#B3160F'], '#FFFFFF') + onLabel('tomato', 66, 323)),
  mayonnaise: picture('cream', jar(['#FFF9E6', '#E9D9AC'], ['#7DA8E0', '#3E69B0']) + onLabel('egg', 88, 288)),
  hummus: picture(
    'cream',
    creamy(['#FCE8BE', '#DDB677'], ['chickpea', 'coriander'], { glaze: blue, count: 8 }),
  ),
  salt: picture('purple', e('salt')),
  chocolate: picture('orange', e('chocolate-bar')),

  // Dishes
  salad: picture('lime', e('green-salad')),
  soup: picture('orange', creamy(['#FFA25C', '#E0521F'], ['basil', 'crouton'], { count: 7 })),
  'vegetable-soup': picture(
    'lime',
    creamy(['#F4D36A', '#D99A2B'], ['carrot', 'pea', 'greenBean', 'tomatoCube'], {
      glaze: green,
      count: 20,
      size: 1.2,
    }),
  ),
  stew: picture('orange', e('pot-of-food')),
  curry: picture('orange', e('curry-rice')),
  'chilli-con-carne': picture(
    'pink',
    bowl(['mince', 'kidneyBean', 'kernel', 'tomatoCube'], {
      count: 90,
      size: 1.6,
      base: '#8E2A17',
      glaze: blue,
    }),
  ),
  'stir-fry': picture(
    'lime',
    bowl(['broccoli', 'redPepper', 'carrot', 'mushroom', 'yellowPepper'], {
      count: 30,
      size: 1.5,
      base: '#7A4A20',
      glaze: ['#5E6478', '#2D3246'],
    }),
  ),
  ramen: picture('pink', e('steaming-bowl')),
  sushi: picture('teal', e('sushi')),
  dumplings: picture('cream', e('dumpling')),
  pizza: picture('orange', e('pizza')),
  burger: picture('cream', e('hamburger')),
  'hot-dog': picture('orange', e('hot-dog')),
  sandwich: picture('lime', e('sandwich')),
  wrap: picture('lime', e('stuffed-flatbread')),
  taco: picture('cream', e('taco')),
  burrito: picture('lime', e('burrito')),
  chips: picture('pink', e('french-fries')),
  pie: picture('orange', e('pie')),
  pancakes: picture('cream', e('pancakes')),
  waffles: picture('cream', e('waffle')),

  'mixed-vegetables': picture(
    'lime',
    bowl(['carrot', 'pea', 'kernel', 'pea', 'greenBean', 'kernel', 'pea'], {
      count: 90,
      size: 1.7,
      base: '#7FA83A',
      glaze: blue,
    }),
  ),
  ...Object.fromEntries(
    Object.entries(foodDishes).map(([name, dish]) => [
      name,
      picture('cream', at({ x: 256, y: 256, scale: 0.56 }, centred(dish))),
    ]),
  ),

  // Sweets and snacks
  biscuit: picture('orange', e('cookie')),
  'protein-bar': picture(
    'teal',
    at(
      { x: 256, y: 250, turn: 32 },
      box(-66, -186, 132, 250, 22, slant('#9A6038', '#4A2410')) +
        box(-66, -186, 132, 34, 17, '#D9A766') +
        scattered(['almond', 'oat', 'chocolate', 'oat'], 14, { y: -169, rx: 50, ry: 7, size: 0.55 }) +
        stroke('M-44 -128l88 26M-44 -96l88 26M-44 -64l88 26', '#FFE7C2', 7, 'opacity="0.8"') +
        shape(
          'M-78 -22l19.5 -18l19.5 18l19.5 -18l19.5 18l19.5 -18l19.5 18l19.5 -18l19.5 18V176l-13 12l-13 -12l-13 12l-13 -12l-13 12l-13 -12l-13 12l-13 -12l-13 12l-13 -12l-13 12l-13 -12z',
          slant('#7DA8E0', '#2F5AA0'),
        ) +
        box(-78, 34, 156, 76, 0, '#FFFDF6') +
        disc(0, 72, 24, slant('#9A6038', '#4A2410')) +
        stroke('M-58 0V160', '#FFFFFF', 10, 'opacity="0.4"'),
    ),
  ),
  'energy-balls': picture(
    'lime',
    plate(
      energyBall(196, 268, 3) + energyBall(316, 268, 5) + energyBall(256, 306, 11) + energyBall(256, 210, 8),
    ),
  ),
  poppadoms: picture('pink', poppadom(286, 236, 5) + poppadom(226, 256, 9)),
  cake: picture('pink', e('shortcake')),
  muffin: picture('pink', at({ x: 256, y: 414, scale: 1.7 }, muffin('breakfast'))),
  cupcake: picture('pink', e('cupcake')),
  doughnut: picture('teal', e('doughnut')),
  sweets: picture('purple', e('candy')),
  popcorn: picture('pink', e('popcorn')),
  crisps: picture('cream', crispPacket),
  custard: picture('cream', e('custard')),

  // Drinks
  water: picture('teal', glass(['#D6EFFA', '#8CC8E8'])),
  coffee: picture('cream', e('hot-beverage')),
  tea: picture('lime', e('teapot')),
  'green-tea': picture('lime', e('teacup-without-handle')),
  'orange-juice': picture('orange', glass(['#FFC23D', '#F7931A'], several('orange', [[338, 112, 0]], 1.3))),
  smoothie: picture('pink', glass(['#FFB0BE', '#E2476F'], several('strawberry', [[336, 112, 20]], 1.7))),
  'soft-drink': picture('pink', e('cup-with-straw')),
  kombucha: picture(
    'orange',
    bottle(['#F0B36A', '#C0692B'], '#2D3246') + onLabel('teacup-without-handle', 66, 323),
  ),
  beer: picture('cream', e('beer-mug')),
  wine: picture('purple', wineGlass(redWine)),
  'white-wine': picture('lime', wineGlass(['#F7EFA8', '#E0C95A'])),
  'rose-wine': picture('pink', wineGlass(['#FFC2B0', '#F58A86'])),
};
