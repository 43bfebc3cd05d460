/** Pictures of the stories that present results. */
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
  type Hue,
  type Picture,
} from '../parts/kit.mts';
import { lumo } from '../parts/lumo.mts';
import {
  card,
  confetti,
  halfRing,
  ink,
  patch,
  phone,
  scorePill,
  sparkle,
  testKit,
  text,
  tick,
} from '../parts/props.mts';

/** A picture as wide as the phone, and a third as high. */
const scene = (hue: Hue, body: string): Picture => ({
  width: 720,
  height: 500,
  pixels: 1080,
  body: patch(360, 256, 690, 470, hue) + body,
});

const bloodDrop = (scale: number, body = '') =>
  at(
    { scale },
    shape(
      'M0 -150C60 -66 96 -14 96 44a96 96 0 0 1 -192 0C-96 -14 -60 -66 0 -150z',
      ball('#FF8F9C', '#E2455A', '#B92742'),
    ) +
      ellipse(-42, 34, 14, 30, '#FFFFFF', 'opacity="0.4"') +
      body,
  );

const bacterium = (x: number, y: number, turn: number, light: string, dark: string, scale = 1) =>
  at(
    { x, y, turn, scale },
    stroke('M-62 0q-18 -16 -30 0t-26 4M62 0q18 16 30 0t26 -4', dark, 6) +
      box(-64, -27, 128, 54, 27, slant(light, dark)) +
      ellipse(-26, -12, 26, 6, '#FFFFFF', 'opacity="0.4"') +
      disc(-14, 2, 5, ink) +
      disc(16, 2, 5, ink) +
      stroke('M-6 11q7 7 14 0', ink, 4),
  );
const purple = ['#D7B8F0', '#9C6BC9'] as const;
const teal = ['#A8E0D2', '#3FA08E'] as const;
const orange = ['#FFC79A', '#EE7F3B'] as const;

const scoredMeal = (x: number, y: number, food: string, name: string, score: number) =>
  card(
    x,
    y,
    390,
    92,
    emoji(food, 60, { x: 54, y: 46 }) + text(104, 55, name, { size: 27 }) + scorePill(336, 46, score),
  );

