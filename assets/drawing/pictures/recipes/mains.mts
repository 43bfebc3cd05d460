import {
  burger,
  chickenLeg,
  dollop,
  flatbread,
  inBowl,
  inPot,
  on,
  onBoard,
  onPlate,
  onTray,
  pieces,
  riceBeside,
  salmonFillet,
  stewed,
  taco,
  tangle,
  whiteFillet,
  wrapHalf,
  type Served,
} from '../../parts/cooked.mts';
import { fanned, scattered, sector, type Ingredient } from '../../parts/ingredients.mts';
import { at, ball, disc, shape } from '../../parts/kit.mts';
import {
  chopsticks,
  dressing,
  forkBeside,
  one,
  sandwichHalf,
  spoon,
  spoonBeside,
  stuffedPepper,
} from '../../parts/table-top.mts';

const redChopsticks = chopsticks('#B33A2B');
const wheat = ['#E3B878', '#A9733A'] as const;
const egg = ['#FFDF8E', '#D39A35'] as const;

/** Pasta in tubes, with a sauce. */
const penne = (sauce: string) =>
  disc(0, 0, 352, ball('#E8B765', '#B97A2E')) +
  scattered(['penne'], 110, { rx: 315, size: 2 }) +
  scattered(['penne'], 40, { rx: 220, size: 2, seed: 3 }) +
  sauce;
const tomatoSauce = (r: number) =>
  shape(
    `M${-r} 0C${-r * 1.1} ${-r * 0.7} ${-r * 0.4} ${-r * 0.9} 0 ${-r * 0.95}C${r * 0.7} ${-r} ${r * 1.1} ${-r * 0.4} ${r * 0.9} ${r * 0.1}C${r} ${r * 0.8} ${r * 0.3} ${r} ${-r * 0.1} ${r * 0.85}C${-r * 0.8} ${r * 0.95} ${-r} ${r * 0.5} ${-r} 0z`,
    ball('#F2604A', '#C9301F', '#8E1A12'),
    'opacity="0.92"',
  );

/** Slices of vegetables in three rings, one kind after the other. */
const slicesInRings = [
  [300, 20],
  [205, 14],
  [112, 8],
]
  .flatMap(([radius, count]) =>
    Array.from({ length: count! }, (_, place) => {
      const angle = (place / count!) * Math.PI * 2;
      const name = (['courgette', 'tomato', 'aubergineSlice'] as const)[place % 3]!;
      return one(
        name,
        Math.round(Math.cos(angle) * radius!),
        Math.round(Math.sin(angle) * radius!),
        place * 40,
        2.1,
      );
    }),
  )
  .join('');

/** Three tacos in a row. `filling` returns the ingredients, the topping and the seed of each. */
const threeTacos = (filling: (place: number) => [names: Ingredient[], topping: string, seed: number]) =>
  [250, 610, 965].map((x, place) => taco(x, 450, [-8, 2, 9][place]!, ...filling(place))).join('');
const limesBetween = pieces(['lime', 430, 800, 0, 2.3], ['lime', 790, 100, 40, 2.3]);

