/** Pictures of the diary: its cards, its notes, and the story of the first logged meal. */
import {
  at,
  box,
  decorative,
  disc,
  ellipse,
  emoji,
  shape,
  slant,
  stroke,
  type Hue,
  type Picture,
} from '../parts/kit.mts';
import {
  barcode,
  card,
  groundShadow,
  halfRing,
  ink,
  patch,
  phone,
  sparkle,
  text,
  viewfinder,
} from '../parts/props.mts';
import { tube } from '../parts/test-programme.mts';

/** A picture for a coloured card, which shows it 72 points wide. */
const module = (body: string): Picture => ({
  width: 216,
  height: 216,
  body: ellipse(108, 184, 74, 9, '#5B3A1E', 'opacity="0.16"') + body,
});

const eyepiece = (x: number) =>
  box(x - 34, 62, 68, 30, 12, '#4B4F60') +
  shape(`M${x - 34} 88H${x + 34}L${x + 44} 158H${x - 44}z`, slant('#5D6276', '#2D3246')) +
  ellipse(x, 158, 44, 20, '#242838') +
  ellipse(x, 158, 33, 14, slant('#BFE4F5', '#5B9CC9')) +
  ellipse(x - 10, 154, 10, 4, '#FFFFFF', 'opacity="0.7"');

const binoculars = at(
  { x: 108, y: 108, turn: -10 },
  at({ x: -108, y: -108 }, box(88, 96, 40, 30, 8, '#4B4F60') + eyepiece(62) + eyepiece(154)),
);

const parcel = (x: number, y: number, width: number, height: number, colors: [string, string]) =>
  at(
    { x, y },
    box(0, 0, width, height, 8, slant(...colors)) +
      box(width / 2 - 9, 0, 18, height, 0, '#FFFFFF', 'opacity="0.45"') +
      box(0, 0, width, 14, 7, '#FFFFFF', 'opacity="0.25"'),
  );
const boxes =
  parcel(28, 104, 104, 80, ['#FFD94A', '#F2B41C']) +
  parcel(124, 118, 68, 66, ['#8CCDBB', '#2F8C7B']) +
  parcel(54, 46, 92, 60, ['#FFB59C', '#E2694C']);

const clock = (x: number, y: number, r: number) =>
  disc(x, y, r, ink) +
  disc(x, y, r - 8, '#FFFFFF') +
  stroke(`M${x} ${y - r * 0.5}V${y}L${x + r * 0.34} ${y + r * 0.16}`, ink, 7);

const testDay = at({ x: 72, y: 186, scale: 0.66 }, tube()) + clock(138, 100, 46);

const smallPhone = (x: number, y: number, screen: string) =>
  at({ x, y }, box(-48, -88, 96, 176, 18, ink) + box(-41, -80, 82, 160, 12, '#FFFFFF') + screen);
const app = smallPhone(
  108,
  98,
  emoji('green-salad', 58, { y: -36 }) +
    [4, 20].map((y) => box(-30, y, 60, 8, 4, decorative.cream[400])).join('') +
    disc(0, 54, 18, '#FFD100') +
    stroke('M-7 54H7M0 47V61', ink, 5),
);

const magnifyingGlass =
  stroke('M140 140L182 182', '#8A5A2B', 20) +
  disc(94, 94, 66, '#4B4F60') +
  disc(94, 94, 54, '#F4FAFD') +
  stroke('M50 112C66 112 68 66 84 66S104 118 118 108S134 90 140 92', '#EB7159', 8) +
  stroke('M62 66Q70 54 84 50', '#FFFFFF', 7);

const kitToScan =
  parcel(48, 84, 120, 92, ['#FFD94A', '#F2B41C']) +
  box(66, 112, 84, 44, 6, '#FFFFFF') +
  at({ x: 74, y: 118 }, barcode(68, 32)) +
  at({ x: 108, y: 122 }, viewfinder(168, 136, ink, 8));

/** The picture next to a note in the diary. */
const insights: Picture = {
  width: 192,
  height: 192,
  body:
    box(0, 0, 192, 192, 0, decorative.purple[300]) +
    shape(
      'M96 34a46 46 0 0 1 26 84q-6 6 -6 16H76q0 -10 -6 -16a46 46 0 0 1 26 -84z',
      slant('#FFE97A', '#FFC21A'),
    ) +
    box(78, 138, 36, 9, 4.5, ink) +
    box(83, 151, 26, 9, 4.5, ink) +
    stroke('M84 92l12 10l12 -10M96 102v28', '#B97A1A', 5) +
    sparkle(150, 48, 15, '#FFFFFF') +
    sparkle(40, 62, 10, '#FFFFFF'),
};