export const resultsPlaybackPictures: Record<string, Picture> = {
  'blood-sugar-intro.png': scene(
    'orange',
    card(
      96,
      70,
      380,
      236,
      text(30, 48, 'Blood sugar', { size: 24, font: 'SemiBold' }) +
        stroke('M30 196H350', decorative.cream[500], 4) +
        stroke('M30 150C80 150 96 76 140 76S196 160 240 160S300 128 350 136', '#FF8F5E', 10) +
        disc(140, 76, 12, '#FFFFFF', 'stroke="#FF8F5E" stroke-width="8"'),
    ) +
      at({ x: 540, y: 448, scale: 0.86 }, lumo({ gaze: [-1, -0.4], leftArm: 100 })) +
      emoji('cookie', 100, { x: 180, y: 382, turn: -12 }) +
      emoji('red-apple', 92, { x: 310, y: 392, turn: 8 }) +
      sparkle(560, 92, 24),
  ),
  'blood-fat-intro.png': scene(
    'cream',
    at(
      { x: 250, y: 250 },
      bloodDrop(
        1.12,
        [
          [20, 60, 20],
          [50, 14, 13],
          [-8, 100, 15],
          [4, -20, 11],
          [58, 76, 10],
        ]
          .map(([x = 0, y = 0, r = 0]) => disc(x, y, r, ball('#FFF3B8', '#FFD13D', '#F0A91C')))
          .join(''),
      ),
    ) +
      at({ x: 500, y: 440, scale: 0.88 }, lumo({ gaze: [-1, -0.3], leftArm: 110, mouth: 'small' })) +
      emoji('avocado', 84, { x: 606, y: 120, turn: 14 }) +
      emoji('olive', 70, { x: 426, y: 84, turn: -10 }) +
      sparkle(110, 110, 22),
  ),
  'gut-health-factors.png': {
    width: 504,
    height: 160,
    body: (
      [
        ['lime', 'broccoli'],
        ['teal', 'test-tube'],
        ['orange', 'potted-plant'],
        ['purple', 'microbe'],
      ] as const
    )
      .map(
        ([hue, name], place) =>
          disc(78 + place * 116, 80, 74, '#FFFFFF') +
          disc(78 + place * 116, 80, 66, decorative[hue][400]) +
          emoji(name, 76, { x: 78 + place * 116, y: 80 }),
      )
      .join(''),
  },
  'gut-health-bacteria-intro.png': {
    width: 780,
    height: 464,
    pixels: 1170,
    body:
      patch(390, 236, 750, 440, 'lime') +
      at(
        { x: 390, y: 410, scale: 0.96 },
        lumo({ eyes: 'happy', mouth: 'laugh', leftArm: 120, rightArm: 120 }),
      ) +
      bacterium(158, 150, -18, ...purple) +
      bacterium(628, 138, 14, ...teal) +
      bacterium(168, 326, 12, ...orange, 0.9) +
      bacterium(624, 330, -14, ...purple, 0.8) +
      sparkle(280, 70, 20) +
      sparkle(512, 62, 16),
  },
  'score-decreasers-video-preview.png': {
    width: 1080,
    height: 675,
    body:
      box(0, 0, 1080, 675, 0, slant(decorative.purple[200], decorative.purple[400])) +
      at({ x: 540, y: 610, scale: 1.35 }, lumo({ mouth: 'flat', gaze: [0.6, -0.8], rightArm: 30 })) +
      emoji('french-fries', 170, { x: 190, y: 220, turn: -12 }) +
      emoji('doughnut', 160, { x: 880, y: 200, turn: 10 }) +
      emoji('bacon', 150, { x: 220, y: 480, turn: 8 }) +
      emoji('cup-with-straw', 170, { x: 880, y: 470, turn: -8 }),
  },
  'diet-feedback-playback-01.png': scene(
    'lime',
    at({ x: 250, y: 300 }, disc(0, 0, 150, '#FFFFFF') + disc(0, 0, 116, decorative.cream[300])) +
      emoji('green-salad', 180, { x: 250, y: 300 }) +
      at({ x: 534, y: 448, scale: 0.8 }, lumo({ gaze: [-1, -0.2], leftArm: 96 })) +
      card(430, 40, 190, 118, at({ x: 95, y: 92 }, halfRing(58, 16, 74))) +
      sparkle(120, 120, 22),
  ),
  'diet-feedback-playback-05.png': scene(
    'teal',
    stroke('M110 400C240 400 210 280 350 280S470 130 590 130', '#FFFFFF', 24) +
      tick(110, 400, 40) +
      tick(350, 280, 40) +
      disc(594, 130, 62, '#FFD100') +
      emoji('flag-in-hole', 84, { x: 594, y: 126 }) +
      at({ x: 210, y: 250, scale: 0.56 }, lumo({ eyes: 'happy', rightArm: 130 })) +
      emoji('cooking', 96, { x: 500, y: 380 }),
  ),
  'diet-feedback-playback-07.png': scene(
    'purple',
    scoredMeal(80, 70, 'cooking', 'Eggs on toast', 62) +
      scoredMeal(150, 196, 'pot-of-food', 'Lentil stew', 88) +
      scoredMeal(80, 322, 'pizza', 'Pizza', 38) +
      at({ x: 604, y: 456, scale: 0.66 }, lumo({ gaze: [-1, -0.6], leftArm: 80 })) +
      at({ x: 556, y: 112 }, disc(0, 0, 38, '#FFFFFF') + emoji('avocado', 48)),
  ),
  'diet-feedback-playback-10.png': {
    width: 720,
    height: 402,
    body:
      patch(360, 206, 660, 370, 'cream') +
      at({ x: 230, y: 356, scale: 0.8 }, lumo({ gaze: [1, 0], rightArm: 96 })) +
      disc(486, 196, 104, '#FFFFFF') +
      emoji('green-salad', 150, { x: 486, y: 196 }) +
      sparkle(600, 96, 20) +
      sparkle(420, 66, 14),
  },
  'results-background.webp': night('#3B4262', '#20253A', ['#FF8F5E', '#E2455A', '#FFD100']),
  'results-background-microbiome.webp': night('#2F5A55', '#1C2F3A', ['#7FD1B9', '#B48BE0', '#C0D904']),
};

