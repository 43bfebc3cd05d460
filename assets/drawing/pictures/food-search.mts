/** Pictures for searches without results, and for links to saved foods and recipes. */
import { at, box, decorative, disc, emoji, shape, stroke, type Picture } from '../parts/kit.mts';
import { card, ink, patch, sparkle } from '../parts/props.mts';

const heart = (scale: number) =>
  at(
    { scale },
    shape(
      'M0 34C-14 24 -38 8 -38 -12C-38 -28 -26 -36 -16 -36C-8 -36 -3 -32 0 -26C3 -32 8 -36 16 -36C26 -36 38 -28 38 -12C38 8 14 24 0 34z',
      '#F2556B',
    ),
  );

const lens = (inside: string) =>
  stroke('M46 46L84 84', ink, 18) + disc(0, 0, 64, '#FFFFFF', `stroke="${ink}" stroke-width="11"`) + inside;

const lines = (x: number, y: number, widths: number[]) =>
  widths.map((width, place) => box(x, y + place * 20, width, 9, 4.5, decorative.cream[500])).join('');

const recipeCard = card(
  -56,
  -72,
  112,
  144,
  emoji('pot-of-food', 64, { x: 56, y: 46 }) + lines(18, 88, [76, 58]),
  14,
);

const emptyPlate =
  disc(120, 124, 66, '#5B3A1E', 'opacity="0.1"') +
  disc(120, 118, 66, '#FFFFFF') +
  disc(120, 118, 44, '#FFFFFF', `stroke="${decorative.cream[400]}" stroke-width="4"`) +
  stroke('M30 64V96M22 64V84C22 94 38 94 38 84V64M30 94V176', ink, 5) +
  stroke('M210 176V64C196 72 196 108 210 116', ink, 5);

const chip = (x: number, y: number, width: number, color: string) =>
  box(x, y, width, 34, 17, color) + box(x + 16, y + 13, width - 32, 8, 4, '#FFFFFF');

export const foodSearchPictures: Record<string, Picture> = {
  'favourites/favourites-empty.png': {
    width: 450,
    height: 540,
    body:
      patch(225, 290, 420, 420, 'pink') +
      at({ x: 225, y: 330, scale: 2.1 }, emoji('green-salad', 130)) +
      at({ x: 225, y: 132, scale: 1.35 }, heart(1)) +
      at({ x: 118, y: 190, turn: -14 }, heart(0.6)) +
      at({ x: 330, y: 184, turn: 14 }, heart(0.72)) +
      sparkle(374, 110, 18) +
      sparkle(84, 116, 13),
  },
  'favourites/my-foods.png': {
    width: 192,
    height: 192,
    body:
      emoji('red-apple', 112, { x: 82, y: 86 }) +
      emoji('avocado', 92, { x: 134, y: 128 }) +
      at({ x: 150, y: 48, turn: 12 }, heart(0.5)),
  },
  'favourites/my-recipes.png': {
    width: 192,
    height: 192,
    body: at({ x: 92, y: 104, turn: -6 }, recipeCard) + at({ x: 150, y: 46, turn: 12 }, heart(0.5)),
  },
  'food-search/suggest-filter.png': {
    width: 192,
    height: 192,
    body:
      patch(96, 100, 180, 168, 'teal') +
      chip(22, 52, 68, decorative.teal[500]) +
      chip(98, 52, 56, decorative.purple[400]) +
      chip(22, 98, 88, decorative.cream[500]) +
      disc(136, 122, 30, ink) +
      stroke('M122 122H150M136 108V136', '#FFFFFF', 7) +
      sparkle(160, 34, 12),
  },
  'food-search/meals-none-found.png': {
    width: 240,
    height: 240,
    body: box(0, 0, 240, 240, 0, decorative.cream[300]) + emptyPlate,
  },
  'food-search/search-recents-empty.png': {
    width: 516,
    height: 300,
    body:
      patch(258, 160, 470, 260, 'teal') +
      emoji('carrot', 84, { x: 108, y: 176 }) +
      emoji('bread', 84, { x: 414, y: 180 }) +
      at({ x: 248, y: 128, scale: 1.1 }, lens(emoji('tomato', 74))) +
      sparkle(372, 74, 16) +
      sparkle(146, 82, 12),
  },
};
