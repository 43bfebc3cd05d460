/** Pictures of the gut test and its retest: the steps of the stories, and the types of stool. */
import { at, ball, box, disc, down, ellipse, shape, slant, stroke, type Picture } from '../parts/kit.mts';
import { cross, postBox, returnBox, sampleBag } from '../parts/sensor-and-blood.mts';
import {
  barcode,
  clipboard,
  clock,
  cookie,
  cookies,
  phone,
  plate,
  scene,
  tick,
  tube as bloodTube,
} from '../parts/test-programme.mts';

const brown = ball('#C08A5B', '#8F5A33', '#6E4223');
const DARK = '#5C3519';

const piece = (x: number, y: number, rx: number, ry: number) =>
  ellipse(x, y, rx, ry, brown) +
  ellipse(x - rx * 0.3, y - ry * 0.4, rx * 0.35, ry * 0.2, '#FFFFFF', 'opacity="0.25"');

const sausage = 'M34 50C30 26 60 24 80 28S130 22 136 44S118 74 92 70S40 78 34 50z';

/** The types of stool, from hard to liquid. */
const stools = {
  1: [
    [46, 58, 15, 13],
    [78, 42, 16, 14],
    [84, 70, 13, 11],
    [114, 56, 15, 13],
    [58, 32, 11, 10],
  ]
    .map(([x, y, rx, ry]) => piece(x!, y!, rx!, ry!))
    .join(''),
  2: [
    [42, 50, 20, 18],
    [66, 42, 21, 19],
    [72, 60, 20, 17],
    [96, 48, 22, 20],
    [120, 54, 19, 17],
  ]
    .map(([x, y, rx, ry]) => piece(x!, y!, rx!, ry!))
    .join(''),
  3:
    shape(sausage, brown) +
    stroke('M56 34l6 12l-5 10M80 32l-4 14l7 8M106 30l5 12l-6 12M122 40l-4 10', DARK, 3),
  4:
    shape('M26 60C24 36 52 40 70 44S112 26 134 36S140 62 112 62S30 84 26 60z', brown) +
    stroke('M48 52q24 0 44 -6', '#FFFFFF', 5, 'opacity="0.25"'),
  5:
    shape('M30 48q4 -18 24 -14t14 22t-24 14t-14 -22z', brown) +
    shape('M76 36q12 -14 28 -4t4 22t-26 4t-6 -22z', brown) +
    shape('M92 72q12 -12 28 -4t0 16t-24 2t-4 -14z', brown),
  6:
    shape(
      'M28 62q-6 -12 8 -14q-2 -14 14 -12q6 -14 22 -6q12 -12 24 0q18 -4 16 12q16 2 12 14q10 10 -6 16q-10 10 -24 2q-14 10 -28 2q-14 6 -22 -4q-14 2 -16 -10z',
      brown,
    ) + stroke('M56 52q8 -6 14 0M88 46q8 -4 12 4M76 66q8 -4 14 2', DARK, 3, 'opacity="0.6"'),
  7:
    ellipse(80, 60, 62, 20, '#A87246') +
    ellipse(74, 56, 44, 11, '#C08A5B') +
    ellipse(134, 32, 7, 6, '#A87246') +
    ellipse(30, 34, 5, 4, '#A87246'),
};

const toilet = (over = '') =>
  box(-92, -330, 184, 130, 18, slant('#FFFFFF', '#DCDFEA')) +
  box(-20, -308, 40, 12, 6, '#B4BCCB') +
  shape(
    'M-112 -168C-108 -86 -62 -56 -50 -44L-60 0H60L50 -44C62 -56 108 -86 112 -168z',
    slant('#FFFFFF', '#D5D9E6'),
  ) +
  ellipse(0, -172, 118, 42, '#FFFFFF', 'stroke="#D5D9E6" stroke-width="4"') +
  ellipse(0, -170, 80, 25, down('#6FAFD6', '#BFE0F4')) +
  over;

/** The sheet that is laid over the toilet seat and catches the sample. */
const sheet =
  shape(
    'M-150 -210Q0 -150 150 -210L136 -142Q0 -84 -136 -142z',
    down('#FFFFFF', '#E3F0EC'),
    'stroke="#7CC6B4" stroke-width="4"',
  ) + stroke('M-104 -168Q0 -124 104 -168', '#7CC6B4', 4, 'stroke-dasharray="10 12"');

