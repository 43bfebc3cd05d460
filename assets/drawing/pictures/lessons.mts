/**
 * Pictures for cards of lessons and challenges, which have white titles. A card darkens its picture by 40 %, so no part
 * of it may be lighter than a middle grey.
 */
import { centred, glazes, inBowl } from '../parts/cooked.mts';
import { floret, scattered, sector, type Ingredient } from '../parts/ingredients.mts';
import {
  at,
  ball,
  box,
  disc,
  ellipse,
  emoji,
  ring,
  shape,
  slant,
  stroke,
  type Picture,
} from '../parts/kit.mts';
import { barcode, phone, viewfinder } from '../parts/props.mts';
import { bowl, height, plate, smooth, softShadow, table, width } from '../parts/table-top.mts';
import { recipeDishes } from './recipes/recipe-pictures.mts';

const grounds = {
  slate: ['#6F8496', '#4A5B6B'],
  forest: ['#5F9478', '#3C6A54'],
  plum: ['#94729E', '#664A72'],
  walnut: ['#A97B58', '#74503A'],
  navy: ['#6479AE', '#414F80'],
} satisfies Record<string, [string, string]>;
const darkPlate: [string, string] = ['#7391A8', '#4A6478'];

const scene =
  (shade: number) =>
  (ground: keyof typeof grounds, ...things: string[]): Picture => ({
    width,
    height,
    pixels: 900,
    body:
      table(...grounds[ground]) +
      things.join('') +
      box(0, 0, width, height, 0, '#2A1E2E', `opacity="${shade}"`),
  });
const bright = scene(0.2);
/** For scenes with white china or paper, which would be too light otherwise. */
const dim = scene(0.29);

/** The dish of a recipe, smaller, with its middle there. */
const small = (id: string, x: number, y: number, scale: number) =>
  at({ x, y, scale }, centred(recipeDishes[id]!.things));

const littleBowl = (x: number, y: number, glaze: keyof typeof glazes, content: string, scale = 1) =>
  at({ x, y, scale }, bowl(0, 0, 118, glazes[glaze], content));

const heap = (names: Ingredient[], count: number, size = 1.2) =>
  disc(0, 0, 104, '#00000040') + scattered(names, count, { rx: 88, size });

const teaCup = (x: number, y: number) =>
  at(
    { x, y },
    softShadow(0, 0, 150, 150) +
      disc(0, 0, 150, slant('#E9E4DA', '#BDB6A8')) +
      stroke('M96 -40q90 -20 80 40t-90 40', '#D9D2C4', 22) +
      disc(0, 0, 100, slant('#FFFFFF', '#CFC8BA')) +
      disc(0, 0, 84, ball('#E2A04C', '#B46A22', '#7A3F10')) +
      stroke('M-46 -20q20 -34 56 -30', '#FFE7BE', 9, 'opacity="0.6"'),
  );

const notebook = (drawn: string) =>
  at(
    { x: 570, y: 450, turn: -6 },
    box(-236, -316, 500, 670, 24, '#000000', 'opacity="0.3"') +
      box(-250, -330, 500, 660, 24, slant('#F6EFE0', '#DCD2BC')) +
      box(-250, -330, 70, 660, 24, slant('#D9694E', '#A8402E')) +
      Array.from({ length: 9 }, (_, ringPlace) => disc(-180, -270 + ringPlace * 68, 9, '#5B4A3A')).join('') +
      drawn,
  ) +
  at(
    { x: 880, y: 560, turn: 20 },
    box(-15, -210, 34, 380, 12, '#000000', 'opacity="0.25" transform="translate(8 12)"') +
      box(-17, -210, 34, 340, 8, slant('#FFD94A', '#E0A21C')) +
      box(-17, -230, 34, 44, 10, '#E88A8A') +
      shape('M-17 130H17L0 190z', '#F2D9B0') +
      shape('M-6 168H6L0 190z', '#3A3040'),
  );

const lines = [-200, -140, -80].map((y) => stroke(`M-140 ${y}H200`, '#B9AC94', 8)).join('');
const face = (x: number, color: string, mouth: string) =>
  at(
    { x, y: 60 },
    disc(0, 0, 58, color) +
      disc(-20, -14, 7, '#3A3040') +
      disc(20, -14, 7, '#3A3040') +
      stroke(mouth, '#3A3040', 8),
  );

