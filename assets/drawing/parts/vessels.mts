/**
 * Bowls, plates, jars, bottles and glasses, seen from the side and slightly from above. Each is drawn in a square of
 * 512 × 512 and stands at a height of about 400.
 */
import { at, ball, box, disc, down, ellipse, shape, slant, stroke } from './kit.mts';
import { scattered, type Ingredient } from './ingredients.mts';

type Colors = [light: string, dark: string];

export const wood: Colors = ['#E9B872', '#A9682E'];
export const blue: Colors = ['#9CC4E8', '#4F7FC0'];
export const green: Colors = ['#B9D9B0', '#5E9A68'];
export const coral: Colors = ['#FFB59C', '#E2694C'];

export const redWine: Colors = ['#A8203C', '#5E0A1F'];

type Vessel = { glaze?: Colors; base?: string; count?: number; size?: number };

/** A bowl with a heap of ingredients. */
export function bowl(
  names: Ingredient[],
  { glaze = ['#FFFFFF', '#D9D3E6'], base = '#E9D9BC', count = 70, size = 1.5 }: Vessel = {},
) {
  const rim = { x: 256, y: 226, rx: 168, ry: 74 };
  return [
    shape('M88 226C90 330 150 408 256 408S422 330 424 226z', slant(...glaze)),
    ellipse(rim.x, rim.y, rim.rx, rim.ry, glaze[0]),
    ellipse(rim.x, rim.y + 4, rim.rx - 14, rim.ry - 11, glaze[1]),
    `<clipPath id="heap"><path d="M40 20H472V222H410A154 62 0 0 1 102 222H40z"/></clipPath><g clip-path="url(#heap)">`,
    ellipse(256, 222, 150, 66, base),
    scattered(names, Math.round(count * 0.6), { x: 256, y: 210, rx: 128, ry: 56, size }),
    scattered(names, Math.round(count * 0.2), { x: 256, y: 188, rx: 74, ry: 30, size, seed: 3 }),
    '</g>',
    stroke('M112 262C124 312 150 350 186 372', '#FFFFFF', 10, 'opacity="0.45"'),
  ].join('');
}

/** A bowl of something smooth, with a topping. */
export function creamy(
  color: Colors,
  toppings: Ingredient[] = [],
  { glaze = ['#FFFFFF', '#D9D3E6'] as Colors, count = 9, size = 1.35 } = {},
) {
  return [
    shape('M88 226C90 330 150 408 256 408S422 330 424 226z', slant(...glaze)),
    ellipse(256, 226, 168, 74, glaze[0]),
    ellipse(256, 230, 152, 62, ball(...color)),
    stroke('M150 236q50 34 112 20t98 -22M180 214q60 -22 120 -4', '#FFFFFF', 9, 'opacity="0.35"'),
    toppings.length > 0 ? scattered(toppings, count, { x: 256, y: 222, rx: 92, ry: 34, size }) : '',
    stroke('M112 262C124 312 150 350 186 372', '#FFFFFF', 10, 'opacity="0.45"'),
  ].join('');
}

/** Places a drawing on a flat plate. */
export const plate = (body: string) =>
  at(
    { x: -42, y: -56, scale: 1.165 },
    ellipse(256, 318, 200, 92, slant('#FFFFFF', '#D6D0E2')) +
      ellipse(256, 310, 194, 86, '#FFFFFF') +
      ellipse(256, 312, 150, 62, slant('#EFEBF5', '#FFFFFF')) +
      body,
  );

export const jar = (content: Colors, lid: Colors) =>
  [
    box(150, 150, 212, 256, 44, slant(...content)),
    box(150, 150, 212, 256, 44, '#FFFFFF', 'opacity="0.14"'),
    box(172, 236, 168, 104, 16, '#FFFDF6'),
    disc(256, 288, 30, slant(...content)),
    box(160, 100, 192, 62, 18, down(...lid)),
    stroke('M176 190v24', '#FFFFFF', 14, 'opacity="0.5"'),
  ].join('');

export const bottle = (content: Colors, cap: string) =>
  [
    shape(
      'M222 96h68v76c0 30 46 40 46 96v112a30 30 0 0 1 -30 30h-100a30 30 0 0 1 -30 -30V268c0 -56 46 -66 46 -96z',
      slant(...content),
    ),
    box(216, 70, 80, 44, 12, cap),
    box(176, 284, 160, 78, 8, '#FFFDF6'),
    disc(256, 323, 24, slant(...content)),
    stroke('M200 250c4 -20 16 -32 28 -44', '#FFFFFF', 12, 'opacity="0.5"'),
  ].join('');

export const glass = (drink: Colors, extra = '') =>
  [
    shape('M160 110h192l-22 266a36 36 0 0 1 -36 34h-76a36 36 0 0 1 -36 -34z', '#FFFFFF', 'opacity="0.75"'),
    shape('M171 164h170l-18 206a26 26 0 0 1 -26 26h-82a26 26 0 0 1 -26 -26z', down(...drink)),
    ellipse(256, 164, 85, 14, drink[0]),
    extra,
    ellipse(256, 110, 96, 16, 'none', 'stroke="#FFFFFF" stroke-width="7"'),
    stroke('M194 200l10 130', '#FFFFFF', 12, 'opacity="0.5"'),
  ].join('');

export const wineGlass = (wine: Colors) =>
  [
    ellipse(256, 396, 76, 15, slant('#FFFFFF', '#C9D6E4')),
    shape('M246 270h20q-4 60 10 122h-40q14 -62 10 -122z', slant('#FFFFFF', '#C9D6E4')),
    shape('M182 78C160 170 158 282 256 286S352 170 330 78z', '#FFFFFF', 'opacity="0.75"'),
    shape('M175 172C176 230 196 274 256 276S336 230 337 172z', down(...wine)),
    ellipse(256, 172, 81, 13, wine[0]),
    ellipse(256, 78, 74, 13, 'none', 'stroke="#FFFFFF" stroke-width="7"'),
    stroke('M194 128C188 180 194 222 214 246', '#FFFFFF', 11, 'opacity="0.5"'),
  ].join('');

export const tin = (content: string) =>
  [
    shape('M100 210V330C100 372 170 402 256 402S412 372 412 330V210z', slant('#F4F6FA', '#A9B1C4')),
    shape(
      'M100 246V322C100 364 170 394 256 394S412 364 412 322V246C412 288 342 318 256 318S100 288 100 246z',
      slant('#5B9BD8', '#2F62A8'),
    ),
    ellipse(256, 210, 156, 66, '#F4F6FA'),
    ellipse(256, 212, 140, 55, '#C98F74'),
    content,
  ].join('');
