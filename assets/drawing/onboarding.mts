/**
 * Pictures of the free edition's first steps. `packaged` ones come with the app; `served` ones lie on the asset
 * host, which the local backend plays: their names are paths there.
 */
import { at, box, colorPalette, disc, down, emoji, shape, slant, stroke, type Picture } from './kit.mts';
import { foods } from './food-pictures.mts';
import { lumo, type Pose } from './lumo.mts';
import {
  barcode,
  bean,
  bolt,
  card,
  confetti,
  groundShadow,
  halfRing,
  moon,
  patch,
  phone,
  scorePill,
  sparkle,
  standing,
  sun,
  text,
  tick,
  viewfinder,
} from './props.mts';
import { blue, bowl, coral, creamy, plate } from './vessels.mts';

const { decorative } = colorPalette;
type Hue = keyof typeof decorative;

const thumbnail = (name: string, x: number, y: number, side: number, id: string) =>
  `<clipPath id="${id}"><circle cx="${side / 2}" cy="${side / 2}" r="${side / 2}"/></clipPath>` +
  at({ x, y }, `<g clip-path="url(#${id})">${at({ scale: side / 512 }, foods[name]!.body)}</g>`);

/** A page of the story: a picture over the text, as wide as the screen. Its upper fifth lies under the bar. */
const page = (hue: Hue, body: string): Picture => ({
  width: 750,
  height: 830,
  pixels: 1000,
  body: patch(375, 490, 700, 630, hue) + body,
});

/**
 * The character on a hill at the foot of a page whose text stands above it. Buttons lie on the grass, and one hill
 * runs into the next when the page turns.
 */
const onHill = (pose: Pose, extra = '', hill: Hue = 'lime'): Picture => ({
  width: 600,
  height: 720,
  pixels: 900,
  body:
    shape('M0 508C150 442 450 442 600 508V720H0z', down(decorative[hill][300], decorative[hill][500])) +
    shape('M0 588C170 528 430 640 600 588V720H0z', decorative[hill][500], 'opacity="0.45"') +
    at({ x: 300, y: 492, scale: 1.1 }, lumo(pose)) +
    extra,
});

const square = (pose: Pose, before = '', hue: Hue = 'cream', behind = ''): Picture => ({
  width: 420,
  height: 420,
  body: patch(210, 214, 400, 390, hue) + behind + at({ x: 210, y: 384, scale: 0.94 }, lumo(pose)) + before,
});

const ingredients = (rows: [food: string, name: string, score: number][]) =>
  rows
    .map(([food, name, score], place) =>
      at(
        { x: 18, y: 300 + place * 70 },
        thumbnail(food, 0, 0, 52, `row${place}`) +
          text(66, 33, name, { size: 19 }) +
          scorePill(214, 26, score, 0.82),
      ),
    )
    .join('');

const mealScreen =
  at({ x: 0, y: -40, scale: 276 / 512 }, foods['salad']!.body) +
  box(0, 214, 276, 400, 26, '#FFFFFF') +
  text(18, 258, 'Rainbow salad', { size: 25, font: 'Nantes' }) +
  scorePill(232, 250, 84) +
  ingredients([
    ['avocado', 'Avocado', 82],
    ['chickpeas', 'Chickpeas', 88],
    ['tomato', 'Tomatoes', 80],
    ['feta', 'Feta', 52],
  ]);

const rechargeScreen = (score: number) =>
  text(138, 76, 'Recharge', { size: 24, font: 'Nantes', anchor: 'middle' }) +
  at(
    { x: 138, y: 212 },
    halfRing(96, 22, score) + text(0, -10, String(score), { size: 62, anchor: 'middle', font: 'Light' }),
  ) +
  [
    ['moon', 'Sleep', 78],
    ['plate', 'Mindful meals', 92],
    ['leaf', 'Plants', 64],
  ]
    .map(([kind, label, amount], place) =>
      card(
        16,
        250 + place * 106,
        244,
        92,
        disc(44, 46, 26, decorative[(['purple', 'orange', 'lime'] as const)[place]!][300]) +
          (kind === 'moon'
            ? moon(44, 46, 15)
            : kind === 'plate'
              ? disc(44, 46, 16, '#FFFFFF') + disc(44, 46, 10, '#F0E9DD')
              : emoji('herb', 34, { x: 44, y: 46 })) +
          text(84, 40, String(label), { size: 18 }) +
          box(84, 54, 140, 10, 5, decorative.cream[300]) +
          box(84, 54, (140 * Number(amount)) / 100, 10, 5, '#C0D904'),
        18,
      ),
    )
    .join('');