/** A phone that shows how blood sugar rises and falls after a meal. */
const phoneWithCurve = (more: string) =>
  at(
    { x: 600, y: 450, turn: 6, scale: 1.2 },
    phone(
      box(20, 60, 236, 300, 24, '#DCE8E2') +
        stroke('M40 300H236', '#9FB3A8', 4) +
        stroke('M40 270C80 270 90 170 130 170S180 250 236 250', '#2E8A5A', 14) +
        more,
      '#B9C9C0',
    ),
  );

const pack = (x: number, y: number, turn: number, colors: [string, string], picture: string) =>
  at(
    { x, y, turn },
    box(-130, -200, 280, 430, 18, '#000000', 'opacity="0.3"') +
      box(-140, -215, 280, 430, 18, slant(...colors)) +
      picture +
      box(-100, 30, 200, 140, 10, '#D9D4C8') +
      at({ x: -80, y: 48 }, barcode(160, 104, '#2A2433')),
  );

const compass =
  plate(600, 450, 400, darkPlate) +
  at(
    { x: 600, y: 450 },
    Array.from({ length: 24 }, (_, mark) =>
      at({ turn: mark * 15 }, stroke(`M0 -268V${mark % 6 ? -250 : -232}`, '#C9D3DC', 7)),
    ).join('') +
      at({ y: -342, scale: 2 }, floret) +
      emoji('red-apple', 104, { x: 342 }) +
      emoji('bread', 104, { y: 342 }) +
      emoji('avocado', 104, { x: -342 }) +
      at(
        { turn: 38 },
        shape('M0 -215L40 0H-40z', slant('#F2705A', '#C9332B')) +
          shape('M0 215L40 0H-40z', slant('#D9DEE4', '#9AA5B0')) +
          disc(0, 0, 24, '#2A323B'),
      ),
  );

