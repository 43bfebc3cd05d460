import {
  bakedApple,
  dollop,
  glazes,
  inBowl,
  inOvenDish,
  on,
  onBoard,
  onDarkPlate,
  onPlate,
  onTray,
  peachHalf,
  pearHalf,
  pieces,
  type Served,
} from '../../parts/cooked.mts';
import { fanned, scattered } from '../../parts/ingredients.mts';
import { at, ball, box, disc, slant, stroke, within } from '../../parts/kit.mts';
import { one, riceCake, smooth, softShadow, spoonBeside } from '../../parts/table-top.mts';

/** A small glass of chocolate mousse. */
const mousse = (x: number, y: number) =>
  at(
    { x, y },
    softShadow(0, 0, 230, 230) +
      disc(0, 0, 232, slant('#FFFFFF', '#CFCBC4')) +
      disc(0, 0, 205, ball('#8A5236', '#5A2E1A', '#36180C')) +
      stroke(
        'M-140 10C-150 -120 120 -140 130 0C134 100 -70 100 -66 10C-60 -50 60 -50 54 10',
        '#A8704C',
        26,
        'opacity="0.65"',
      ) +
      pieces(
        ['raspberry', -20, -10, 0, 2.3],
        ['raspberry', 50, 30, 40, 2.3],
        ['raspberry', -10, 60, 80, 2.3],
        ['chocolate', 90, -80, 30, 1.8],
        ['chocolate', -100, 70, 60, 1.6],
      ) +
      scattered(['basil'], 2, { x: -60, y: -50, rx: 24, size: 1.9 }),
  );

const wafer = (x: number, y: number, turn: number) =>
  at(
    { x, y, turn },
    box(-34, -190, 68, 380, 10, '#00000030', 'transform="translate(6 12)"') +
      box(-34, -190, 68, 380, 10, slant('#EBB566', '#B9762E')) +
      stroke(
        'M-34 -150H34M-34 -110H34M-34 -70H34M-34 -30H34M-34 10H34M-34 50H34M-34 90H34M0 -186V186',
        '#8F5420',
        5,
        'opacity="0.6"',
      ),
  );

/** A ball of frozen yoghurt, with the rough edge that the scoop leaves. */
const scoop = (x: number, y: number) =>
  at(
    { x, y },
    disc(6, 20, 158, ball([0.6, '#7A4A1080'], [1, '#7A4A1000'])) +
      Array.from({ length: 16 }, (_, place) => {
        const angle = (place / 16) * Math.PI * 2;
        return disc(Math.round(Math.cos(angle) * 122), Math.round(Math.sin(angle) * 122), 26, '#E8932A');
      }).join('') +
      disc(0, 0, 130, ball('#FFF6D2', '#FFDB86', '#F2AE48')) +
      stroke(
        'M-84 -20q30 -60 90 -64M-70 40q70 50 140 -10M-20 -30q50 -20 90 6',
        '#FFF6DA',
        9,
        'opacity="0.6"',
      ),
  );

const bite = (x: number, y: number, seed: number) =>
  at(
    { x, y },
    softShadow(0, 0, 106, 106) +
      disc(0, 0, 110, ball('#B57C48', '#7E4A24', '#46230E')) +
      within(
        '<circle r="106"/>',
        `bite-${seed}`,
        scattered(['oat', 'flakedAlmond', 'chia', 'oat', 'date', 'chia'], 40, { rx: 98, size: 1.2, seed }),
      ) +
      disc(0, 0, 110, ball([0, '#FFFFFF38'], [0.5, '#FFFFFF00'], [1, '#2A120660'])),
  );

const sticks = (colors: [string, string], places: [x: number, y: number, turn: number][]) =>
  places
    .map(([x, y, turn]) =>
      at(
        { x, y, turn },
        box(-26, -150, 56, 300, 24, '#2A180A', 'opacity="0.22" transform="translate(5 10)"') +
          box(-26, -150, 52, 300, 22, slant(...colors)) +
          stroke('M-10 -120V110', '#FFFFFF', 8, 'opacity="0.3"'),
      ),
    )
    .join('');