const sample = (size = 1) =>
  at({ scale: size }, ellipse(0, -14, 40, 16, brown) + ellipse(-4, -28, 26, 13, brown));

const spoon = (content = '') =>
  box(-4, 0, 8, 92, 4, '#FFFFFF', 'stroke="#B4BCCB" stroke-width="2"') +
  ellipse(0, 102, 13, 17, '#FFFFFF', 'stroke="#B4BCCB" stroke-width="2"') +
  at({ y: 112, scale: 0.26 }, content);
const lid = (below = '') =>
  at({ y: 30 }, below) +
  box(-36, -24, 72, 54, 12, slant('#5BB5A2', '#2F8C7B')) +
  stroke('M-18 -10V18M0 -10V18M18 -10V18', '#FFFFFF', 4, 'opacity="0.4"');
const glassOfTube = (content: string) =>
  shape('M-29 -190H29V-28Q29 0 0 0T-29 -28z', '#FFFFFF', 'opacity="0.95" stroke="#B4BCCB" stroke-width="3"') +
  content +
  box(-29, -150, 58, 40, 3, '#F7F7F7') +
  barcode(-22, -143, 44, 26);
const liquid = shape('M-24 -86H24V-30Q24 -6 0 -6T-24 -30z', down('#D3EBFB', '#8CC7EC'));
const mixed = shape('M-24 -86H24V-30Q24 -6 0 -6T-24 -30z', down('#C9A27A', '#8F5A33'));
const openTube = glassOfTube(liquid);
export const closedTube = glassOfTube(mixed) + at({ y: -212 }, lid());
const newTube = glassOfTube(liquid) + at({ y: -212 }, lid());

const moving = stroke(
  'M-64 -170q-22 50 0 100M64 -170q22 50 0 100M-88 -150q-16 36 0 62M88 -150q16 36 0 62',
  '#5654CD',
  7,
);
const turning = stroke('M-58 -246Q0 -286 58 -246M58 -246l-4 -24M58 -246l-24 0', '#5654CD', 8);
const done = at({ y: -46 }, tick());

const waterDrops = [
  [0, -150, 1.5],
  [-56, -70, 1.1],
  [52, -60, 1],
]
  .map(([x, y, scale]) =>
    at(
      { x, y, scale },
      shape('M0 -40C20 -12 30 2 30 16A30 30 0 0 1 -30 16C-30 2 -20 -12 0 -40z', ball('#D3EBFB', '#6FAFD6')),
    ),
  )
  .join('');

const bag = {
  GB: sampleBag(at({ scale: 0.72 }, closedTube)),
  US:
    sampleBag(at({ scale: 0.72 }, closedTube)) +
    box(-70, -74, 140, 44, 6, '#FFFFFF') +
    stroke('M-50 -52H50', '#EB7159', 8),
};

const collectSample = {
  'scan_tube.png': scene(
    'purple',
    [340, 1.5, newTube],
    [580, 1.25, phone(at({ y: -92, scale: 0.7 }, newTube))],
  ),
  'wrong_tube.png': scene('pink', [400, 1.5, newTube], [560, 1.8, at({ y: -40 }, cross())]),
  'gut_health_test_1.png': scene('teal', [320, 1.5, newTube], [590, 1.35, returnBox()]),
  'gut_health_test_2.png': scene(
    'cream',
    [230, 1.35, newTube],
    [410, 1.1, sampleBag()],
    [650, 0.85, at({ y: 120 }, sheet)],
  ),
  'gut_health_test_3.png': scene('purple', [330, 1.1, toilet()], [640, 1.35, waterDrops]),
  'gut_health_test_4.png': scene('teal', [450, 1.25, toilet(sheet)]),
  'gut_health_test_5.png': scene(
    'purple',
    [390, 1.5, openTube],
    [580, 1.5, at({ y: -216, turn: 18 }, lid(spoon()))],
  ),
  'gut_health_test_6.png': scene(
    'orange',
    [340, 1.5, sample(1.5)],
    [500, 1.5, at({ y: -190, turn: 22 }, lid(spoon(sample())))],
  ),
  'gut_health_test_7.png': scene('teal', [
    450,
    1.5,
    glassOfTube(mixed) + at({ y: -246 }, lid(at({ scale: 0.8 }, spoon()))),
  ]),
  'gut_health_test_8.png': scene('lime', [450, 1.55, at({ turn: 8 }, closedTube) + moving]),
  'gut_health_test_9.png': scene('purple', [400, 1.5, closedTube + turning], [590, 1.4, done]),
  'gut_health_test_10_bag_us.png': scene('cream', [450, 1.5, bag.US]),
  'gut_health_test_10_bag_gb.png': scene('teal', [450, 1.5, bag.GB]),
  'gut_health_test_11.png': scene('orange', [340, 1.5, closedTube], [590, 1.5, clock(8, 20)]),
};

