/** The kinds of food that have the same score for everyone. */
import { at, box, shape, stroke, type Picture } from '../parts/kit.mts';
import { jar } from '../parts/vessels.mts';
import { foods, picture } from './foods.mts';

const capsule = (x: number, y: number, turn: number, light: string, dark: string) =>
  at(
    { x, y, turn },
    box(-130, -52, 260, 104, 52, light) +
      shape('M0 -52H78a52 52 0 0 1 0 104H0z', dark) +
      stroke('M-78 -26H70', '#FFFFFF', 12, 'opacity="0.6"'),
  );

const drawings: Record<string, Picture | undefined> = {
  alcohol: foods.wine,
  tea_coffee: foods.coffee,
  water: foods.water,
  diet_drinks: foods['soft-drink'],
  herbs_and_spices: foods.herbs,
  sweeteners: foods.honey,
  salt: foods.salt,
  supplements: picture(
    'lime',
    capsule(240, 176, -24, '#FFE3B8', '#F2A541') + capsule(282, 330, 14, '#D5E6DA', '#58996D'),
  ),
  fiber_protein_powders: picture('cream', jar(['#E9D9BC', '#B98E54'], ['#4F7FC0', '#2D3246'])),
};

export const scoreDisclaimerPictures: Record<string, Picture> = Object.fromEntries(
  Object.entries(drawings).flatMap(([name, drawing]) =>
    drawing ? [[`${name}.png`, { ...drawing, pixels: 168 }]] : [],
  ),
);
