import {
  dollop,
  flatbread,
  glazes,
  inBowl,
  on,
  onPlate,
  onTray,
  pieces,
  stewed,
  tangle,
  type Served,
} from '../../parts/cooked.mts';
import { fanned, scattered, sector, type Ingredient } from '../../parts/ingredients.mts';
import { at, disc, slant, stroke } from '../../parts/kit.mts';
import { chopsticks, dressing, forkBeside, one, row, smooth, spoonBeside } from '../../parts/table-top.mts';

/** A mixed salad: leaves below, and everything else scattered over them. */
const tossed = (base: string, names: Ingredient[], count: number, size = 1.9, seed = 7) =>
  disc(0, 0, 356, base) + scattered(names, count, { rx: 305, size, seed });

const salads: Record<string, Served> = {
  'chickpea-salad-with-feta': on(
    'sky',
    inBowl(
      'wood',
      tossed(
        '#8DB35A',
        ['chickpea', 'cucumber', 'tomato', 'chickpea', 'redPepper', 'chickpea', 'olive'],
        130,
        1.8,
      ),
      scattered(['feta', 'feta', 'coriander'], 36, { rx: 290, size: 1.8, seed: 4 }),
    ),
    forkBeside,
  ),
  'tuna-and-white-bean-salad': on(
    'sage',
    inBowl(
      'blue',
      disc(0, 0, 356, '#6FA836'),
      scattered(['lettuce', 'spinach'], 24, { rx: 290, size: 1.7 }),
      scattered(['whiteBean', 'whiteBean', 'tomato', 'redOnion'], 74, { rx: 285, size: 1.8, seed: 3 }),
      scattered(['tunaFlake'], 20, { rx: 230, size: 2.4, seed: 5 }),
      one('lemon', 215, -190, 0, 2.1),
    ),
    forkBeside,
  ),
  'quinoa-salad-with-pomegranate': on(
    'rose',
    inBowl(
      'navy',
      disc(0, 0, 356, '#DDC08A'),
      scattered(['quinoa'], 900, { rx: 340, size: 1.8 }),
      scattered(['cucumber', 'chickpea', 'almond', 'chickpea'], 44, { rx: 300, size: 1.6 }),
      scattered(['pomegranate'], 110, { rx: 310, size: 2, seed: 4 }),
      scattered(['coriander'], 18, { rx: 290, size: 1.7, seed: 9 }),
    ),
    spoonBeside,
  ),
  'chicken-and-kale-caesar': on(
    'honey',
    inBowl(
      'white',
      disc(0, 0, 356, '#4F8035'),
      scattered(['kale', 'lettuce', 'kale'], 34, { rx: 290, size: 1.9 }),
      row('chicken', 6, [-190, -90], [190, -60], 78, 3),
      scattered(['crouton', 'parmesan', 'crouton'], 22, { y: 140, rx: 250, ry: 120, size: 2, seed: 9 }),
      dressing('M-240 -40q60 -60 120 0t120 0t120 0t110 -10M-200 150q60 -60 120 0t120 0t120 0'),
    ),
    forkBeside,
  ),
  'potato-and-green-bean-salad-with-tuna': on(
    'cream',
    onPlate(
      scattered(['lettuce'], 14, { rx: 250, size: 1.8 }),
      sector(['greenBean'], 26, 190, 260, 70, 265, 4, 2),
      sector(['newPotato'], 9, 270, 350, 110, 260, 4, 2.2),
      sector(['tomato', 'olive'], 14, -5, 55, 100, 260, 4, 1.8),
      sector(['egg'], 5, 65, 125, 130, 240, 4, 2.2),
      sector(['newPotato', 'olive'], 9, 130, 185, 110, 250, 8, 2),
      scattered(['tunaFlake'], 18, { rx: 105, size: 2.4 }),
      scattered(['coriander'], 8, { rx: 230, size: 1.4, seed: 4 }),
    ),
    forkBeside,
  ),
  'beetroot-and-lentil-salad-with-walnuts': on(
    'lilac',
    inBowl(
      'cream',
      disc(0, 0, 356, '#7D6B2E'),
      scattered(['lentil'], 420, { rx: 335, size: 1.8 }),
      scattered(['lettuce', 'spinach'], 14, { rx: 290, size: 1.4, seed: 3 }),
      scattered(['beetroot', 'beetroot', 'walnut'], 62, { rx: 290, size: 2.1 }),
      fanned('apple', 5, 215, 325, 215, 2.4),
    ),
    forkBeside,
  ),
  'watermelon-salad-with-feta-and-herbs': on(
    'sage',
    inBowl(
      'white',
      disc(0, 0, 356, '#F6C9C4'),
      scattered(['watermelon', 'watermelon', 'cucumber', 'watermelon'], 40, { rx: 290, size: 2.5 }),
      scattered(['feta', 'feta', 'basil', 'pumpkinSeed'], 50, { rx: 290, size: 1.9, seed: 4 }),
    ),
    forkBeside,
  ),
  'warm-couscous-with-halloumi': on(
    'clay',
    onPlate(
      disc(0, 0, 290, '#EBC671'),
      scattered(['couscous'], 900, { rx: 285, size: 1.9 }),
      scattered(['courgette', 'redPepper', 'chickpea', 'chickpea'], 40, { rx: 250, size: 1.8 }),
      pieces(
        ['halloumi', -110, -100, -14, 2],
        ['halloumi', 105, -95, 10, 2],
        ['halloumi', -90, 95, 8, 2],
        ['halloumi', 115, 100, -10, 2],
      ),
      scattered(['coriander'], 12, { rx: 240, size: 1.6 }),
    ),
    forkBeside,
  ),
};

