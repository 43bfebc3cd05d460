/** Screens of the app, for phones in pictures. */
import { at, box, decorative, disc, slant } from '../../parts/kit.mts';
import { card, halfRing, scorePill, text, viewfinder } from '../../parts/props.mts';
import { blue, bowl, plate } from '../../parts/vessels.mts';
import { foods } from '../foods.mts';
import { thumbnail } from './scenes.mts';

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

export const mealScreen =
  at({ x: 0, y: -40, scale: 276 / 512 }, foods['salad']!.body) +
  box(0, 214, 276, 400, 26, '#FFFFFF') +
  text(18, 258, 'Rainbow salad', { size: 25, font: 'Nantes' }) +
  scorePill(232, 250, 90) +
  ingredients([
    ['avocado', 'Avocado', 100],
    ['chickpeas', 'Chickpeas', 90],
    ['tomato', 'Tomatoes', 90],
    ['feta', 'Feta', 60],
  ]);

export const rechargeScreen = (score: number) =>
  text(138, 76, 'Recharge', { size: 24, font: 'Nantes', anchor: 'middle' }) +
  at(
    { x: 138, y: 212 },
    halfRing(96, 22, score) + text(0, -10, String(score), { size: 62, anchor: 'middle', font: 'Light' }),
  ) +
  (
    [
      ['avocado', 'High-quality fats', 78],
      ['chickpeas', 'Healthy protein', 92],
      ['tomato', 'Plant diversity', 64],
    ] as const
  )
    .map(([food, label, amount], place) =>
      card(
        16,
        250 + place * 106,
        244,
        92,
        thumbnail(food, 18, 20, 52, `driver${place}`) +
          text(84, 40, label, { size: 18 }) +
          box(84, 54, 140, 10, 5, decorative.cream[300]) +
          box(84, 54, (140 * amount) / 100, 10, 5, '#C0D904'),
        18,
      ),
    )
    .join('');

export const snapScreen =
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
