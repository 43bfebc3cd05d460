/** Dishes among the foods, seen from above, without a table. Seven of them are the dishes of recipes. */
import {
  chickenLeg,
  filletOutline,
  glazes,
  inBowl,
  inOvenDish,
  onPlate,
  pieces,
  stewed,
  whiteFillet,
} from '../parts/cooked.mts';
import { scattered, sector } from '../parts/ingredients.mts';
import { at, ball, box, disc, ellipse, shape, slant, stroke } from '../parts/kit.mts';
import { softShadow } from '../parts/table-top.mts';
import { recipeDishes } from './recipes/recipe-pictures.mts';

const mash = shape(
  'M-250 -20C-270 -170 -120 -230 0 -210C130 -230 250 -160 240 -20C250 90 130 140 0 130C-130 150 -250 90 -250 -20z',
  ball('#FFF8DC', '#F6E3A8', '#DDBB6A'),
);
const sausage = (y: number, turn: number) =>
  at(
    { x: 10, y, turn },
    stroke('M-170 14Q0 -26 170 14', '#00000030', 84, 'transform="translate(6 14)"') +
      stroke('M-170 10Q0 -30 170 10', '#8A431C', 80) +
      stroke('M-170 4Q0 -36 170 4', '#B9642E', 60) +
      stroke('M-110 -32l16 44M-20 -44l10 46M70 -40l8 46', '#5E2A10', 9, 'opacity="0.7"'),
  );
const meatball = (x: number, y: number) =>
  at(
    { x, y },
    softShadow(0, 0, 76, 76) +
      disc(0, 0, 80, ball('#B97A4A', '#7E4524', '#4A2410')) +
      stroke('M-44 -24q24 -34 60 -30', '#F2B98A', 10, 'opacity="0.5"'),
  );
const onionRing = (x: number, y: number, r: number) =>
  at(
    { x, y },
    disc(6, 14, r, 'none', 'stroke="#00000038" stroke-width="46"') +
      disc(0, 0, r, 'none', `stroke="${slant('#F2BE62', '#B9701F')}" stroke-width="46"`) +
      disc(0, 0, r - 8, 'none', 'stroke="#FFE3A0" stroke-width="8" opacity="0.7"'),
  );
/** The browned cheese on top of a bake. */
const crust = (color: string) =>
  box(-440, -300, 880, 600, 70, color) +
  Array.from({ length: 30 }, (_, spot) =>
    ellipse(
      Math.round(Math.cos(spot * 2.4) * 72 * Math.sqrt(spot + 1)),
      Math.round(Math.sin(spot * 2.4) * 46 * Math.sqrt(spot + 1)),
      30 + ((spot * 13) % 28),
      20 + ((spot * 7) % 18),
      '#C9762A',
      'opacity="0.45"',
    ),
  ).join('');

export const foodDishes: Record<string, string> = {
  'avocado-toast': recipeDishes['avocado-toast-with-egg']!.dish,
  'burrito-bowl': recipeDishes['chicken-burrito-bowl']!.dish,
  omelette: recipeDishes['mushroom-omelette-with-herbs']!.dish,
  paella: recipeDishes['prawn-paella-with-peas']!.dish,
  'poke-bowl': recipeDishes['salmon-rice-bowl-with-edamame']!.dish,
  ratatouille: recipeDishes['ratatouille-with-white-beans']!.dish,
  'stuffed-peppers': recipeDishes['peppers-stuffed-with-rice-and-beans']!.dish,
  'cauli-cheese': inOvenDish(
    glazes.blue,
    crust('#F4CE6A'),
    scattered(['cauliflower'], 30, { rx: 400, ry: 250, size: 3 }),
    box(-440, -300, 880, 600, 70, '#F2B93C', 'opacity="0.35"'),
  ),
  'fish-and-chips': onPlate(
    scattered(['cornstick'], 64, { y: 110, rx: 250, ry: 160, size: 2.9 }),
    at({ y: -110 }, whiteFillet(0, 0, -8)),
    at({ y: -110, turn: -8 }, shape(filletOutline, '#DE8E22', 'opacity="0.62"')),
    pieces(['lemon', 240, -200, 0, 2.1]),
    scattered(['pea'], 30, { x: -210, y: 30, rx: 66, size: 2.1 }),
  ),
  'fruit-salad': inBowl(
    'blue',
    disc(0, 0, 356, '#F6C46A'),
    scattered(['strawberry', 'kiwi', 'mango', 'blueberry', 'grape', 'orange', 'mango'], 74, {
      rx: 295,
      size: 2.1,
    }),
  ),
  lasagne: inOvenDish(
    glazes.coral,
    box(-444, -304, 888, 608, 72, '#B9301F'),
    at({ scale: 0.95 }, crust('#F6CC62')),
    stroke('M-150 -280V280M150 -280V280M-410 0H410', '#B9471F', 14, 'opacity="0.75"'),
    scattered(['basil'], 7, { rx: 240, ry: 150, size: 2.8 }),
  ),
  meatballs: inBowl(
    'white',
    stewed(['#F2604A', '#C9301F', '#8E1A12'], ['tomatoCube'], 40),
    ...[
      [-150, -130],
      [20, -190],
      [180, -90],
      [-200, 60],
      [-20, -10],
      [160, 110],
      [-60, 190],
    ].map(([x = 0, y = 0]) => meatball(x, y)),
    scattered(['basil'], 6, { rx: 180, size: 2.2 }),
  ),
  'onion-rings': onPlate(
    onionRing(-120, -110, 105),
    onionRing(130, -90, 95),
    onionRing(-110, 120, 92),
    onionRing(120, 130, 108),
    onionRing(0, 10, 88),
  ),
  'roast-dinner': onPlate(
    scattered(['newPotato'], 11, { x: -150, y: 130, rx: 120, ry: 110, size: 2.2 }),
    scattered(['greenBean'], 26, { x: 60, y: 200, rx: 130, ry: 70, size: 2.3 }),
    scattered(['carrot'], 16, { x: 200, y: 80, rx: 80, ry: 90, size: 2.1 }),
    at({ scale: 1.15 }, chickenLeg(-40, -100, -14)),
  ),
  'roast-vegetables': inBowl(
    'navy',
    disc(0, 0, 356, '#8A4A20'),
    sector(
      ['aubergine', 'courgette', 'redPepper', 'tomato', 'yellowPepper', 'courgette', 'aubergine'],
      100,
      0,
      360,
      0,
      310,
      5,
      2.1,
    ),
    scattered(['coriander'], 9, { rx: 260, size: 1.7 }),
  ),
  'sausage-and-mash': onPlate(
    mash,
    sausage(-70, -6),
    sausage(40, 4),
    scattered(['pea'], 60, { x: 10, y: 210, rx: 190, ry: 60, size: 2.1 }),
  ),
};