/** A picture for a page of a story. Its background is transparent. */
const scene = (hue: Hue, body: string): Picture => ({
  width: 900,
  height: 600,
  body: patch(450, 310, 720, 500, hue) + groundShadow(450, 546, 300) + body,
});

const mealRow = (y: number, food: string, width: number) =>
  at(
    { x: 18, y },
    box(0, 0, 240, 74, 16, '#FFFFFF') +
      emoji(food, 50, { x: 40, y: 37 }) +
      box(78, 22, width, 11, 5.5, '#2D3246', 'opacity="0.7"') +
      box(78, 42, width * 0.6, 9, 4.5, '#AAACAD'),
  );

const plus = (x: number, y: number, r: number) =>
  disc(x, y, r, '#FFD100') +
  stroke(`M${x - r * 0.4} ${y}H${x + r * 0.4}M${x} ${y - r * 0.4}V${y + r * 0.4}`, ink, r * 0.2);

const diaryOnPhone = phone(
  text(22, 84, 'Today', { size: 30, font: 'SemiBold' }) +
    mealRow(112, 'pancakes', 130) +
    mealRow(198, 'green-salad', 108) +
    mealRow(284, 'spaghetti', 140) +
    plus(222, 520, 34),
  decorative.cream[200],
);

const usualFoods = ['sandwich', 'pizza', 'green-salad', 'hot-beverage', 'banana', 'spaghetti', 'cookie'];

export const diaryPictures: Record<string, Picture> = {
  'images/tasks/testing-overview-card/binoculars.png': module(binoculars),
  'images/tasks/testing-overview-card/boxes.png': module(boxes),
  'images/tasks/testing-overview-card/test-day.png': module(testDay),
  'images/tasks/testing-overview-card/app.png': module(app),
  'images/tasks/testing-overview-card/magnifying-glass.png': module(magnifyingGlass),
  'images/tasks/retest/microbiome/scan-icon.png': module(kitToScan),
  'images/tasks/retest/microbiome/gut-health-retest.png': {
    width: 288,
    height: 224,
    // The banner's arrow covers the right side.
    body: at({ x: -15, y: 27, scale: 0.66 }, kitToScan),
  },
  'images/timeline/kiv-insights.png': insights,
  'images/add-meal-onboarding-tooltip/add_meal_onboarding_tooltip.png': {
    width: 840,
    height: 420,
    body:
      patch(420, 216, 700, 380, 'orange') +
      groundShadow(420, 386, 260) +
      emoji('spaghetti', 200, { x: 210, y: 262 }) +
      emoji('green-salad', 220, { x: 420, y: 232 }) +
      emoji('hot-beverage', 170, { x: 620, y: 276 }) +
      plus(700, 110, 52) +
      sparkle(130, 110, 24),
  },
  'images/first-logging-onboarding/first_logging_onboarding_1.png': scene(
    'orange',
    usualFoods
      .map((food, index) =>
        emoji(food, 150, { x: 200 + (index % 4) * 166 + (index > 3 ? 84 : 0), y: index > 3 ? 440 : 250 }),
      )
      .join(''),
  ),
  'images/first-logging-onboarding/first_logging_onboarding_2.png': scene(
    'teal',
    at({ x: 450, y: 300, scale: 0.92 }, diaryOnPhone),
  ),
  'images/first-logging-onboarding/first_logging_onboarding_4.png': scene(
    'lime',
    card(
      150,
      150,
      290,
      320,
      emoji('sandwich', 150, { x: 145, y: 112 }) +
        at({ x: 145, y: 276 }, halfRing(62, 18, 46)) +
        text(145, 276, '46', { size: 40, font: 'SemiBold', anchor: 'middle' }),
    ) +
      card(
        466,
        120,
        290,
        320,
        emoji('green-salad', 150, { x: 145, y: 112 }) +
          at({ x: 145, y: 276 }, halfRing(62, 18, 82)) +
          text(145, 276, '82', { size: 40, font: 'SemiBold', anchor: 'middle' }),
      ),
  ),
  'images/first-logging-onboarding/first_logging_onboarding_6.png': scene(
    'purple',
    emoji('steaming-bowl', 300, { x: 410, y: 360 }) + plus(640, 220, 84) + sparkle(250, 170, 34),
  ),
};
