/**
 * The example dishes that new members can log, seen from above like a photo of a meal. Each table has its own colour, so
 * that no two look alike.
 */
import {
  at,
  ball,
  box,
  disc,
  down,
  ellipse,
  emoji,
  ring,
  shape,
  slant,
  stroke,
  within,
  type Picture,
} from '../parts/kit.mts';
import { glazes, inBowl } from '../parts/cooked.mts';
import { fanned, scattered, sector } from '../parts/ingredients.mts';
import {
  bowl,
  dressing,
  fork,
  height,
  napkin,
  one,
  plate,
  riceCake,
  row,
  sandwichHalf,
  smooth,
  softShadow,
  spoon,
  stuffedPepper,
  table,
  toast,
  width,
} from '../parts/table-top.mts';

function tumbler(x: number, y: number, drink: [string, string, string], topping: string) {
  return at(
    { x, y },
    ellipse(10, 372, 190, 34, ring([0.4, '#2A180A70'], [1, '#2A180A00'])) +
      stroke('M40 -330L96 -470', '#FFFFFF', 24) +
      stroke('M40 -330L96 -470', '#EE5B6E', 24, 'stroke-dasharray="18 34"') +
      shape(
        'M-170 -330H170L136 330a44 44 0 0 1 -44 40H-92a44 44 0 0 1 -44 -40z',
        '#FFFFFF',
        'opacity="0.7"',
      ) +
      shape('M-154 -270H154L122 324a32 32 0 0 1 -32 30H-90a32 32 0 0 1 -32 -30z', down(...drink)) +
      ellipse(0, -270, 154, 30, drink[0]) +
      scattered(['chia'], 40, { y: 40, rx: 110, ry: 240, size: 1.5 }) +
      topping +
      ellipse(0, -330, 170, 32, 'none', 'stroke="#FFFFFF" stroke-width="12"') +
      stroke('M-112 -200L-92 220', '#FFFFFF', 22, 'opacity="0.45"'),
  );
}

const bar = (x: number, y: number, turn: number) =>
  at(
    { x, y, turn, scale: 1.5 },
    box(-196, -66, 400, 152, 24, '#2A180A', 'opacity="0.25"') +
      box(-200, -76, 400, 152, 24, slant('#DDA255', '#9A5F25')) +
      within(
        '<rect x="-196" y="-72" width="392" height="144" rx="22"/>',
        'bar',
        scattered(['oat', 'oat', 'cranberry', 'oat', 'raisin', 'oat', 'almond', 'pumpkinSeed'], 120, {
          rx: 225,
          ry: 96,
          size: 1.25,
        }),
      ),
  );

