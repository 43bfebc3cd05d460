/** The pictures that clubs open with. Their title lies over the left and the foot, so the food is at the upper right. */
import { at, box, type Picture } from '../parts/kit.mts';
import { foods } from './foods.mts';

const side = 800;

/** Foods that stand for clubs in `backend/kept/community.ts`. */
const names = [
  'apple',
  'avocado',
  'banana',
  'bread',
  'broccoli',
  'carrot',
  'edamame',
  'honey',
  'kefir',
  'kimchi',
  'mixed-nuts',
  'oats',
  'olive-oil',
  'orange',
  'pancakes',
  'pasta',
  'pear',
  'pie',
  'salad',
  'sauerkraut',
  'strawberries',
  'tea',
  'tofu',
  'yoghurt',
];

export const clubPictures: Record<string, Picture> = Object.fromEntries(
  names.map((name) => {
    const { background, food } = foods[name]!;
    const body = box(0, 0, side, side, 0, background) + at({ x: 345, y: -30, scale: 1.05 }, food);
    return [`${name}.webp`, { width: side, height: side, body }];
  }),
);