const blueStool = at(
  { scale: 1.8 },
  ellipse(0, -14, 40, 16, ball('#7EA6EC', '#3C68B4')) + ellipse(-4, -28, 26, 13, ball('#7EA6EC', '#3C68B4')),
);
const calendar = (marks: readonly (string | undefined)[]) =>
  box(-150, -270, 300, 270, 22, '#FFFFFF', 'stroke="#E2E2E2" stroke-width="3"') +
  box(-150, -270, 300, 62, 22, '#EB7159') +
  box(-150, -236, 300, 28, 0, '#EB7159') +
  stroke('M-84 -288V-252M84 -288V-252', '#96A0B5', 14) +
  Array.from({ length: 12 }, (_, day) =>
    disc(-102 + (day % 4) * 68, -158 + Math.floor(day / 4) * 54, 21, marks[day] ?? '#EEEEEF'),
  ).join('');
const fourDays = ['#7CC6B4', '#7CC6B4', '#7CC6B4', '#FFD100'];
const meal =
  plate(170) +
  at({ y: -52 }, disc(-54, -18, 40, '#98AB02') + disc(32, -26, 46, '#EB7159') + disc(-6, 6, 30, '#FFC25C'));

const transitTime = {
  'time_gut_transit_time/time_gut_transit_time_1.png': scene('purple', [450, 1.5, cookies('lunch')]),
  'time_gut_transit_time/time_gut_transit_time_2.png': scene(
    'teal',
    [330, 1.1, toilet()],
    [640, 1.2, blueStool],
  ),
  'time_gut_transit_time/time_gut_transit_time_3.png': scene(
    'orange',
    [350, 1.25, calendar(['#A9C8F5', '#A9C8F5'])],
    [660, 1.15, at({ y: -48 }, cross())],
  ),
  'log-gut-transit-time/log-gut-transit-time-1.png': scene(
    'purple',
    [330, 1.4, blueStool],
    [640, 1.4, clock(9, 10)],
  ),
  'log-gut-transit-time/log-gut-transit-time-3.png': scene(
    'lime',
    [300, 1.2, cookie('lunch')],
    [570, 1.2, calendar(['#A9C8F5', '#A9C8F5', '#A9C8F5'])],
  ),
  'return-stool-sample/return-stool-holding.png': scene(
    'cream',
    [320, 1.25, returnBox(at({ scale: 0.34, y: 40 }, closedTube))],
    [640, 1.25, postBox()],
  ),
};

const retest = {
  'are-you-ready.png': scene('teal', [280, 1.05, returnBox()], [620, 1.2, calendar([])]),
  'check-in.png': scene('teal', [330, 1.25, clipboard()], [630, 1.05, meal]),
  'test-day.png': scene('orange', [300, 1.45, closedTube], [450, 1.3, bloodTube()], [650, 1.1, returnBox()]),
  'pick-date.png': scene('purple', [450, 1.4, calendar(fourDays)]),
  'log-your-meals.png': scene(
    'lime',
    [340, 1.15, meal],
    [650, 1.25, phone(at({ y: -120, scale: 0.32 }, meal) + box(-52, -88, 104, 36, 18, '#FFD100'))],
  ),
  'describe-current-diet.png': scene('orange', [450, 1.4, meal]),
  'health-assessment.png': scene('pink', [450, 1.4, clipboard()]),
  'manual-barcode.png': scene('cream', [450, 1.9, returnBox()]),
};

const inFolder = (folder: string, pictures: Record<string, Picture>) =>
  Object.fromEntries(
    Object.entries(pictures).map(([name, picture]) => [`images/tasks/${folder}/${name}`, picture]),
  );

export const gutTestPictures: Record<string, Picture> = {
  ...inFolder(
    'task/reflect-on-biology',
    Object.fromEntries(
      Object.entries(stools).map(([type, body]) => [`type-${type}.svg`, { width: 160, height: 100, body }]),
    ),
  ),
  ...inFolder('task/do-gut-health-test', collectSample),
  ...inFolder('task', transitTime),
  ...inFolder('retest/microbiome', retest),
};
