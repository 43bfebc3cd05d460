/** The pictures that clubs open with. Their title lies over the left and the foot, so the food is at the upper right. */
import { clubs } from '../../../backend/kept/community.ts';
import { at, box, type Picture } from '../parts/kit.mts';
import { foods } from './foods.mts';

const side = 800;

export const clubPictures: Record<string, Picture> = Object.fromEntries(
  clubs.map(({ picture }) => {
    const { background, food } = foods[picture]!;
    const body = box(0, 0, side, side, 0, background) + at({ x: 345, y: -30, scale: 1.05 }, food);
    return [`${picture}.webp`, { width: side, height: side, body }];
  }),
);