const snapScreen =
  box(0, 0, 276, 596, 0, slant('#D9A66B', '#9C6A3C')) +
  at(
    { x: -10, y: 150, scale: 0.58 },
    plate('') +
      bowl(['broccoli', 'redPepper', 'carrot', 'yellowPepper', 'chickpea'], {
        count: 34,
        size: 1.5,
        base: '#7A4A20',
        glaze: blue,
      }),
  ) +
  at({ x: 138, y: 268 }, viewfinder(226, 250)) +
  disc(138, 530, 34, 'none', 'stroke="#FFFFFF" stroke-width="6"') +
  disc(138, 530, 25, '#FFFFFF');

const phoneBeside = (hue: Hue, screen: string, pose: Pose, extra = '') =>
  page(
    hue,
    at({ x: 300, y: 486, scale: 0.94 }, phone(screen, '#FBF8F3')) +
      at({ x: 572, y: 776, scale: 0.74 }, lumo(pose)) +
      extra,
  );

/** What a member says, with a face and stars. */
const review = (face: string, hue: Hue, lines: [string, string]): Picture => ({
  width: 1000,
  height: 450,
  pixels: 1000,
  body: card(
    20,
    20,
    960,
    400,
    disc(150, 200, 96, decorative[hue][300]) +
      emoji(face, 160, { x: 150, y: 200 }) +
      [0, 1, 2, 3, 4]
        .map((place) =>
          at(
            { x: 306 + place * 52, y: 108, scale: 0.44 },
            shape(
              'M0 -50L14 -17L49 -15L22 8L31 42L0 23L-31 42L-22 8L-49 -15L-14 -17z',
              '#FFC21F',
              'stroke="#FFC21F" stroke-width="12" stroke-linejoin="round"',
            ),
          ),
        )
        .join('') +
      text(286, 222, lines[0], { size: 50, font: 'Nantes' }) +
      text(286, 290, lines[1], { size: 50, font: 'Nantes' }),
    60,
  ),
});

const beanJar =
  groundShadow(0, 4, 190) +
  shape(
    'M-150 -360H150C184 -340 190 -310 190 -280V-60C190 -20 164 0 124 0H-124C-164 0 -190 -20 -190 -60V-280C-190 -310 -184 -340 -150 -360z',
    '#FFFFFF',
    'opacity="0.6"',
  ) +
  Array.from({ length: 34 }, (_, place) => {
    const [row, column] = [Math.floor(place / 6), place % 6];
    return at({ x: -140 + column * 56 + (row % 2) * 14, y: -34 - row * 42 }, bean(0.72, (place * 47) % 180));
  }).join('') +
  stroke('M-150 -300V-90', '#FFFFFF', 16, 'opacity="0.7"') +
  box(-160, -404, 320, 56, 20, down('#F2C68A', '#C48A45'));

const envelope = (scale: number) =>
  at(
    { scale },
    box(-90, -60, 180, 120, 16, slant('#FFFFFF', '#E6E1F2')) +
      stroke('M-80 -48L0 14L80 -48', '#C3C5D6', 8) +
      disc(0, 20, 24, '#F5647A') +
      shape('M0 32C-12 22 -13 12 -6 10Q-2 9 0 14Q2 9 6 10C13 12 12 22 0 32z', '#FFFFFF'),
  );

const badge = (body: string) => card(-64, -64, 128, 128, at({ x: 64, y: 64 }, body), 40);