const dipBowl = (x: number, y: number, r: number, content: string) =>
  softShadow(x, y, r, r) + disc(x, y, r, slant('#FFFFFF', '#CFCBC4')) + at({ x, y }, content);

export const sweetsAndSnacks: Record<string, Served> = {
  'baked-apples-with-hazelnuts': on(
    'sage',
    inOvenDish(
      ['#FFFFFF', '#D9D2C6'],
      box(-440, -300, 880, 600, 70, slant('#E9B56A', '#C98A3C')),
      bakedApple(-260, -130, 3),
      bakedApple(90, -140, 5),
      bakedApple(-110, 150, 8),
      bakedApple(250, 140, 11),
      scattered(['hazelnut', 'raisin'], 16, { rx: 410, ry: 260, size: 1.5, seed: 4 }),
    ),
  ),
  'dark-chocolate-avocado-mousse': on(
    'rose',
    mousse(390, 380) + mousse(830, 530),
    pieces(
      ['raspberry', 640, 170, 0, 2.2],
      ['raspberry', 560, 770, 30, 2.2],
      ['raspberry', 640, 800, 60, 2.2],
    ),
  ),
  'frozen-mango-yoghurt': on(
    'sky',
    inBowl(
      'white',
      disc(0, 0, 352, ball('#FFF3D0', '#F6DCA0')),
      wafer(180, -210, 38),
      wafer(240, -150, 52),
      scattered(['mango'], 20, { rx: 300, size: 2.1 }),
      scoop(-135, -95),
      scoop(140, -80),
      scoop(0, 130),
      pieces(['lime', 230, 200, 0, 2], ['basil', 0, 0, 20, 2.2], ['basil', 40, 20, 110, 2.2]),
    ),
    spoonBeside,
  ),
  'raspberry-oat-crumble': on(
    'cream',
    inOvenDish(
      glazes.blue,
      box(-444, -304, 888, 608, 72, slant('#D92B4C', '#8E1030')),
      scattered(['raspberry'], 70, { rx: 430, ry: 290, size: 2 }),
      ...[
        [-190, 0],
        [190, 0],
        [0, 0],
      ].map(([x = 0, y = 0], place) =>
        scattered(['granola', 'oat', 'oat', 'granola', 'hazelnut', 'oat', 'granola'], 130, {
          x,
          y,
          rx: 215,
          ry: 255,
          size: 2,
          seed: place + 3,
        }),
      ),
      scattered(['raspberry'], 16, { rx: 360, ry: 230, size: 1.9, seed: 5 }),
    ),
  ),
  'pears-with-dark-chocolate': on(
    'sage',
    onDarkPlate(
      pearHalf(-175, 30, -14),
      pearHalf(20, 20, 4),
      pearHalf(210, 50, 20),
      stroke('M-300 40q60 -110 110 0t110 0t110 0t110 0t110 0t60 40', '#3E1D10', 24),
      stroke('M-300 36q60 -110 110 0t110 0t110 0t110 0t110 0', '#8A5236', 6, 'opacity="0.7"'),
      scattered(['flakedAlmond', 'almond'], 22, { y: 40, rx: 260, ry: 190, size: 1.5 }),
    ),
  ),
  'grilled-peaches-with-yoghurt': on(
    'lilac',
    onDarkPlate(
      dollop(0, 0, 270),
      peachHalf(-135, -110, 0),
      peachHalf(130, -120, 40),
      peachHalf(-130, 130, 80),
      peachHalf(140, 120, 10),
      stroke('M-230 -10q110 90 230 10t230 0', '#E39A24', 12, 'opacity="0.8"'),
      scattered(['flakedAlmond', 'basil', 'flakedAlmond', 'almond'], 24, { rx: 210, size: 1.5 }),
    ),
    spoonBeside,
  ),
  'date-and-nut-bites': on(
    'sage',
    onPlate(
      bite(-140, -160, 3),
      bite(100, -190, 5),
      bite(-220, 70, 8),
      bite(0, 20, 11),
      bite(220, 10, 14),
      bite(-80, 220, 17),
      bite(150, 210, 20),
    ),
    pieces(
      ['date', 1090, 160, 20, 2.4],
      ['date', 1120, 250, 80, 2.4],
      ['almond', 1080, 760, 30, 2.2],
      ['almond', 1130, 700, 100, 2.2],
    ),
  ),
  'crisp-roasted-chickpeas': on(
    'sky',
    inBowl(
      'coral',
      disc(0, 0, 354, '#8A4E18'),
      scattered(['roastChickpea'], 330, { rx: 330, size: 2.1 }),
      scattered(['sesame', 'coriander'], 30, { rx: 280, size: 1.2 }),
    ),
    scattered(['roastChickpea'], 7, { x: 1100, y: 750, rx: 70, size: 2.1 }),
  ),
  'hummus-with-crunchy-vegetables': on(
    'sage',
    onBoard(
      sticks(
        ['#FFB25C', '#E2701A'],
        [
          [-400, -60, -8],
          [-330, -70, 4],
          [-365, 130, -3],
        ],
      ),
      sticks(
        ['#F25A4A', '#B3160F'],
        [
          [330, -110, 8],
          [395, -90, -4],
          [365, 110, 6],
        ],
      ),
      fanned('cucumber', 9, 35, 145, 300, 2.2),
    ) +
      dipBowl(
        600,
        400,
        250,
        smooth(220, '#FDEBC6', '#EACB92', '#C99E5C') +
          stroke('M-110 20C-120 -90 110 -100 110 10C110 80 -50 80 -46 10', '#B98F4E', 12, 'opacity="0.5"') +
          scattered(['chickpea', 'sunflowerSeed', 'chickpea', 'coriander'], 20, { rx: 90, size: 1.6 }),
      ),
  ),
  'guacamole-with-carrot-sticks': on(
    'clay',
    onBoard(
      sticks(
        ['#FFB25C', '#E2701A'],
        [
          [-400, -60, -8],
          [-330, -30, 4],
          [-370, 120, -3],
          [330, -80, 8],
          [400, -50, -4],
          [360, 120, 6],
        ],
      ),
    ) +
      dipBowl(
        600,
        450,
        290,
        smooth(258, '#D6E88A', '#A3C64A', '#6A9028') +
          scattered(['mashed'], 70, { rx: 215, size: 2.2, seed: 3 }) +
          scattered(['tomatoCube', 'coriander', 'redOnion', 'tomatoCube', 'coriander'], 24, {
            rx: 190,
            size: 1.6,
          }),
      ),
    one('lime', 830, 700, 0, 2.4),
  ),
  'rice-cakes-with-peanut-butter-and-banana': on(
    'honey',
    onPlate(
      at(
        { scale: 1.3 },
        riceCake(
          -105,
          -50,
          ['#D99C55', '#A4692A'],
          pieces(['banana', -40, -44, 0, 1.7], ['banana', 44, -30, 30, 1.7], ['banana', 0, 46, 60, 1.7]) +
            scattered(['chia'], 30, { rx: 80, size: 1.6 }),
        ),
      ),
      at(
        { scale: 1.3 },
        riceCake(
          95,
          65,
          ['#D99C55', '#A4692A'],
          pieces(['banana', -40, -44, 0, 1.7], ['banana', 44, -30, 30, 1.7], ['banana', 0, 46, 60, 1.7]) +
            scattered(['chia'], 30, { rx: 80, size: 1.6 }),
        ),
      ),
    ),
  ),
  'warm-spiced-nuts': on(
    'slate',
    onTray(
      scattered(
        [
          'almond',
          'cashew',
          'almond',
          'pumpkinSeed',
          'cashew',
          'cashew',
          'pumpkinSeed',
          'almond',
          'almond',
          'pumpkinSeed',
          'cashew',
        ],
        260,
        { rx: 440, ry: 300, size: 2.1 },
      ),
    ),
  ),
};