export const mains: Record<string, Served> = {
  'chicken-burrito-bowl': on(
    'clay',
    inBowl(
      'navy',
      disc(0, 0, 356, '#FBF7EC'),
      sector(['brownRice'], 330, 150, 215, 20, 335, 5, 1.7),
      sector(['blackBean'], 60, 215, 278, 40, 330, 4, 1.5),
      sector(['kernel'], 110, 278, 330, 40, 330, 6, 1.7),
      sector(['chicken'], 13, 330, 395, 80, 300, 8, 1.7),
      sector(['tomatoCube', 'tomatoCube', 'coriander'], 64, 37, 92, 50, 330, 7, 1.6),
      disc(-120, 190, 110, '#00000033'),
      at(
        { x: -120, y: 184 },
        disc(0, 0, 108, ball('#D9EA88', '#9CC04A', '#6A8F2A')) +
          scattered(['tomatoCube', 'coriander', 'redOnion'], 10, { rx: 70 }),
      ),
      one('lime', 190, -250, 0, 1.9),
    ),
    forkBeside,
  ),
  'falafel-and-hummus-wrap': on(
    'sage',
    onBoard(
      wrapHalf(-190, 40, -12, ['falafel', 'redCabbage', 'lettuce', 'falafel', 'cucumber'], 5),
      wrapHalf(190, 60, 14, ['falafel', 'lettuce', 'redCabbage', 'falafel', 'cucumber'], 8),
    ),
    pieces(['falafel', 150, 680, 0, 2.2], ['falafel', 236, 730, 60, 2.2], ['falafel', 1010, 720, 0, 2.2]),
  ),
  'turkey-and-avocado-sandwich': on(
    'sage',
    onBoard(sandwichHalf(-70, -125, -5, '#B9D66A'), sandwichHalf(80, 135, 4, '#B9D66A')),
    pieces(['tomato', 190, 640, 0, 2], ['tomato', 250, 700, 40, 2]),
  ),
  'salmon-rice-bowl-with-edamame': on(
    'slate',
    inBowl(
      'white',
      disc(0, 0, 356, '#E4C796'),
      scattered(['brownRice'], 480, { rx: 335, size: 1.7 }),
      sector(['salmon'], 13, 190, 275, 90, 300, 5, 2.3),
      sector(['edamame'], 60, 282, 345, 60, 325, 4, 1.8),
      sector(['carrotStick'], 40, 350, 400, 80, 320, 6, 1.6),
      fanned('cucumber', 6, 50, 110, 240, 2),
      fanned('avocado', 6, 125, 175, 225, 2.1, 0),
      scattered(['sesame'], 90, { rx: 300, size: 1.7 }),
    ),
    redChopsticks,
  ),
  'bean-and-avocado-burrito': on(
    'honey',
    onBoard(
      wrapHalf(
        -190,
        40,
        -12,
        ['kidneyBean', 'brownRice', 'avocado', 'tomatoCube', 'kidneyBean', 'lettuce'],
        4,
      ),
      wrapHalf(190, 60, 14, ['kidneyBean', 'tomatoCube', 'brownRice', 'kidneyBean', 'avocado', 'kernel'], 9),
    ),
    pieces(['lime', 160, 690, 0, 2.4], ['lime', 1020, 730, 40, 2.4]),
  ),
  'halloumi-and-pepper-flatbread': on(
    'sage',
    onBoard(
      flatbread(335),
      shape(
        'M-230 -40C-240 -180 -60 -240 60 -220C220 -210 260 -40 220 90C170 230 -60 250 -150 190C-230 130 -240 60 -230 -40z',
        ball('#FCEBC6', '#EBCB92', '#D3A964'),
      ),
      scattered(['redPepper', 'yellowPepper', 'redPepper', 'cucumber'], 26, { rx: 235, size: 2 }),
      pieces(
        ['halloumi', -105, -90, -14, 1.9],
        ['halloumi', 95, -80, 10, 1.9],
        ['halloumi', -85, 95, 8, 1.9],
        ['halloumi', 110, 100, -10, 1.9],
      ),
      scattered(['coriander'], 12, { rx: 220, size: 1.6 }),
    ),
    one('lemon', 1030, 710, 0, 2.4),
  ),
  'kimchi-fried-rice-with-egg': on(
    'slate',
    inBowl(
      'coral',
      disc(0, 0, 356, '#C9793A'),
      scattered(['brownRice', 'brownRice', 'brownRice', 'brownRice', 'pea', 'tomatoCube'], 520, {
        rx: 335,
        size: 1.7,
      }),
      scattered(['kimchi', 'pea', 'carrot', 'kimchi', 'pea'], 54, { rx: 320, size: 1.6, seed: 4 }),
      one('friedEgg', 10, 0, 20, 3.1),
      scattered(['springOnion', 'sesame', 'sesame'], 44, { rx: 300, size: 1.5, seed: 8 }),
    ),
    redChopsticks,
  ),
  'salmon-with-potatoes-and-green-beans': on(
    'sky',
    onPlate(
      scattered(['greenBean'], 30, { x: 120, y: 165, rx: 170, ry: 95, size: 2.5 }),
      scattered(['newPotato'], 14, { x: -150, y: 150, rx: 130, ry: 110, size: 2.3 }),
      salmonFillet(0, -110, -8),
      pieces(
        ['lemon', 240, -190, 0, 2.1],
        ['coriander', -120, 130, 0, 1.6],
        ['coriander', -190, 190, 40, 1.6],
      ),
    ),
    forkBeside,
  ),
  'ginger-prawn-noodles': on(
    'slate',
    inBowl(
      'blue',
      disc(0, 0, 356, '#9A6424'),
      tangle(345, 110, ...egg),
      scattered(['prawn', 'broccoli', 'redPepper', 'prawn', 'cashew'], 27, { rx: 290, size: 2 }),
      pieces(['prawn', -60, -40, 0, 2.5], ['prawn', 90, 60, 140, 2.5], ['prawn', 70, -150, 60, 2.5]),
      scattered(['springOnion', 'sesame', 'sesame'], 40, { rx: 290, size: 1.4, seed: 4 }),
    ),
    redChopsticks,
  ),
  'white-fish-on-green-lentils': on(
    'sage',
    onPlate(
      scattered(['lentil', 'lentil', 'lentil', 'lentil', 'carrot'], 380, { rx: 292, size: 1.7 }),
      scattered(['spinach'], 9, { rx: 250, size: 1.7, seed: 2 }),
      whiteFillet(-10, -90, -10),
      whiteFillet(20, 90, -6),
      pieces(['lemon', 235, 215, 0, 2.1]),
    ),
    forkBeside,
  ),
  'prawn-paella-with-peas': on(
    'clay',
    inPot(
      ['#5A5F68', '#2A2E35'],
      disc(0, 0, 356, '#E9A92C'),
      scattered(['kernel', 'couscous', 'rice', 'kernel', 'couscous'], 20, { rx: 330 }),
      scattered(['rice'], 560, { rx: 338, size: 1.6 }),
      disc(0, 0, 356, '#F2B02C', 'opacity="0.5"'),
      scattered(['pea', 'pea', 'redPepper', 'pea'], 74, { rx: 320, size: 1.7 }),
      scattered(['prawn'], 15, { rx: 270, size: 2.4, seed: 3 }),
      fanned('lemon', 4, 45, 315, 265, 2.2),
    ),
  ),
  'tuna-and-tomato-pasta': on(
    'stone',
    inBowl(
      'cream',
      penne(tomatoSauce(215)),
      scattered(['penne', 'tunaFlake', 'olive', 'tomatoCube', 'tunaFlake'], 42, {
        rx: 215,
        size: 1.9,
        seed: 5,
      }),
      scattered(['basil'], 7, { rx: 150, size: 2.1 }),
    ),
    forkBeside,
  ),
  'coconut-fish-curry': on(
    'sage',
    inBowl(
      'navy',
      stewed(
        ['#FFE0A0', '#F5BE62', '#D98E2E'],
        ['greenBean', 'whiteFish', 'tomatoCube', 'greenBean', 'whiteFish'],
        44,
      ),
      riceBeside,
      pieces(
        ['whiteFish', 120, -120, 0, 2.6],
        ['whiteFish', 190, 40, 50, 2.6],
        ['whiteFish', 110, 170, 0, 2.6],
        ['lime', -190, -190, 0, 2.1],
      ),
      scattered(['coriander'], 8, { x: 140, rx: 130, ry: 220, size: 1.6 }),
    ),
    spoonBeside,
  ),
  'fish-tacos-with-lime-slaw': on(
    'rose',
    threeTacos((place) => [
      ['redCabbage', 'carrotStick', 'redCabbage'],
      [-120, 10, 130]
        .map((y, piece) => one('whiteFish', 0, y, (place + piece) % 2 ? 100 : 80, 2.5))
        .join('') + dressing('M-50 -190q90 50 0 100t0 100t0 100t20 70'),
      place * 3 + 5,
    ]),
    limesBetween,
  ),
  'chicken-and-spinach-curry': on(
    'clay',
    inBowl(
      'white',
      stewed(
        ['#F2A44A', '#D2712A', '#9A4414'],
        ['chickenCube', 'spinach', 'chickpea', 'chickenCube', 'spinach', 'chickpea'],
        54,
      ),
      riceBeside,
      dressing('M80 -170q80 40 60 110t40 120t-30 120', '#FFFDF6'),
      scattered(['coriander'], 7, { x: 140, rx: 130, ry: 220, size: 1.6 }),
    ),
    spoonBeside,
  ),
  'beef-and-root-vegetable-stew': on(
    'walnut',
    inPot(
      ['#D9694E', '#8E2E22'],
      stewed(
        ['#A8602E', '#7A3C18', '#4A200C'],
        ['beef', 'carrot', 'potato', 'beef', 'mushroom', 'carrot', 'whiteBean'],
        74,
        { size: 2.2 },
      ),
      scattered(['coriander', 'basil'], 16, { rx: 280, size: 1.6, seed: 4 }),
    ),
  ),
  'roast-chicken-with-kale-and-roots': on(
    'stone',
    onTray(
      scattered(['kale'], 16, { rx: 430, ry: 290, size: 1.7, seed: 9 }),
      scattered(['carrot', 'beetroot', 'sweetPotato', 'sweetPotato', 'carrot', 'beetroot'], 80, {
        rx: 450,
        ry: 310,
        size: 2,
      }),
      at({ scale: 0.84 }, chickenLeg(-330, -150, -24)),
      at({ scale: 0.84 }, chickenLeg(220, -150, -24)),
      at({ scale: 0.84 }, chickenLeg(-330, 230, -24)),
      at({ scale: 0.84 }, chickenLeg(220, 230, -24)),
      pieces(['lemon', -420, 20, 0, 2], ['lemon', 420, 60, 0, 2]),
    ),
  ),
  'beef-and-lentil-bolognese': on(
    'sage',
    onPlate(
      tangle(300, 100, ...wheat),
      tomatoSauce(170),
      scattered(['mince', 'lentil', 'mince', 'mince', 'tomatoCube', 'mince', 'lentil'], 150, {
        rx: 165,
        size: 1.7,
      }),
      scattered(['parmesan', 'basil'], 14, { rx: 130, size: 1.3, seed: 4 }),
    ),
    forkBeside,
  ),
  'chicken-with-mushrooms-and-herbs': on(
    'lilac',
    onPlate(
      scattered(['newPotato'], 13, { x: -160, y: 100, rx: 120, ry: 150, size: 2.2 }),
      shape(
        'M-60 -230C120 -300 300 -160 290 20C290 190 140 270 0 220C-70 160 0 60 -50 -40C-90 -110 -100 -190 -60 -230z',
        ball('#FFF3D6', '#EBD2A2', '#CBA56C'),
      ),
      pieces(
        ['chicken', 50, -150, 10, 3.3],
        ['chicken', 90, -50, 4, 3.3],
        ['chicken', 110, 50, -4, 3.3],
        ['chicken', 100, 150, -10, 3.3],
      ),
      scattered(['mushroom'], 15, { x: 100, y: 0, rx: 190, ry: 230, size: 1.9, seed: 3 }),
      scattered(['coriander', 'basil'], 13, { x: 60, rx: 220, ry: 230, size: 1.5, seed: 5 }),
    ),
    forkBeside,
  ),
  'mince-with-potatoes-and-peas': on(
    'sky',
    onPlate(
      scattered(['newPotato'], 13, { x: -160, y: -60, rx: 120, ry: 170, size: 2.3 }),
      scattered(['pea'], 90, { x: -10, y: 220, rx: 210, ry: 76, size: 2 }),
      shape(
        'M-30 -250C140 -300 300 -170 296 0C290 120 190 160 60 140C-30 130 -20 40 -40 -60C-50 -140 -70 -210 -30 -250z',
        ball('#A8602E', '#7A3C18', '#55260E'),
      ),
      scattered(
        [
          'mince',
          'mince',
          'kidneyBean',
          'mince',
          'mince',
          'carrot',
          'mince',
          'mince',
          'mince',
          'mince',
          'mince',
        ],
        200,
        { x: 125, y: -55, rx: 165, ry: 190, size: 1.8 },
      ),
    ),
    forkBeside,
  ),
  'beef-and-broccoli-stir-fry': on(
    'slate',
    inBowl(
      'coral',
      stewed(
        ['#8A4A1E', '#6A3412', '#42200A'],
        ['broccoli', 'beef', 'redPepper', 'beef', 'broccoli', 'cashew'],
        50,
        { size: 2.3 },
      ),
      riceBeside,
      scattered(['broccoli', 'beef', 'beef'], 12, { x: 160, rx: 130, ry: 240, size: 2.2, seed: 4 }),
      scattered(['sesame'], 70, { x: 140, rx: 170, ry: 270, size: 1.8 }),
    ),
    redChopsticks,
  ),
  'three-bean-chilli': on(
    'sage',
    inBowl(
      'blue',
      stewed(
        ['#E2533A', '#B32E1C', '#761410'],
        [
          'kidneyBean',
          'blackBean',
          'whiteBean',
          'kernel',
          'kidneyBean',
          'yellowPepper',
          'whiteBean',
          'blackBean',
          'tomatoCube',
        ],
        130,
      ),
      scattered(['kidneyBean', 'whiteBean', 'kernel', 'blackBean'], 36, { rx: 290, size: 2, seed: 4 }),
      scattered(['coriander'], 9, { rx: 200, size: 1.8 }),
    ),
    spoonBeside,
  ),
  'sweet-potato-and-black-bean-tacos': on(
    'sky',
    threeTacos((place) => [
      ['sweetPotato', 'blackBean', 'redCabbage', 'blackBean', 'sweetPotato'],
      scattered(['sweetPotato', 'blackBean', 'blackBean'], 16, {
        rx: 80,
        ry: 190,
        size: 2,
        seed: place + 3,
      }) +
        pieces(
          ['avocado', -10, -110, 90, 1.9],
          ['avocado', 10, 60, 90, 1.9],
          ['coriander', 20, -20, 0, 1.9],
          ['coriander', -20, 150, 0, 1.9],
        ),
      place + 4,
    ]),
    limesBetween,
  ),
  'cauliflower-and-chickpea-curry': on(
    'rose',
    inBowl(
      'green',
      stewed(
        ['#FFC24A', '#E8921E', '#AE5F0E'],
        ['cauliflower', 'chickpea', 'cauliflower', 'tomatoCube', 'chickpea'],
        50,
        { size: 2.1 },
      ),
      riceBeside,
      scattered(['cauliflower', 'chickpea', 'cashew'], 18, { x: 150, rx: 140, ry: 240, size: 2.2, seed: 4 }),
      scattered(['coriander'], 7, { x: 140, rx: 130, ry: 220, size: 1.6 }),
    ),
    spoonBeside,
  ),
  'red-lentil-dal-with-spinach': on(
    'lilac',
    at({ x: 1000, y: 210 }, flatbread(230)) +
      inBowl(
        'white',
        stewed(['#FFC66A', '#F09A34', '#C2651A'], ['redLentil'], 420),
        scattered(['spinach'], 16, { rx: 270, size: 1.9 }),
        scattered(['tomatoCube', 'coriander', 'redOnion'], 20, { rx: 230, size: 1.6, seed: 4 }),
      ),
  ),
  'spinach-sweet-potato-and-lentil-dhal': on(
    'clay',
    inBowl(
      'navy',
      stewed(['#FFC66A', '#EE9430', '#BE5F18'], ['redLentil'], 380),
      scattered(['sweetPotato', 'spinach', 'sweetPotato'], 34, { rx: 280, size: 2.1 }),
      dollop(0, 0, 62),
      scattered(['coriander'], 5, { rx: 46, size: 1.5 }),
    ),
    one('lemon', 1080, 740, 0, 2.5),
    spoon(1110, 420, 10),
  ),
  'black-bean-burgers': on(
    'sage',
    onBoard(burger(0, 20, 1.28)),
    pieces(['tomato', 1060, 700, 0, 2.3], ['tomato', 1000, 760, 40, 2.3]),
  ),
  'tofu-stir-fry-with-brown-rice': on(
    'slate',
    inBowl(
      'cream',
      stewed(
        ['#8A4A1E', '#6A3412', '#42200A'],
        ['broccoli', 'tofu', 'redPepper', 'edamame', 'tofu', 'carrot'],
        54,
        { size: 2.1 },
      ),
      riceBeside,
      scattered(['tofu', 'broccoli', 'carrot', 'tofu', 'redPepper'], 18, {
        x: 160,
        rx: 130,
        ry: 240,
        size: 2.1,
        seed: 4,
      }),
      scattered(['sesame'], 70, { x: 140, rx: 170, ry: 270, size: 1.8 }),
    ),
    redChopsticks,
  ),
  'wholewheat-pasta-with-aubergine': on(
    'lilac',
    inBowl(
      'white',
      penne(tomatoSauce(230)),
      scattered(['aubergine', 'penne', 'aubergine', 'tomatoCube'], 42, { rx: 230, size: 2, seed: 5 }),
      pieces(['mozzarella', -90, -80, 0, 2], ['mozzarella', 110, -20, 0, 2], ['mozzarella', -30, 120, 0, 2]),
      scattered(['basil'], 8, { rx: 170, size: 2.1 }),
    ),
    forkBeside,
  ),
  'peppers-stuffed-with-rice-and-beans': on(
    'sky',
    onPlate(
      stuffedPepper(-120, -190, -12, '#FF5A4A', '#B3160F'),
      stuffedPepper(60, 10, 6, '#FFD23D', '#E08E0B'),
      stuffedPepper(-110, 205, -6, '#FF5A4A', '#B3160F'),
    ),
    forkBeside,
  ),
  'mushroom-and-walnut-spaghetti': on(
    'cream',
    onPlate(
      tangle(300, 110, ...wheat),
      scattered(['mushroom', 'walnut', 'mushroom', 'tomatoCube'], 34, { rx: 215, size: 1.9 }),
      scattered(['coriander', 'parmesan'], 14, { rx: 220, size: 1.2, seed: 4 }),
    ),
    forkBeside,
  ),
  'ratatouille-with-white-beans': on(
    'honey',
    inPot(
      ['#7FA8CC', '#3F6A94'],
      stewed(['#F2704A', '#CC3D22', '#8E1F12'], ['whiteBean', 'tomatoCube', 'yellowPepper', 'whiteBean'], 90),
      slicesInRings,
      scattered(['whiteBean'], 12, { rx: 70, size: 2 }),
      scattered(['basil'], 7, { rx: 130, size: 2.1 }),
    ),
  ),
};