const notification = card(
  12,
  12,
  662,
  266,
  box(30, 34, 92, 92, 24, down('#FFF6DA', '#FFE08A')) +
    at({ x: 76, y: 118, scale: 0.25 }, lumo()) +
    text(146, 74, 'Kiv', { size: 32, font: 'SemiBold' }) +
    text(632, 74, 'now', { size: 28, font: 'Light', fill: '#6F7273', anchor: 'end' }) +
    text(146, 116, 'Lunch o’clock?', { size: 32 }) +
    text(34, 184, 'Take a breath, look at your plate,', { size: 33, font: 'Light' }) +
    text(34, 228, 'and snap it before the first bite.', { size: 33, font: 'Light' }),
  44,
);

export const packagedOnboarding: Record<string, Picture> = {
  'appIntro4.png': square(
    { eyes: 'happy', leftArm: 44, rightArm: 44 },
    at(
      { x: 210, y: 334 },
      card(
        -82,
        -34,
        164,
        74,
        disc(40, 37, 24, '#FFF3C4') +
          at({ x: 40, y: 37, scale: 0.34 }, bolt) +
          box(76, 20, 66, 12, 6, decorative.cream[500]) +
          box(76, 42, 44, 12, 6, decorative.cream[400]),
        18,
      ),
    ),
    'purple',
  ),
  'appIntro5.png': onHill({ rightArm: 128, mouth: 'laugh' }, sparkle(84, 262, 22) + sparkle(516, 168, 16)),
  'appIntro6.png': square(
    { eyes: 'happy', leftArm: 48, rightArm: 48 },
    at({ x: 210, y: 330, turn: -5 }, envelope(0.86)),
    'pink',
  ),
  'appIntro7.png': onHill(
    { eyes: 'happy', mouth: 'laugh', leftArm: 124, rightArm: 124, jump: 40 },
    at({ x: 20, y: 60 }, confetti(560, 250, 34)),
  ),
  'jiv-introduce-mindful-eating.png': {
    width: 609,
    height: 459,
    body:
      patch(304, 236, 590, 430, 'lime') +
      at({ x: 304, y: 420, scale: 1.06 }, lumo({ eyes: 'calm', mouth: 'smile', leftArm: 36, rightArm: 36 })) +
      standing(creamy(['#FFA25C', '#E0521F'], ['basil', 'crouton'], { glaze: blue }), 304, 446, 0.5),
  },
  'jiv-upfs-additives.png': {
    width: 330,
    height: 420,
    body:
      at(
        { x: 165, y: 402, scale: 0.8 },
        lumo({ gaze: [0.6, -0.8], mouth: 'oh', leftArm: 14, rightArm: 122 }),
      ) + at({ x: 284, y: 74, scale: 0.72, turn: 12 }, bolt),
  },
  'jiv-standard.png': onHill({}, '', 'cream'),
  'notification-android.png': { width: 686, height: 290, pixels: 1029, body: notification },
  'jiv-streak-commitment.png': {
    width: 600,
    height: 480,
    pixels: 750,
    body:
      patch(300, 250, 570, 440, 'orange') +
      at({ x: 300, y: 450, scale: 1.14 }, lumo({ mouth: 'laugh', leftArm: 112, rightArm: 112 })) +
      emoji('red-apple', 100, { x: 96, y: 120, turn: -10 }) +
      emoji('sandwich', 120, { x: 506, y: 118, turn: 8 }),
  },
  'jiv-full-body-wave.png': {
    width: 270,
    height: 360,
    body: at({ x: 128, y: 342, scale: 0.78 }, lumo({ leftArm: 6, rightArm: 126, mouth: 'laugh' })),
  },
  'recharge-score-onboarding-1.png': {
    width: 686,
    height: 600,
    pixels: 1000,
    body:
      patch(343, 300, 660, 570, 'purple') +
      moon(136, 150, 52) +
      sparkle(250, 96, 14, '#FFFFFF') +
      sparkle(90, 290, 10, '#FFFFFF') +
      sun(566, 156, 46) +
      groundShadow(343, 548, 260) +
      standing(
        bowl(['broccoli', 'carrot', 'chickpea', 'redPepper'], {
          count: 36,
          size: 1.5,
          base: '#7A4A20',
          glaze: coral,
        }),
        166,
        560,
        0.56,
      ) +
      at({ x: 420, y: 540, scale: 1.1 }, lumo({ eyes: 'calm', mouth: 'small' })) +
      text(500, 268, 'z', { size: 60, font: 'SemiBold', fill: '#FFFFFF' }) +
      text(540, 300, 'z', { size: 40, font: 'SemiBold', fill: '#FFFFFF' }),
  },
  'recharge-score-onboarding-2.png': {
    width: 686,
    height: 600,
    pixels: 1000,
    body:
      patch(343, 300, 660, 570, 'lime') +
      at({ x: 343, y: 372 }, halfRing(226, 46, 78)) +
      text(343, 236, '78', { size: 88, font: 'Light', anchor: 'middle' }) +
      at(
        { x: 343, y: 560, scale: 0.92 },
        lumo({ eyes: 'happy', mouth: 'laugh', leftArm: 116, rightArm: 116 }),
      ),
  },
  'recharge-score-onboarding-3.png': {
    width: 686,
    height: 600,
    pixels: 1000,
    body:
      patch(343, 300, 660, 570, 'orange') +
      card(
        64,
        92,
        560,
        196,
        ['M', 'T', 'W', 'T', 'F', 'S', 'S']
          .map(
            (day, place) =>
              text(60 + place * 74, 56, day, { size: 30, anchor: 'middle', fill: '#6F7273' }) +
              (place < 5
                ? tick(60 + place * 74, 116, 30)
                : disc(
                    60 + place * 74,
                    116,
                    28,
                    'none',
                    `stroke="${decorative.cream[500]}" stroke-width="5" stroke-dasharray="9 9"`,
                  )),
          )
          .join(''),
        34,
      ) +
      at({ x: 343, y: 566, scale: 0.9 }, lumo({ gaze: [0, -1], leftArm: 100, rightArm: 100 })) +
      emoji('green-salad', 110, { x: 118, y: 500 }) +
      emoji('bread', 100, { x: 570, y: 510 }),
  },
};

