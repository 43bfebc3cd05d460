/** Pictures of the onboarding that are part of the app. */
import { at, box, decorative, disc, down, emoji, type Picture } from '../../parts/kit.mts';
import { lumo } from '../../parts/lumo.mts';
import {
  bolt,
  card,
  confetti,
  groundShadow,
  halfRing,
  moon,
  patch,
  sparkle,
  standing,
  sun,
  text,
  tick,
} from '../../parts/props.mts';
import { blue, bowl, coral, creamy } from '../../parts/vessels.mts';
import { onHill, square, envelope } from './scenes.mts';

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