/** A dark background with blurred lights, for white text. */
function night(top: string, bottom: string, lights: string[]): Picture {
  const random = randomFrom(17);
  const glows = Array.from({ length: 7 }, (_, place) => {
    const color = lights[place % lights.length]!;
    const side = place % 2 ? random(-20, 60) : random(330, 410);
    return disc(
      Math.round(side),
      70 + place * 118,
      Math.round(random(70, 150)),
      ring(`${color}66`, `${color}00`),
    );
  });
  return {
    width: 390,
    height: 844,
    pixels: 780,
    body: box(0, 0, 390, 844, 0, down(top, bottom)) + glows.join(''),
  };
}

const person = (x: number, y: number, name: string, hue: Hue, r = 70) =>
  disc(x, y, r + 8, '#FFFFFF') + disc(x, y, r, decorative[hue][400]) + emoji(name, r * 1.5, { x, y });

/** A picture for the upper part of the home tab. The lower part is empty, for the text. */
const homeCard = (...gifts: string[]): Picture => ({
  width: 810,
  height: 570,
  pixels: 1080,
  body:
    confetti(810, 300, 30, gifts.length) +
    at(
      { x: 405, y: 540, scale: 1.25 },
      lumo({ eyes: 'happy', mouth: 'laugh', leftArm: 140, rightArm: 140 }),
    ) +
    gifts.join(''),
});
const sugarCurve = card(
  64,
  120,
  180,
  130,
  stroke('M24 84C54 84 58 40 82 40S112 92 134 88S150 76 158 76', '#FF8F5E', 9),
);

