import {
  dollop,
  flatbread,
  inBowl,
  inPan,
  on,
  onBoard,
  onPlate,
  pancake,
  pieces,
  ryeSlice,
  type Served,
} from '../../parts/cooked.mts';
import { fanned, scattered, sector } from '../../parts/ingredients.mts';
import { at, ball, ellipse, shape, stroke } from '../../parts/kit.mts';
import { forkBeside, one, row, smooth, spoonBeside, toast } from '../../parts/table-top.mts';

const avocadoMash = shape(
  'M-180 -160C-190 -210 -90 -214 0 -206C100 -214 196 -206 184 -150C206 -60 196 100 184 160C170 206 90 198 0 200S-176 200 -188 156C-204 60 -200 -90 -180 -160z',
  ball('#D8E88A', '#A9CB52', '#86AE38'),
);

const porridge =
  smooth(348, '#FFF6E0', '#EFDAAE', '#D2B27A') + scattered(['oat'], 120, { rx: 320, size: 1.7 });

export const breakfasts: Record<string, Served> = {
  'overnight-oats-with-berries': on(
    'sky',
    inBowl(
      'blue',
      porridge,
      scattered(['chia'], 90, { rx: 310, size: 1.8 }),
      sector(['blueberry'], 30, 180, 285, 90, 315, 5, 1.9),
      sector(['raspberry'], 18, 295, 400, 90, 310, 6, 1.9),
      sector(['walnut'], 11, 55, 165, 120, 300, 7, 1.8),
    ),
    spoonBeside,
  ),
  'apple-and-ginger-porridge': on(
    'clay',
    inBowl(
      'cream',
      porridge,
      fanned('apple', 7, 195, 345, 235, 3.1),
      fanned('apple', 5, 215, 325, 130, 2.8),
      sector(['pumpkinSeed'], 34, 25, 155, 130, 300, 4, 2.2),
      stroke('M-230 60q120 70 230 20t230 -10', '#B9661A', 14, 'opacity="0.6"'),
    ),
    spoonBeside,
  ),
  'yoghurt-bowl-with-seeds': on(
    'lilac',
    inBowl(
      'white',
      smooth(352, '#FFFFFF', '#FBF8F2', '#E6DFD2'),
      sector(['strawberry'], 10, 185, 300, 90, 300, 5, 2.3),
      sector(['blueberry'], 18, 310, 400, 100, 305, 6, 1.9),
      sector(['hazelnut', 'pumpkinSeed', 'pumpkinSeed'], 50, 60, 165, 110, 310, 7, 2),
      scattered(['chia'], 60, { rx: 120, size: 2 }),
    ),
    spoonBeside,
  ),
  'berry-smoothie-bowl': on(
    'rose',
    inBowl(
      'wood',
      smooth(352, '#A8538F', '#7A2A6E', '#4C1650'),
      row('banana', 7, [-235, -60], [235, -60], 0, 2.5),
      sector(['blueberry', 'raspberry', 'blueberry'], 28, 200, 340, 160, 320, 6, 1.9),
      sector(['oat', 'hazelnut', 'oat', 'oat'], 80, 20, 160, 90, 310, 6, 1.8),
      scattered(['chia'], 80, { y: 60, rx: 220, ry: 120, size: 2 }),
    ),
    spoonBeside,
  ),
  'coconut-chia-pudding-with-mango': on(
    'sage',
    inBowl(
      'cream',
      smooth(352, '#FFFFFF', '#F2EEE8', '#D9D2C8'),
      scattered(['chia'], 620, { rx: 335, size: 2.1 }),
      sector(['mango'], 46, 175, 365, 40, 310, 5, 2.1),
      sector(['coconut'], 30, 30, 150, 110, 290, 5, 1.7),
      pieces(['lime', 170, 190, 20, 2.3]),
      scattered(['pumpkinSeed'], 16, { x: -110, y: 170, rx: 110, ry: 80, size: 2 }),
    ),
    spoonBeside,
  ),
  'toasted-oats-with-raspberries': on(
    'rose',
    inBowl(
      'blue',
      smooth(352, '#FFFFFF', '#FBF8F2', '#E6DFD2'),
      sector(['granola', 'oat', 'oat', 'flakedAlmond'], 120, 100, 280, 20, 325, 6, 1.9),
      sector(['raspberry'], 28, 285, 440, 70, 310, 5, 2),
      stroke('M-180 -190q120 120 60 220t180 140', '#E39A24', 12, 'opacity="0.75"'),
    ),
    spoonBeside,
  ),
  'green-shakshuka': on(
    'cream',
    inPan(
      ellipse(0, 0, 362, 362, ball('#8DB84A', '#55852E', '#2E5A24')),
      scattered(['spinach', 'pea', 'pea', 'spinach', 'pea', 'coriander'], 130, { rx: 325, size: 1.7 }),
      pieces(
        ['friedEgg', -140, -130, 0, 2],
        ['friedEgg', 150, -120, 60, 2],
        ['friedEgg', -130, 150, 130, 2],
        ['friedEgg', 155, 150, 210, 2],
      ),
      scattered(['feta', 'coriander'], 30, { rx: 310, size: 1.3, seed: 4 }),
    ),
  ),
  'avocado-toast-with-egg': on(
    'stone',
    onPlate(
      at(
        { turn: -8, scale: 1.05 },
        toast(
          avocadoMash +
            scattered(['spinach'], 7, { rx: 150, ry: 140, size: 1.7 }) +
            pieces(['egg', -80, -70, 10, 2.6], ['egg', 80, -20, 60, 2.6], ['egg', -50, 100, -20, 2.6]) +
            scattered(['sunflowerSeed'], 34, { rx: 165, ry: 155, size: 1.7 }),
        ),
      ),
    ),
    one('lemon', 1070, 730, 0, 2.6),
  ),
  'banana-oat-pancakes': on(
    'honey',
    onPlate(
      pancake(-105, 70),
      pancake(100, 80),
      pancake(0, -60),
      dollop(-10, -70, 86),
      pieces(
        ['banana', -150, 20, 0, 2.2],
        ['banana', -110, 105, 20, 2.2],
        ['banana', -30, 150, 50, 2.2],
        ['raspberry', 10, -80, 0, 2.1],
        ['raspberry', 110, 40, 0, 2.1],
        ['raspberry', 150, -40, 40, 2.1],
        ['raspberry', 90, 130, 70, 2.1],
        ['raspberry', -50, -95, 70, 2.1],
      ),
    ),
    forkBeside,
  ),
  'scrambled-tofu-on-rye': on(
    'sage',
    onBoard(
      ryeSlice(
        -230,
        0,
        -7,
        scattered(['tofu', 'tofu', 'mushroom', 'tofu', 'spinach', 'tomatoCube'], 60, {
          rx: 150,
          ry: 190,
          size: 1.6,
        }),
      ),
      ryeSlice(
        230,
        10,
        6,
        scattered(['tofu', 'spinach', 'tofu', 'mushroom', 'tofu', 'tomatoCube'], 60, {
          rx: 150,
          ry: 190,
          size: 1.6,
          seed: 9,
        }),
      ),
    ),
  ),
  'mushroom-omelette-with-herbs': on(
    'sky',
    onPlate(
      scattered(['spinach'], 12, { y: 130, rx: 270, ry: 120, size: 1.8 }),
      shape(
        'M-310 60C-300 -170 -130 -262 20 -250C190 -244 310 -110 312 60C300 130 -290 140 -310 60z',
        '#2A180A',
        'opacity="0.25" transform="translate(8 18)"',
      ),
      shape(
        'M-310 50C-300 -180 -130 -272 20 -260C190 -254 310 -120 312 50C300 124 -290 134 -310 50z',
        ball('#FFE680', '#F7C744', '#DD9A26'),
      ),
      stroke(
        'M-220 -90q100 -110 240 -110M-120 -30q120 -90 300 -40M-40 40q120 -40 240 -10',
        '#C9832A',
        15,
        'opacity="0.45"',
      ),
      scattered(['mushroom'], 15, { y: 72, rx: 270, ry: 62, size: 1.9 }),
      scattered(['coriander', 'basil'], 16, { y: -40, rx: 240, ry: 150, size: 1.5 }),
    ),
    forkBeside,
  ),
  'eggs-with-black-beans-and-salsa': on(
    'clay',
    onPlate(
      flatbread(300),
      sector(['blackBean'], 70, 100, 260, 110, 280, 4, 1.8),
      sector(
        ['tomatoCube', 'tomatoCube', 'redOnion', 'tomatoCube', 'coriander'],
        70,
        -75,
        75,
        120,
        280,
        4,
        1.7,
      ),
      pieces(['friedEgg', -60, -70, 0, 2.3], ['friedEgg', 60, 90, 120, 2.3], ['lime', 250, -220, 0, 2]),
      fanned('avocado', 4, 250, 290, 235, 2, 0),
    ),
    forkBeside,
  ),
  'salmon-and-egg-on-rye': on(
    'sky',
    onBoard(
      ...[-230, 230].map((x, place) =>
        ryeSlice(
          x,
          place * 12,
          place ? 6 : -6,
          shape(
            'M-150 -180Q0 -220 150 -180Q180 0 150 180Q0 220 -150 180Q-180 0 -150 -180z',
            '#FFFFFF',
            'opacity="0.9"',
          ) +
            pieces(
              ['cucumber', -100, -150, 0, 1.9],
              ['cucumber', -20, -170, 40, 1.9],
              ['cucumber', 70, -160, 0, 1.9],
              ['salmon', -80, -50, -12, 3],
              ['salmon', 60, -30, 14, 3],
              ['salmon', -10, 40, 0, 3],
              ['egg', -70, 140, 0, 2.1],
              ['egg', 70, 140, 30, 2.1],
            ) +
            scattered(['coriander'], 8, { rx: 130, ry: 170, size: 1.3 }),
        ),
      ),
    ),
    one('lemon', 600, 760, 0, 2.1),
  ),
};