export const servedPictures: Record<string, Picture> = {
  '10000/1642687462-say-hello-to-mindful-eating.png': {
    width: 264,
    height: 264,
    body:
      disc(132, 132, 128, decorative.lime[300]) +
      at({ x: 132, y: 236, scale: 0.56 }, lumo({ eyes: 'calm' })) +
      emoji('graduation-cap', 104, { x: 136, y: 76, turn: -8 }),
  },
  'core-loop/streak-repair-modal.png': {
    width: 600,
    height: 600,
    body:
      patch(300, 310, 570, 540, 'cream') +
      at({ x: 250, y: 540, scale: 1.08 }, lumo({ eyes: 'wink', rightArm: 106 })) +
      at({ x: 452, y: 210, scale: 1.9, turn: 10 }, bolt) +
      at(
        { x: 452, y: 206, turn: -32 },
        box(-58, -17, 116, 34, 12, '#F9DCC0') + box(-18, -17, 36, 34, 2, '#EDBE97'),
      ),
  },

  // The story before the questions
  'freemium-onboarding/nutrition-study.webp': {
    width: 702,
    height: 578,
    pixels: 1000,
    body:
      patch(351, 290, 680, 550, 'teal') +
      card(216, 150, 270, 270, emoji('microscope', 190, { x: 135, y: 135 }), 60) +
      [
        at({ x: 130, y: 150 }, badge(emoji('dna', 92))),
        at({ x: 130, y: 400 }, badge(emoji('petri-dish', 92))),
        at({ x: 572, y: 150 }, badge(emoji('test-tube', 92))),
        at({ x: 576, y: 404 }, badge(emoji('microbe', 92))),
      ].join('') +
      at({ x: 351, y: 560, scale: 0.5 }, lumo({ leftArm: 110, rightArm: 110, mouth: 'laugh' })),
  },
  'freemium-onboarding/lumo-hello.webp': onHill({ rightArm: 128, mouth: 'laugh' }),
  'freemium-onboarding/lumo-friendly.webp': onHill({
    eyes: 'happy',
    leftArm: 70,
    rightArm: 70,
    leftHand: emoji('broccoli', 92),
    rightHand: emoji('red-apple', 78),
  }),
  'freemium-onboarding/lumo-and-friends.webp': onHill(
    { mouth: 'laugh', leftArm: 100, rightArm: 100 },
    (
      [
        [84, 520, 0.42],
        [522, 516, 0.46],
        [168, 566, 0.34],
        [436, 570, 0.36],
      ] as const
    )
      .map(([x, y, scale], place) => at({ x, y, scale }, lumo({ eyes: place % 2 ? 'happy' : 'open' })))
      .join(''),
  ),
  'freemium-onboarding/step-1.webp': phoneBeside('orange', snapScreen, {
    gaze: [-1, -0.4],
    rightArm: 20,
    leftArm: 96,
  }),
  'freemium-onboarding/step-2.webp': phoneBeside('lime', mealScreen, {
    eyes: 'happy',
    mouth: 'laugh',
    leftArm: 100,
  }),
  'freemium-onboarding/step-3.webp': phoneBeside('purple', rechargeScreen(76), {
    eyes: 'wink',
    leftArm: 100,
    rightArm: 40,
  }),
  ...Object.fromEntries(
    (
      [
        ['woman-medium-light', 'orange', ['“I finally know what', 'my body needs.”']],
        ['man-beard-medium', 'teal', ['“My energy lasts', 'all afternoon now.”']],
        ['old-woman-medium-dark', 'pink', ['“Small swaps, and', 'I still love my food.”']],
        ['person-curly-hair-light', 'purple', ['“Snapping my plate', 'is a lovely pause.”']],
        ['woman-red-hair-light', 'lime', ['“Thirty plants a week?', 'Easier than I thought!”']],
        ['old-man-medium-light', 'cream', ['“I sleep better, and', 'wake up hungry.”']],
        ['man-medium-dark', 'orange', ['“No diets, no guilt.', 'Just better meals.”']],
        ['woman-white-hair-medium', 'teal', ['“My gut thanks me', 'every single day.”']],
      ] as [string, Hue, [string, string]][]
    ).map(([face, hue, lines], place) => [
      `freemium-onboarding/review-${place + 1}.webp`,
      review(face, hue, lines),
    ]),
  ),
  'freemium-onboarding/what-are-beans.webp': page(
    'cream',
    at({ x: 300, y: 760, scale: 1.04 }, beanJar) +
      at(
        { x: 584, y: 772, scale: 0.8 },
        lumo({ eyes: 'happy', mouth: 'laugh', leftArm: 112, rightArm: 60 }),
      ) +
      sparkle(112, 290, 24) +
      sparkle(596, 330, 32),
  ),

  // The questions after the first meal, and the pages between them
  'freemium-onboarding/lumo-full-body.webp': onHill({ leftArm: 30, rightArm: 30 }),
  'freemium-onboarding/lumo-calm.webp': onHill({ eyes: 'calm', mouth: 'smile' }, '', 'teal'),
  'freemium-onboarding/lumo-scratch-head.webp': onHill(
    { gaze: [0.7, -1], mouth: 'flat', rightArm: 170 },
    '',
    'purple',
  ),
  'freemium-onboarding/regular-mindful-eating.webp': page(
    'teal',
    groundShadow(375, 770, 300) +
      at({ x: 375, y: 700, scale: 1.34 }, lumo({ eyes: 'calm', leftArm: 40, rightArm: 40 })) +
      standing(
        bowl(['spinach', 'tomato', 'egg', 'cucumber'], {
          count: 30,
          size: 1.5,
          base: '#2C6E2E',
          glaze: coral,
        }),
        375,
        790,
        0.72,
      ) +
      sparkle(124, 330, 24, '#FFFFFF') +
      sparkle(630, 290, 30, '#FFFFFF'),
  ),
  'freemium-onboarding/sleep-and-energy.webp': page(
    'purple',
    moon(160, 300, 74) +
      sparkle(270, 226, 18, '#FFFFFF') +
      sparkle(84, 440, 14, '#FFFFFF') +
      sun(604, 300, 66) +
      at(
        { x: 375, y: 762, scale: 1.3 },
        lumo({ eyes: 'happy', mouth: 'laugh', leftArm: 116, rightArm: 116 }),
      ),
  ),
  'freemium-onboarding/ready-to-change.webp': page(
    'lime',
    stroke('M110 764C280 716 200 630 370 600S560 520 596 396', '#FFFFFF', 60) +
      stroke(
        'M110 764C280 716 200 630 370 600S560 520 596 396',
        decorative.lime[500],
        6,
        'stroke-dasharray="22 24"',
      ) +
      emoji('flag-in-hole', 196, { x: 626, y: 304 }) +
      at({ x: 292, y: 634, scale: 0.95 }, lumo({ gaze: [1, -0.8], rightArm: 106 })) +
      emoji('broccoli', 92, { x: 486, y: 700 }) +
      emoji('strawberry', 80, { x: 128, y: 634 }) +
      emoji('carrot', 90, { x: 572, y: 600 }),
  ),
  'freemium-onboarding/recharge-score.webp': phoneBeside('orange', rechargeScreen(82), {
    mouth: 'laugh',
    leftArm: 104,
    rightArm: 112,
  }),
  'freemium-onboarding/recharge-score-preview.webp': page(
    'cream',
    at(
      { x: 375, y: 452, scale: 0.98 },
      card(
        -250,
        -270,
        500,
        330,
        at(
          { x: 250, y: 240 },
          halfRing(164, 36, 82) + text(0, -16, '?', { size: 110, font: 'Light', anchor: 'middle' }),
        ) + text(250, 300, 'Tomorrow morning', { size: 28, anchor: 'middle', fill: '#4E5254' }),
        48,
      ),
    ) + at({ x: 375, y: 796, scale: 0.8 }, lumo({ gaze: [0, -1], leftArm: 104, rightArm: 104 })),
  ),
  'freemium-onboarding/scan-barcodes.webp': phoneBeside(
    'teal',
    box(0, 0, 276, 596, 0, slant('#A9C7B2', '#6E9A86')) +
      at(
        { x: 138, y: 280, turn: -4 },
        box(-92, -130, 184, 260, 20, slant('#FFB59C', '#E2694C')) +
          emoji('sheaf-of-rice', 90, { x: 0, y: -74 }) +
          box(-72, 14, 144, 92, 10, '#FFFFFF') +
          at({ x: -56, y: 26 }, barcode(112, 66)),
      ) +
      at({ x: 138, y: 334 }, viewfinder(220, 160)) +
      stroke('M40 334H236', '#FFD100', 6) +
      card(
        18,
        486,
        240,
        80,
        thumbnail('oats', 14, 14, 52, 'scanned') +
          text(78, 47, 'Oat bites', { size: 20 }) +
          scorePill(200, 40, 58, 0.82),
        22,
      ),
    { gaze: [-1, -0.3], leftArm: 90 },
  ),
  'freemium-onboarding/plant-variety.webp': page(
    'lime',
    (
      [
        'broccoli',
        'tomato',
        'carrot',
        'blueberries',
        'eggplant',
        'bell-pepper',
        'lemon',
        'grapes',
        'brown-mushroom',
        'avocado',
        'ear-of-corn',
        'peanuts',
      ] as const
    )
      .map((name, place) => {
        const angle = (place / 12) * Math.PI * 2;
        return emoji(name, 112, { x: 375 + Math.cos(angle) * 284, y: 492 + Math.sin(angle) * 252 });
      })
      .join('') +
      at(
        { x: 375, y: 632, scale: 0.9 },
        lumo({ eyes: 'happy', mouth: 'laugh', leftArm: 118, rightArm: 118 }),
      ),
  ),

  // The member's area
  'freemium-profile/test-kit.webp': {
    width: 240,
    height: 240,
    body:
      disc(120, 120, 118, decorative.orange[200]) +
      box(52, 84, 136, 100, 12, slant('#FFD94A', '#F2B41C')) +
      box(46, 68, 148, 36, 10, slant('#FFE97A', '#FFD100')) +
      disc(120, 144, 22, '#FFFFFF') +
      shape('M120 130C128 139 131 144 131 149a11 11 0 0 1 -22 0C109 144 112 139 120 130z', '#E2455A'),
  },
  'freemium-profile/switch-edition.webp': {
    width: 750,
    height: 750,
    pixels: 900,
    body:
      box(0, 0, 750, 750, 0, down('#FFF0C2', '#F6F2EC')) +
      groundShadow(375, 690, 300) +
      at(
        { x: 480, y: 600 },
        box(-190, -170, 380, 240, 28, slant('#FFD94A', '#F2B41C')) +
          box(-206, -214, 412, 84, 24, slant('#FFE97A', '#FFD100')) +
          disc(0, -24, 54, '#FFFFFF') +
          shape('M0 -60C20 -38 28 -26 28 -12a28 28 0 0 1 -56 0C-28 -26 -20 -38 0 -60z', '#E2455A'),
      ) +
      at({ x: 214, y: 690, scale: 1.16 }, lumo({ mouth: 'laugh', rightArm: 104, leftArm: 30 })),
  },
  'freemium-profile/same-email.webp': {
    width: 750,
    height: 750,
    pixels: 900,
    body:
      box(0, 0, 750, 750, 0, down('#E7E9F4', '#F6F2EC')) +
      groundShadow(375, 690, 260) +
      at({ x: 375, y: 690, scale: 1.5 }, lumo({ eyes: 'happy', leftArm: 62, rightArm: 62 })) +
      at({ x: 375, y: 600, turn: -4 }, envelope(1.8)),
  },
  'freemium-profile/health-connect.webp': {
    width: 96,
    height: 96,
    body:
      box(0, 0, 96, 96, 24, '#FFFFFF') +
      shape(
        'M48 78C20 58 14 44 18 32C22 20 38 18 48 32C58 18 74 20 78 32C82 44 76 58 48 78z',
        slant('#7FD0A8', '#2E8048'),
      ) +
      stroke('M22 48h14l7 -12l10 22l7 -10h14', '#FFFFFF', 6),
  },
};

