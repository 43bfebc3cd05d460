/** Pictures for members who add a food of their own to the database. */
import { at, box, disc, down, emoji, ring, slant, stroke, type Hue, type Picture } from '../parts/kit.mts';
import { lumo } from '../parts/lumo.mts';
import { barcode, groundShadow, ink, patch, sparkle, text, tick, viewfinder } from '../parts/props.mts';

const medicine =
  box(-44, -88, 88, 30, 9, slant('#FFFFFF', '#D9E2E6')) +
  box(-54, -60, 108, 128, 20, slant('#F6A35A', '#D9682B')) +
  box(-54, -22, 108, 58, 0, '#FFFFFF') +
  box(-8, -14, 16, 42, 4, '#30A566') +
  box(-21, -1, 42, 16, 4, '#30A566');

const pill =
  box(-38, -17, 76, 34, 17, '#FFFFFF') +
  box(-38, -17, 38, 34, 17, '#5DA99A') +
  box(-17, -17, 17, 34, 0, '#5DA99A');

const pack =
  box(-62, -84, 124, 172, 18, slant('#FFE073', '#F2B32B')) +
  box(-62, -84, 124, 34, 18, '#FFFFFF', 'opacity="0.35"') +
  box(-44, -34, 88, 74, 12, '#FFFFFF') +
  emoji('strawberry', 52, { y: 2 }) +
  at({ x: -32, y: 54 }, barcode(64, 22));

const camera =
  box(-58, -40, 116, 84, 20, slant('#4B4F60', '#242838')) +
  box(-24, -54, 48, 24, 10, '#4B4F60') +
  disc(0, 3, 30, '#FFFFFF') +
  disc(0, 3, 24, ring([0, '#BFE3F7'], [1, '#3B6FA8'])) +
  disc(-8, -6, 6, '#FFFFFF', 'opacity="0.8"') +
  disc(40, -22, 5, '#FFD100');

const plus =
  disc(0, 0, 27, '#FFFFFF') +
  disc(0, 0, 22, down('#5DCB8D', '#30A566')) +
  stroke('M-10 0H10M0 -10V10', '#FFFFFF', 6);

const BACK_WIDTH = 150;
const lineOf = (y: number, width: number, opacity = 0.35) =>
  box(-58, y, width, 8, 4, ink, `opacity="${opacity}"`);

/** The back of a pack. `print` is drawn on it. */
const backOfPack = (print: string) =>
  box(-BACK_WIDTH / 2, -106, BACK_WIDTH, 212, 20, slant('#FFE073', '#F2B32B')) +
  box(-66, -92, 132, 184, 12, '#FFFFFF') +
  print;

const nutritionTable = [0, 1, 2, 3, 4]
  .map((row) => {
    const y = -44 + row * 24;
    return (
      lineOf(y, 56 - (row % 2) * 12) + box(34, y, 24, 8, 4, ink, 'opacity="0.6"') + lineOf(y + 15, 116, 0.1)
    );
  })
  .join('');

const ingredientLines = [112, 104, 116, 96, 110, 62]
  .map((width, row) => lineOf(-46 + row * 21, width))
  .join('');

const heading = (label: string) =>
  text(-58, -62, label, { size: 20, font: 'SemiBold', fill: ink, anchor: 'start' });

/** The part of the pack that the member should photograph, in a viewfinder. */
const step = (hue: Hue, subject: string): Picture => ({
  width: 502,
  height: 388,
  body:
    patch(251, 198, 470, 352, hue) +
    groundShadow(251, 326, 130) +
    at({ x: 251, y: 196 }, subject) +
    at({ x: 251, y: 196 }, viewfinder(270, 290, ink)),
});

export const foodSubmissionPictures: Record<string, Picture> = {
  'unscored-item.png': {
    width: 300,
    height: 240,
    body:
      patch(150, 122, 280, 214, 'cream') +
      groundShadow(134, 206, 84) +
      at({ x: 130, y: 130, turn: -4 }, medicine) +
      at({ x: 218, y: 186, turn: -22 }, pill) +
      disc(212, 74, 32, '#FFFFFF') +
      text(212, 88, '?', { size: 42, font: 'SemiBold', fill: ink, anchor: 'middle' }),
  },
  'ugc-intro.png': {
    width: 360,
    height: 360,
    body:
      patch(180, 184, 340, 320, 'teal') +
      groundShadow(180, 300, 120) +
      at({ x: 140, y: 196, turn: -7, scale: 1.16 }, pack) +
      at({ x: 242, y: 232, turn: 6 }, camera) +
      at({ x: 228, y: 96 }, plus) +
      sparkle(70, 82, 15) +
      sparkle(306, 150, 12),
  },
  'ugc-barcode.png': step(
    'teal',
    backOfPack(
      at({ x: -50, y: -40 }, barcode(100, 74)) +
        text(0, 62, '5 010203 040506', { size: 13, fill: ink, anchor: 'middle' }),
    ),
  ),
  'ugc-nutrition-info.png': step('purple', backOfPack(heading('Nutrition') + nutritionTable)),
  'ugc-nutrition-facts.png': step(
    'purple',
    backOfPack(
      text(0, -62, 'Nutrition Facts', { size: 16, font: 'SemiBold', fill: ink, anchor: 'middle' }) +
        box(-58, -54, 116, 7, 0, ink) +
        at({ y: 8 }, nutritionTable),
    ),
  ),
  'ugc-ingredients.png': step('lime', backOfPack(heading('Ingredients') + ingredientLines)),
  'ugc-front-of-pack.png': step('orange', at({ scale: 1.25 }, pack)),
  'ugc-submit.png': {
    width: 502,
    height: 388,
    body:
      patch(251, 198, 470, 352, 'cream') +
      groundShadow(251, 340, 150) +
      at({ x: 186, y: 340, scale: 0.76 }, lumo({ eyes: 'happy', mouth: 'laugh', rightArm: 100 })) +
      at({ x: 356, y: 232, turn: 6 }, pack) +
      tick(410, 150, 30) +
      sparkle(84, 96, 15) +
      sparkle(300, 70, 12),
  },
};
