/** Pictures that invite former members to come back, and the offer for friends. */
import {
  at,
  box,
  decorative,
  disc,
  emoji,
  slant,
  stroke,
  within,
  type Hue,
  type Picture,
} from '../parts/kit.mts';
import { dishes } from './dishes.mts';
import { lumo } from '../parts/lumo.mts';
import {
  card,
  halfRing,
  ink,
  patch,
  phone,
  scorePill,
  sparkle,
  text,
  tick,
  viewfinder,
} from '../parts/props.mts';

const scene = (hue: Hue, body: string): Picture => ({
  width: 730,
  height: 500,
  pixels: 1095,
  body: box(0, 0, 730, 500, 0, slant(decorative[hue][200], decorative[hue][400])) + body,
});

const dish = (name: string, side: number, id: string, r = 22) =>
  within(
    `<rect width="${side}" height="${side}" rx="${r}"/>`,
    id,
    at({ x: -side * 0.17, scale: side / 900 }, dishes[name]!.body),
  );

const scoredFood = (x: number, y: number, food: string, name: string, score: number) =>
  card(
    x,
    y,
    410,
    100,
    emoji(food, 68, { x: 58, y: 50 }) +
      text(112, 60, name, { size: 28 }) +
      at({ x: 354, y: 50, scale: 1.15 }, scorePill(0, 0, score)),
  );

const person = (x: number, y: number, name: string, hue: Hue) =>
  disc(x, y, 44, decorative[hue][400]) + emoji(name, 70, { x, y });

const post = (x: number, y: number, who: string, hue: Hue, words: string, heart: string) =>
  card(
    x,
    y,
    440,
    112,
    person(64, 56, who, hue) +
      text(128, 52, words, { size: 26 }) +
      emoji(heart, 26, { x: 142, y: 80 }) +
      box(166, 74, 90, 10, 5, decorative.cream[500]),
  );

const weekday = (place: number, name: string, meal: string) =>
  card(
    70 + place * 150,
    150,
    138,
    210,
    text(69, 44, name, { size: 26, font: 'SemiBold', anchor: 'middle' }) +
      at({ x: 17, y: 72 }, dish(meal, 104, `day${place}`, 16)),
    20,
  );

export const servedRejoinPictures: Record<string, Picture> = {
  '10000/1734692385-rejoin-scores.png': scene(
    'lime',
    scoredFood(44, 64, 'blueberries', 'Blueberries', 92) +
      scoredFood(104, 200, 'sandwich', 'Sandwich', 58) +
      scoredFood(44, 336, 'doughnut', 'Doughnut', 21) +
      at({ x: 620, y: 470, scale: 0.62 }, lumo({ leftArm: 80 })),
  ),
  '10000/1734692385-rejoin-photo-logging.png': scene(
    'orange',
    at(
      { x: 365, y: 330, scale: 0.98 },
      phone(
        at({ x: 18, y: 110 }, dish('chicken-poke', 240, 'photo')) +
          at({ x: 138, y: 230 }, viewfinder(196, 196)),
      ),
    ) +
      at({ x: 590, y: 180 }, card(-66, -46, 132, 92, scorePill(66, 46, 78, 1.5))) +
      tick(150, 300, 40),
  ),
  '10000/1734692385-rejoin-programs.png': scene(
    'purple',
    stroke('M110 410C250 410 220 270 365 270S500 130 630 130', '#FFFFFF', 18) +
      tick(110, 410, 46) +
      tick(365, 270, 46) +
      disc(630, 130, 54, '#FFD100') +
      emoji('flag-in-hole', 66, { x: 632, y: 126 }) +
      at({ x: 250, y: 226, scale: 0.5 }, lumo({ eyes: 'happy', rightArm: 110 })) +
      at({ x: 520, y: 400 }, emoji('open-book', 130)),
  ),
  '10000/1734692385-rejoin-recipes.png': scene(
    'teal',
    ['stuffed-peppers', 'grilled-halloumi']
      .map((name, place) =>
        card(
          74 + place * 300,
          74,
          282,
          352,
          at({ x: 16, y: 16 }, dish(name, 250, `recipe${place}`)) +
            box(20, 288, 180, 12, 6, decorative.cream[500]) +
            box(20, 314, 120, 12, 6, decorative.cream[400]) +
            scorePill(234, 306, place ? 71 : 84, 1.1),
        ),
      )
      .join(''),
  ),
  '10000/1734692385-rejoin-clubs.png': scene(
    'pink',
    post(60, 60, 'woman-medium-light', 'teal', 'Day 30! I feel great', 'strawberry') +
      post(190, 194, 'man-medium-dark', 'lime', 'My best soup so far', 'pot-of-food') +
      post(60, 328, 'woman-white-hair-medium', 'purple', 'Who joins me?', 'broccoli'),
  ),
  '10000/1734692385-rejoin-meal-planning.png': scene(
    'cream',
    ['Mon', 'Tue', 'Wed', 'Thu']
      .map((name, place) =>
        weekday(place, name, ['oatmeal', 'chicken-poke', 'stuffed-peppers', 'grilled-halloumi'][place]!),
      )
      .join('') +
      text(70, 110, 'Your week', { size: 40, font: 'Nantes' }) +
      at({ x: 70, y: 400 }, tick(16, 16, 16) + text(46, 26, 'Shopping list ready', { size: 26 })),
  ),
  '10000/1734692689-kiv-hero-assembly-video-overlay-image.jpg': {
    width: 720,
    height: 405,
    pixels: 1080,
    body:
      box(0, 0, 720, 405, 0, slant('#FFE366', '#FFB463')) +
      patch(430, 210, 560, 380, 'cream') +
      at(
        { x: 470, y: 190, scale: 0.62 },
        phone(
          at({ x: 138, y: 240 }, halfRing(86, 24, 82)) +
            text(138, 236, '82', { size: 64, font: 'SemiBold', anchor: 'middle' }),
        ),
      ) +
      at({ x: 250, y: 350, scale: 0.74 }, lumo({ rightArm: 126, mouth: 'laugh' })) +
      emoji('avocado', 84, { x: 640, y: 110, turn: 14 }) +
      emoji('broccoli', 78, { x: 636, y: 280, turn: -10 }) +
      sparkle(96, 92, 26, '#FFFFFF') +
      sparkle(590, 40, 18, '#FFFFFF'),
  },
};

export const referralPictures: Record<string, Picture> = {
  'ten-percent-off.png': {
    width: 216,
    height: 216,
    body:
      at(
        // On the left, because the banner's arrow covers the right side.
        { x: 86, y: 108, turn: -8, scale: 0.62 },
        box(-92, -54, 184, 108, 20, ink) +
          disc(-92, 0, 14, decorative.lime[400]) +
          disc(92, 0, 14, decorative.lime[400]) +
          text(0, 6, '10%', { size: 46, font: 'SemiBold', fill: '#FFD100', anchor: 'middle' }) +
          text(0, 34, 'off', { size: 26, fill: '#FFFFFF', anchor: 'middle' }),
      ) + sparkle(130, 60, 13),
  },
};