const swirl = (colour: string) =>
  stroke(
    'M-240 20C-250 -190 220 -220 240 0C250 190 -160 190 -160 10C-150 -110 130 -120 140 0',
    colour,
    26,
    'opacity="0.95"',
  );

const soups: Record<string, Served> = {
  'red-lentil-soup-with-lemon': on(
    'sage',
    inBowl(
      'blue',
      smooth(352, '#FFC070', '#F08F34', '#C25E16'),
      scattered(['redLentil'], 130, { rx: 320, size: 1.7 }),
      scattered(['carrot'], 12, { rx: 270, size: 1.4 }),
      pieces(['lemon', -10, -20, 0, 2.6]),
      scattered(['coriander'], 14, { rx: 210, size: 1.8, seed: 4 }),
    ),
    spoonBeside,
  ),
  'roast-carrot-and-ginger-soup': on(
    'slate',
    inBowl(
      'white',
      smooth(352, '#FFA84A', '#F4801E', '#C4560C'),
      swirl('#FFF3DC'),
      scattered(['pumpkinSeed'], 30, { rx: 95, size: 2.4 }),
      scattered(['coriander'], 5, { rx: 90, size: 1.8, seed: 4 }),
    ),
    spoonBeside,
  ),
  'tuscan-bean-soup-with-kale': on(
    'clay',
    inBowl(
      'green',
      stewed(
        ['#F2B45E', '#DB8A34', '#A85A18'],
        ['whiteBean', 'carrot', 'kale', 'whiteBean', 'tomatoCube', 'celery'],
        80,
      ),
      scattered(['whiteBean', 'kale', 'whiteBean', 'carrot'], 26, { rx: 280, size: 1.8, seed: 4 }),
    ),
    spoonBeside,
  ),
  'fish-and-potato-soup': on(
    'sky',
    inBowl(
      'navy',
      stewed(['#FFFBEE', '#F6E6C2', '#DBC08A'], ['potato', 'whiteFish', 'kernel', 'potato', 'kernel'], 60),
      scattered(['whiteFish', 'potato', 'kernel', 'kernel'], 26, { rx: 270, size: 2, seed: 4 }),
      scattered(['coriander'], 15, { rx: 270, size: 1.6, seed: 9 }),
    ),
    spoonBeside,
  ),
  'mushroom-ramen-with-tofu': on(
    'walnut',
    inBowl(
      'coral',
      smooth(352, '#C98A44', '#9A5A20', '#5E3210'),
      at({ x: 10, y: 20 }, tangle(280, 76, '#FFDF8E', '#C98F30')),
      sector(['mushroom'], 9, 185, 265, 120, 290, 4, 2.3),
      sector(['tofu'], 8, 280, 345, 130, 280, 4, 2.4),
      sector(['spinach'], 8, 0, 70, 130, 290, 4, 2),
      sector(['kernel'], 70, 95, 165, 130, 300, 4, 2.1),
      scattered(['springOnion'], 12, { rx: 100, size: 1.6 }),
    ),
    chopsticks('#D9A25C'),
  ),
  'spiced-pea-soup-with-yoghurt': on(
    'cream',
    inBowl(
      'white',
      smooth(352, '#B9D95E', '#84B234', '#4F7F1C'),
      swirl('#FFFFFF'),
      scattered(['pea'], 22, { rx: 100, size: 2.2 }),
      scattered(['coriander'], 6, { rx: 200, size: 1.8, seed: 4 }),
    ),
    spoonBeside,
  ),
  'chilled-tomato-and-pepper-soup': on(
    'sky',
    inBowl(
      'cream',
      smooth(352, '#FF7A5A', '#E2402A', '#A81E14'),
      scattered(['tomatoCube', 'cucumber', 'yellowPepper', 'crouton', 'tomatoCube'], 30, {
        rx: 150,
        size: 1.6,
      }),
      scattered(['basil'], 5, { rx: 100, size: 2 }),
      stroke('M-240 -60q60 90 30 180M200 -160q70 110 20 250', '#FFD75E', 9, 'opacity="0.7"'),
    ),
    spoonBeside,
  ),
};