export const dishes: Record<string, Picture> = Object.fromEntries(
  Object.entries({
    'stuffed-peppers':
      table('#E8EDF2', '#C3CEDA', napkin(1080, 430, 8, '#FFFFFF', '#5B8DC9')) +
      plate(560, 450, 410) +
      stuffedPepper(480, 235, -14, '#FF5A4A', '#B3160F') +
      stuffedPepper(660, 455, 8, '#FFD23D', '#E08E0B') +
      stuffedPepper(480, 670, -6, '#8CCB4A', '#3F8229') +
      fork(1080, 470, 8),
    'chicken-poke':
      table('#5A4A44', '#332723', '') +
      bowl(
        600,
        450,
        400,
        ['#F7F4EE', '#CFC7BB'],
        [
          disc(0, 0, 350, '#F4EFE4'),
          scattered(['rice'], 420, { rx: 330, size: 1.5 }),
          sector(['chickenCube'], 26, 195, 262, 60, 330, 5, 1.9),
          sector(['edamame'], 52, 268, 318, 70, 330, 4, 1.6),
          sector(['carrotStick'], 34, 324, 372, 80, 325, 6, 1.5),
          fanned('cucumber', 6, 20, 72, 240, 1.9),
          fanned('avocado', 6, 84, 128, 225, 2.1, 0),
          sector(['redCabbage'], 46, 138, 188, 80, 325, 8, 1.6),
          scattered(['sesame'], 90, { rx: 300, size: 1.5 }),
          scattered(['coriander'], 5, { rx: 60, size: 1.9 }),
        ].join(''),
      ) +
      stroke('M1040 90L1120 820M1080 84L1150 816', '#C98A4B', 16),
    'grilled-halloumi':
      table('#D9E8DC', '#A9C7B2', '') +
      plate(600, 450, 410, ['#FDFDFB', '#DCE0DA']) +
      scattered(['lettuce', 'spinach', 'lettuce', 'kale'], 24, {
        x: 600,
        y: 450,
        rx: 270,
        ry: 260,
        size: 1.8,
      }) +
      scattered(['tomato', 'cucumber', 'olive'], 13, {
        x: 600,
        y: 470,
        rx: 270,
        ry: 250,
        size: 1.5,
        seed: 4,
      }) +
      one('halloumi', 470, 370, -16, 2.4) +
      one('halloumi', 690, 360, 8, 2.4) +
      one('halloumi', 520, 560, 6, 2.4) +
      one('halloumi', 740, 560, -12, 2.4) +
      one('lemon', 900, 700, 0, 2.2) +
      scattered(['coriander'], 7, { x: 600, y: 460, rx: 190, size: 1.7 }) +
      fork(110, 470, -6),
    oatmeal:
      table('#F6E3C5', '#DDBB8A', napkin(130, 470, -9, '#FFF8EA', '#D98A3D')) +
      bowl(
        620,
        450,
        390,
        glazes.blue,
        [
          smooth(342, '#FFF4DA', '#EBD3A2', '#CFAE74'),
          scattered(['oat'], 110, { rx: 320, size: 1.7 }),
          stroke('M-220 130q90 -120 180 -20t190 -40q70 -60 -10 -110', '#A85A12', 24, 'opacity="0.75"') +
            stroke('M-216 124q90 -120 180 -20t190 -40', '#E9A24A', 7, 'opacity="0.9"'),
          fanned('banana', 7, 190, 262, 225, 2.1),
          fanned('strawberry', 5, 275, 335, 230, 2.2),
          sector(['blueberry'], 15, -10, 48, 150, 290, 5, 1.9),
          sector(['pumpkinSeed', 'sunflowerSeed'], 60, 60, 150, 130, 300, 4, 1.9),
        ].join(''),
      ) +
      spoon(1100, 470, 8),
    acai:
      table('#F9D9E2', '#E8A9BE', '') +
      bowl(
        600,
        450,
        395,
        ['#F5EBDD', '#C9A97E'],
        [
          smooth(348, '#8A4A94', '#5B2368', '#36103F'),
          row('banana', 8, [-235, -70], [235, -70], 0, 2.3),
          sector(['granola', 'oat', 'granola', 'almond'], 70, 190, 350, 150, 325, 6, 1.5),
          sector(['blueberry', 'raspberry'], 26, 20, 92, 110, 310, 6, 1.8),
          fanned('strawberry', 4, 104, 158, 230, 2.2),
          scattered(['coconut'], 24, { y: 40, rx: 200, ry: 80, size: 1.3 }),
        ].join(''),
      ) +
      spoon(1110, 480, 12),
    'avocado-toast':
      table('#F2F2F0', '#CFD0CC', napkin(1110, 440, 6, '#DCEBC8', '#7FA84A')) +
      plate(540, 450, 415, ['#5B6577', '#3A4252']) +
      at(
        { x: 540, y: 450, turn: -8, scale: 1.08 },
        toast(
          shape(
            'M-180 -160C-190 -210 -90 -214 0 -206C100 -214 196 -206 184 -150C206 -60 196 100 184 160C170 206 90 198 0 200S-176 200 -188 156C-204 60 -200 -90 -180 -160z',
            ball('#D8E88A', '#A9CB52', '#86AE38'),
          ) +
            scattered(['spinach'], 10, { rx: 160, ry: 150, size: 1.9 }) +
            fanned('avocado', 5, 200, 252, 150, 2, 0) +
            one('friedEgg', 30, 50, 20, 2) +
            scattered(['chia', 'sesame'], 60, { rx: 170, ry: 160, size: 1.4 }) +
            one('tomato', -130, 140, 0, 1.7) +
            one('tomato', -70, 165, 30, 1.6),
        ),
      ),
    'fruit-smoothie':
      table('#FFF1C9', '#F6C85C', '') +
      emoji('mango', 300, { x: 210, y: 640, turn: -12 }) +
      emoji('banana', 330, { x: 1000, y: 590, turn: 8 }) +
      tumbler(
        600,
        470,
        ['#FFC2A0', '#FF8A7A', '#F0567F'],
        one('strawberry', -130, -336, -24, 3) +
          one('blueberry', -40, -300, 0, 2) +
          one('raspberry', 20, -296, 0, 1.8),
      ) +
      emoji('strawberry', 190, { x: 380, y: 760, turn: 20 }) +
      emoji('blueberries', 200, { x: 850, y: 780 }),
    'trail-mix':
      table('#7A8F6A', '#4E6343', '') +
      bowl(
        600,
        450,
        395,
        ['#E8B97A', '#9A622C'],
        disc(0, 0, 350, '#4A2A14') +
          scattered(
            [
              'almond',
              'cranberry',
              'cashew',
              'raisin',
              'chocolate',
              'hazelnut',
              'pumpkinSeed',
              'almond',
              'raisin',
              'chocolate',
            ],
            210,
            { rx: 325, size: 1.9 },
          ),
      ) +
      scattered(['almond', 'raisin', 'cranberry', 'chocolate'], 6, { x: 1090, y: 760, rx: 70, size: 1.9 }),
    'rice-cakes-with-peanut-butter':
      table('#CFE3F2', '#93BBD9', '') +
      plate(600, 450, 415, ['#FFFFFF', '#DDE3EA']) +
      riceCake(420, 350, ['#E3AE6C', '#BC7F3A'], scattered(['peanut'], 5, { rx: 60, size: 1.4 })) +
      riceCake(775, 360, ['#F0566E', '#9A1030'], scattered(['raspberry'], 4, { rx: 55, size: 1.6 })) +
      riceCake(
        595,
        640,
        ['#E3AE6C', '#BC7F3A'],
        shape(
          'M-60 -8C-62 -50 -10 -62 22 -52C66 -46 70 0 54 24C40 60 -10 60 -34 46C-58 34 -62 16 -60 -8z',
          ball('#F0566E', '#9A1030'),
        ),
      ),
    'yoghurt-with-berries':
      table('#E6DDF2', '#BBA9D6', napkin(120, 440, -7, '#FFFFFF', '#8F6FC0')) +
      bowl(
        620,
        450,
        385,
        ['#FDFDFD', '#D5D2DE'],
        [
          smooth(342, '#FFFFFF', '#FFE9EE', '#FBCBD6'),
          sector(['strawberry'], 8, 180, 300, 90, 290, 5, 2.2),
          sector(['blueberry'], 24, 310, 420, 90, 300, 6, 1.9),
          sector(['raspberry', 'blackberry'], 18, 70, 170, 110, 300, 7, 1.9),
          scattered(['basil'], 3, { rx: 40, size: 1.9 }),
        ].join(''),
      ) +
      spoon(1110, 470, 9),
    'granola-bar':
      table(
        '#F7F1E6',
        '#E3D3B4',
        at(
          { x: 600, y: 450, turn: -6 },
          box(-400, -340, 800, 680, 12, '#00000018', 'transform="translate(10 14)"') +
            box(-400, -340, 800, 680, 12, slant('#6FB5AC', '#3F8880')),
        ),
      ) +
      bar(540, 200, -9) +
      bar(650, 455, 3) +
      bar(530, 705, -5) +
      scattered(['oat', 'cranberry', 'raisin', 'oat'], 12, { x: 1010, y: 740, rx: 100, size: 1.9 }),
    'turkey-sandwich':
      table('#C9A27C', '#946B45', '') +
      softShadow(600, 480, 520, 330) +
      ellipse(600, 480, 520, 330, slant('#FFFFFF', '#E4DED6')) +
      ellipse(600, 476, 440, 262, slant('#F1ECE4', '#FFFFFF')) +
      sandwichHalf(520, 330, -5) +
      sandwichHalf(690, 590, 4) +
      scattered(['tomato'], 3, { x: 240, y: 560, rx: 50, size: 1.6 }) +
      one('lettuce', 250, 470, 20, 1.3),
    'chicken-burrito-bowl':
      table('#F4B06A', '#D97B2E', '') +
      inBowl(
        'navy',
        disc(0, 0, 356, '#FBF7EC'),
        sector(['rice'], 330, 150, 215, 20, 335, 5, 1.6),
        sector(['blackBean'], 60, 215, 278, 40, 330, 4, 1.5),
        sector(['kernel'], 110, 278, 330, 40, 330, 6, 1.7),
        sector(['chicken'], 13, 330, 395, 80, 300, 8, 1.7),
        sector(['tomatoCube', 'tomatoCube', 'redOnion', 'coriander'], 64, 37, 90, 50, 330, 7, 1.6),
        sector(['lettuce'], 8, 96, 146, 120, 290, 4, 1.4),
        disc(0, 4, 92, '#00000033') +
          disc(0, 0, 88, ball('#C9DE72', '#8DB33C', '#6A8F2A')) +
          scattered(['tomatoCube', 'coriander', 'redOnion'], 9, { rx: 60 }),
        one('lime', 215, -240, 0, 1.9),
      ) +
      fork(1100, 470, 6),
    'stir-fry':
      table('#3E4A52', '#232B31', '') +
      plate(600, 450, 415, ['#F2E8DA', '#CBB79C']) +
      at(
        { x: 600, y: 450 },
        shape('M-30 -296A297 297 0 0 0 -30 296z', '#B98A4C') +
          sector(['brownRice'], 460, 92, 268, 0, 285, 5, 1.7),
      ) +
      at(
        { x: 600, y: 450 },
        shape(
          'M-40 -290A294 294 0 0 1 -40 290C20 180 -90 60 -30 -40C10 -130 -80 -200 -40 -290z',
          ball('#8A4A1E', '#5A2A0E'),
        ) +
          scattered(
            ['broccoli', 'redPepper', 'tofu', 'carrot', 'yellowPepper', 'mushroom', 'tofu', 'broccoli'],
            46,
            { x: 125, rx: 150, ry: 250, size: 1.75 },
          ) +
          stroke(
            'M30 -180q60 30 120 0M60 60q70 40 150 10M20 190q60 20 110 -10',
            '#FFE2B8',
            9,
            'opacity="0.4"',
          ) +
          scattered(['sesame'], 80, { x: 120, rx: 160, ry: 250, size: 1.7 }),
      ) +
      stroke('M80 120L170 830M120 110L204 824', '#B33A2B', 16),
    'chicken-caesar-salad':
      table('#FBE9A8', '#EFC84E', '') +
      bowl(
        600,
        450,
        400,
        ['#FFFFFF', '#D9D6CE'],
        [
          disc(0, 0, 356, '#7FAF45'),
          scattered(['lettuce'], 34, { rx: 290, size: 1.9 }),
          row('chicken', 6, [-190, -90], [190, -60], 78, 3),
          scattered(['crouton', 'parmesan', 'crouton'], 22, { y: 140, rx: 250, ry: 120, size: 2, seed: 9 }),
          dressing('M-240 -40q60 -60 120 0t120 0t120 0t110 -10M-200 150q60 -60 120 0t120 0t120 0'),
        ].join(''),
      ) +
      fork(1100, 470, 6),
  }).map(([name, body]) => [name, { width, height, body }]),
);