const lessons = {
  compass: bright('forest', compass),
  'three-meals': dim(
    'slate',
    small('overnight-oats-with-berries', 420, 260, 0.5),
    small('chickpea-salad-with-feta', 830, 400, 0.5),
    small('salmon-with-potatoes-and-green-beans', 480, 680, 0.5),
  ),
  'look-back': dim(
    'walnut',
    notebook(
      lines +
        stroke('M-140 230V20M-140 230H200', '#8A7C66', 7) +
        [-90, -40, 10, 60, 110, 160]
          .map((x, day) =>
            box(
              x - 15,
              230 - [60, 90, 70, 120, 140, 170][day]!,
              30,
              [60, 90, 70, 120, 140, 170][day]!,
              6,
              '#5E9A68',
            ),
          )
          .join(''),
    ),
    teaCup(960, 210),
  ),
  'how-you-feel': dim(
    'plum',
    notebook(
      lines +
        face(-90, '#E2876A', 'M-20 26q20 -18 40 0') +
        face(40, '#E8C05A', 'M-20 20H20') +
        face(170, '#8FC06A', 'M-22 14q22 26 44 0'),
    ),
    teaCup(960, 210),
  ),
  'many-plants': bright(
    'navy',
    littleBowl(230, 180, 'coral', heap(['chickpea'], 50)),
    littleBowl(480, 180, 'blue', heap(['tomato'], 9, 1.5)),
    littleBowl(730, 180, 'green', heap(['blueberry'], 24, 1.3)),
    littleBowl(980, 180, 'wood', heap(['almond', 'walnut'], 20, 1.3)),
    littleBowl(230, 450, 'wood', heap(['spinach'], 12, 1.3)),
    littleBowl(480, 450, 'coral', heap(['broccoli'], 9, 1.6)),
    littleBowl(730, 450, 'blue', heap(['carrot'], 18, 1.5)),
    littleBowl(980, 450, 'coral', heap(['raspberry'], 18, 1.3)),
    littleBowl(230, 720, 'blue', heap(['kernel'], 90, 1.4)),
    littleBowl(480, 720, 'green', heap(['redCabbage'], 50)),
    littleBowl(730, 720, 'wood', heap(['kidneyBean'], 36, 1.2)),
    littleBowl(980, 720, 'green', heap(['pumpkinSeed'], 80, 1.2)),
  ),
  'four-plants': bright(
    'walnut',
    plate(600, 450, 415, darkPlate),
    at({ x: 600, y: 450 }, sector(['broccoli'], 12, 186, 264, 80, 290, 5, 2.1)) +
      at({ x: 600, y: 450 }, sector(['tomato'], 12, 276, 354, 80, 290, 5, 2)) +
      at({ x: 600, y: 450 }, sector(['chickpea'], 44, 6, 84, 60, 300, 5, 1.9)) +
      at({ x: 600, y: 450 }, sector(['sweetPotato'], 20, 96, 174, 70, 290, 5, 2)),
  ),
  rainbow: bright(
    'slate',
    inBowl(
      'navy',
      disc(0, 0, 356, '#3F5A2A'),
      sector(['tomato'], 12, 180, 236, 80, 310, 5, 1.9),
      sector(['carrot'], 22, 240, 296, 80, 310, 5, 1.9),
      sector(['kernel'], 130, 300, 356, 60, 320, 5, 2),
      sector(['edamame'], 50, 0, 56, 70, 320, 5, 1.9),
      sector(['blueberry'], 20, 60, 116, 80, 310, 5, 1.9),
      sector(['redCabbage'], 70, 120, 176, 60, 310, 5, 1.8),
      scattered(['coriander'], 7, { rx: 60, size: 1.8 }),
    ),
  ),
  swaps: dim(
    'forest',
    littleBowl(380, 450, 'coral', disc(0, 0, 104, '#8A4A20') + scattered(['crisp'], 16, { rx: 80 }), 2.1),
    littleBowl(
      850,
      450,
      'blue',
      disc(0, 0, 104, '#5E3A20') + scattered(['almond', 'walnut', 'cashew'], 26, { rx: 84 }),
      2.1,
    ),
    stroke('M420 130Q620 20 800 120M800 120l-16 -54M800 120l-56 6', '#F2C14E', 22),
    stroke('M810 780Q610 880 430 780M430 780l16 54M430 780l56 -6', '#F2C14E', 22),
  ),
  'two-packs': bright(
    'navy',
    pack(440, 450, -8, ['#E8C27A', '#C08A3A'], emoji('sheaf-of-rice', 150, { y: -110 })),
    pack(790, 460, 7, ['#7FB3A2', '#3F7A6A'], emoji('tomato', 150, { y: -110 })),
    at({ x: 785, y: 560, turn: 7 }, viewfinder(260, 200, '#F2C14E', 12)),
  ),
  ferments: dim(
    'plum',
    littleBowl(
      420,
      280,
      'blue',
      disc(0, 0, 104, '#B9431C') + scattered(['kimchi', 'kimchi', 'springOnion'], 26, { rx: 84 }),
      1.75,
    ),
    littleBowl(
      810,
      360,
      'wood',
      disc(0, 0, 104, '#C9B06A') + scattered(['whiteCabbage'], 80, { rx: 84, size: 1.2 }),
      1.75,
    ),
    littleBowl(
      540,
      670,
      'green',
      at({ scale: 0.3 }, smooth(350, '#EDE8DC', '#DCD5C4', '#BDB49E')) +
        scattered(['blueberry', 'raspberry'], 5, { rx: 40 }),
      1.75,
    ),
  ),
  'fermented-meal': dim('slate', small('kimchi-fried-rice-with-egg', 600, 450, 1)),
  fibre: dim('walnut', small('three-bean-chilli', 600, 450, 1)),
  'gentle-wave': dim(
    'forest',
    phoneWithCurve(ellipse(138, 470, 74, 40, '#8FA89A') + emoji('green-salad', 110, { x: 138, y: 450 })),
  ),
  'own-results': dim(
    'navy',
    phoneWithCurve(disc(138, 468, 62, '#2E8A5A') + shape('M118 432L172 468L118 504z', '#F4F6F4')),
  ),
  'your-scores': dim('walnut', small('chicken-burrito-bowl', 600, 450, 1)),
  'evening-soup': dim(
    'navy',
    small('roast-carrot-and-ginger-soup', 600, 480, 0.9),
    at(
      { x: 1010, y: 170 },
      disc(0, 0, 150, ring([0, '#FFD98A90'], [1, '#FFD98A00'])) +
        disc(0, 0, 50, '#EADFC8') +
        disc(0, 0, 20, '#FFC24A') +
        disc(0, 0, 10, '#FFF3C4'),
    ),
  ),
};

export const lessonPictures: Record<string, Picture> = Object.fromEntries(
  Object.entries(lessons).map(([name, picture]) => [`${name}.webp`, picture]),
);