const sides: Record<string, Served> = {
  'red-cabbage-slaw': on(
    'honey',
    inBowl(
      'white',
      disc(0, 0, 356, '#7A3A86'),
      scattered(['redCabbage', 'redCabbage', 'carrotStick', 'redCabbage', 'cornstick'], 260, {
        rx: 320,
        size: 1.8,
      }),
      scattered(['sunflowerSeed'], 50, { rx: 290, size: 2, seed: 4 }),
      scattered(['coriander'], 6, { rx: 200, size: 1.8 }),
    ),
    forkBeside,
  ),
  'green-beans-with-almonds': on(
    'clay',
    onPlate(
      scattered(['greenBean'], 90, { rx: 235, ry: 225, size: 2.7 }),
      scattered(['flakedAlmond'], 30, { rx: 210, size: 1.8, seed: 4 }),
      one('lemon', 215, 215, 0, 2),
    ),
    forkBeside,
  ),
  'roast-broccoli-with-garlic': on(
    'stone',
    onTray(
      scattered(['broccoli'], 44, { rx: 430, ry: 290, size: 2.9 }),
      scattered(['parmesan', 'flakedAlmond'], 40, { rx: 430, ry: 290, size: 1.3, seed: 4 }),
      one('lemon', 400, 270, 0, 2.3),
    ),
  ),
  'cucumber-yoghurt-with-herbs': on(
    'sage',
    at({ x: 1020, y: 190 }, flatbread(220)) +
      inBowl(
        'blue',
        smooth(352, '#FFFFFF', '#F4F8EA', '#D5DFC4'),
        scattered(['cucumber'], 17, { rx: 255, size: 2 }),
        disc(0, 0, 200, '#FFFFFF', 'opacity="0.5"'),
        fanned('cucumber', 6, 200, 340, 120, 2),
        scattered(['coriander'], 20, { rx: 260, size: 1.6, seed: 4 }),
        stroke('M-220 80q100 90 220 30t200 0', '#C9C23A', 11, 'opacity="0.7"'),
      ),
  ),
  'sweet-potato-wedges': on(
    'sky',
    onTray(
      scattered(['wedge'], 46, { x: -70, rx: 340, ry: 265, size: 2.9 }),
      at(
        { x: 360, y: 160 },
        disc(8, 16, 150, '#2A180A', 'opacity="0.25"') +
          disc(0, 0, 150, slant(...glazes.blue)) +
          disc(0, 0, 128, '#FFFFFF'),
      ),
      dollop(360, 160, 100),
      pieces(['coriander', 360, 160, 0, 2], ['lime', 400, -230, 0, 2.3]),
    ),
  ),
};
export const saladsAndSoups = { ...salads, ...soups, ...sides };