/** Pictures that the backend serves: for the card that announces results, and for the stories before them. */
export const servedResultsPictures: Record<string, Picture> = {
  '10000/1732183180-thumbnail_gut_health_results_explained.png': {
    width: 1080,
    height: 608,
    body:
      box(0, 0, 1080, 608, 0, slant(decorative.lime[200], decorative.teal[400])) +
      bacterium(210, 150, -18, ...purple, 1.2) +
      bacterium(900, 130, 14, ...teal, 1.2) +
      bacterium(930, 330, -24, ...orange) +
      at({ x: 540, y: 560, scale: 1.25 }, lumo({ eyes: 'happy', mouth: 'laugh', leftArm: 120 })) +
      sparkle(300, 300, 26),
  },
  '10000/1726762612-companion-all-results.png': homeCard(
    sugarCurve,
    bacterium(690, 190, 14, ...purple, 1.1),
    bacterium(680, 420, -14, ...orange),
  ),
  '10000/1726762612-companion-metabolic-results.png': homeCard(
    sugarCurve,
    at({ x: 680, y: 210 }, bloodDrop(0.6)),
  ),
  '10000/1726762612-companion-microbiome-results.png': homeCard(
    bacterium(130, 190, -14, ...teal, 1.1),
    bacterium(690, 190, 14, ...purple, 1.1),
    bacterium(120, 420, 10, ...orange),
    bacterium(690, 420, -14, ...teal),
  ),
  '10000/1727255065-recipe-and-scores.png': scene(
    'orange',
    scoredMeal(70, 84, 'green-salad', 'Bean salad', 91) +
      scoredMeal(150, 206, 'bread', 'Rye bread', 67) +
      scoredMeal(70, 328, 'cookie', 'Cookies', 29) +
      at(
        { x: 600, y: 452, scale: 0.68 },
        lumo({ eyes: 'happy', mouth: 'laugh', leftArm: 120, rightArm: 140 }),
      ) +
      sparkle(560, 96, 26),
  ),
  '10000/1727255065-microbiome-results-soon.png': scene(
    'purple',
    at({ x: 290, y: 440, scale: 0.96 }, lumo({ gaze: [1, -0.3], rightArm: 86, mouth: 'small' })) +
      at({ x: 520, y: 250 }, disc(0, 0, 118, '#FFFFFF') + emoji('microscope', 150)) +
      sparkle(150, 110, 20) +
      sparkle(628, 408, 18),
  ),
  '10000/1730721307-kiv-clubs.png': scene(
    'teal',
    person(220, 190, 'woman-white-hair-medium', 'orange') +
      person(500, 176, 'man-beard-medium', 'lime') +
      person(160, 366, 'person-curly-hair-light', 'purple', 58) +
      person(566, 356, 'old-woman-medium-dark', 'cream', 58) +
      at({ x: 362, y: 440, scale: 0.7 }, lumo({ eyes: 'happy', leftArm: 110, rightArm: 110 })),
  ),
  '10000/1727255065-microbiome-results-here.png': scene(
    'lime',
    confetti(680, 260, 22) +
      at(
        { x: 360, y: 448, scale: 1.02 },
        lumo({ eyes: 'happy', mouth: 'laugh', leftArm: 150, rightArm: 150 }),
      ) +
      bacterium(146, 350, 12, ...purple, 0.9) +
      bacterium(580, 344, -12, ...teal, 0.9),
  ),
  '10000/1727255065-scores-more-precise.png': scene(
    'cream',
    card(
      150,
      90,
      420,
      300,
      at({ x: 210, y: 218 }, halfRing(140, 34, 82)) +
        text(210, 214, '82', { size: 84, anchor: 'middle', font: 'Nantes' }) +
        text(210, 264, 'Your score', { size: 24, anchor: 'middle' }),
    ) +
      bacterium(140, 120, -16, ...orange, 0.8) +
      bacterium(586, 128, 16, ...teal, 0.8) +
      at({ x: 574, y: 456, scale: 0.52 }, lumo({ gaze: [-1, -0.6], leftArm: 100 })),
  ),
  '10000/1727255064-improve-gut-health.png': scene(
    'lime',
    at({ x: 360, y: 440, scale: 0.9 }, lumo({ mouth: 'laugh', leftArm: 110, rightArm: 110 })) +
      emoji('broccoli', 110, { x: 170, y: 170, turn: -10 }) +
      emoji('blueberries', 100, { x: 552, y: 160, turn: 10 }) +
      emoji('peanuts', 96, { x: 146, y: 350, turn: 8 }) +
      emoji('carrot', 100, { x: 580, y: 346, turn: -6 }) +
      sparkle(290, 84, 18) +
      sparkle(436, 78, 22),
  ),
  '10000/1728659913-results-in-profile-v2.png': scene(
    'teal',
    at(
      { x: 320, y: 320, scale: 0.86 },
      phone(
        box(0, 0, 276, 596, 0, decorative.cream[200]) +
          disc(236, 66, 24, '#FFD100') +
          disc(236, 59, 8, ink) +
          shape('M221 80a15 13 0 0 1 30 0z', ink) +
          [120, 214, 308]
            .map((y) =>
              card(
                18,
                y,
                240,
                78,
                disc(40, 39, 22, decorative.lime[400]) + box(78, 32, 120, 14, 7, decorative.cream[500]),
              ),
            )
            .join(''),
      ),
    ) +
      stroke('M590 60C540 40 500 60 470 92M470 92l6 -34M470 92l34 -6', ink, 8) +
      at({ x: 580, y: 420, scale: 0.66 }, lumo({ gaze: [-1, -1], leftArm: 150 })),
  ),
  '10000/1720610753-insights-report-preview.png': {
    width: 400,
    height: 320,
    // The banner's arrow covers the right side.
    body:
      card(
        0,
        30,
        200,
        250,
        box(26, 34, 120, 14, 7, decorative.cream[500]) +
          at({ x: 100, y: 150 }, halfRing(62, 18, 72)) +
          box(26, 186, 148, 12, 6, decorative.cream[500]) +
          box(26, 212, 100, 12, 6, decorative.cream[500]),
        18,
      ) + testKit(168, 236, 0.72),
  },
};