export const launchPictures: Record<string, Picture> = {
  // People and colourful food, where the app is first opened.
  'welcome.webp': {
    width: 770,
    height: 810,
    pixels: 940,
    body:
      `<clipPath id="frame"><rect width="770" height="810" rx="120"/></clipPath><g clip-path="url(#frame)">` +
      box(0, 0, 770, 810, 0, down('#FFF3C4', '#FFDF87')) +
      disc(385, 400, 330, '#FFFFFF', 'opacity="0.35"') +
      emoji('person-tipping-hand-medium-light', 390, { x: 396, y: 394 }) +
      emoji('woman-raising-hand-medium-dark', 370, { x: 164, y: 440 }) +
      emoji('man-raising-hand-light', 370, { x: 612, y: 440, mirrored: true }) +
      shape('M-20 560H790V830H-20z', down('#F0C083', '#D99A55')) +
      box(-20, 560, 830, 14, 0, '#F9DCAE') +
      groundShadow(390, 716, 110) +
      at(
        { x: 390, y: 714, scale: 0.74 },
        lumo({ mouth: 'laugh', eyes: 'happy', leftArm: 118, rightArm: 118 }),
      ) +
      standing(
        bowl(['broccoli', 'redPepper', 'carrot', 'yellowPepper', 'chickpea'], {
          count: 44,
          size: 1.5,
          base: '#7A4A20',
          glaze: blue,
        }),
        134,
        720,
        0.62,
      ) +
      standing(
        bowl(['spinach', 'tomato', 'cucumber', 'spinach'], {
          count: 36,
          size: 1.6,
          base: '#2C6E2E',
          glaze: coral,
        }),
        640,
        722,
        0.62,
      ) +
      emoji('avocado', 88, { x: 262, y: 742 }) +
      emoji('strawberry', 74, { x: 336, y: 762 }) +
      emoji('tangerine', 78, { x: 450, y: 762 }) +
      emoji('blueberries', 80, { x: 522, y: 744 }) +
      '</g>',
  },
};
