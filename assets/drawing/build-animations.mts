/** Writes the shared animations to assets/animations: node assets/drawing/build-animations.mts */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { factorAnimations } from './parts/factor-animations.mts';
import { colorPalette, decorative, DSColors, randomFrom } from './parts/kit.mts';
import {
  animation,
  fill,
  group,
  line,
  oval,
  path,
  rectangle,
  soft,
  trimmed,
  type Frames,
} from './parts/lottie.mts';

const { brand, core, system } = colorPalette;
const red = '#F2556B';
const heart =
  'M0 34C-14 24 -38 8 -38 -12C-38 -28 -26 -36 -16 -36C-8 -36 -3 -32 0 -26C3 -32 8 -36 16 -36C26 -36 38 -28 38 -12C38 8 14 24 0 34Z';

function arrowDown() {
  const ease = { o: [0, 0.66], i: [0.66, 1] } satisfies Frames['ease'];
  const grows = <T extends number | number[]>(from: T, to: T): Frames<T> => ({
    at: [
      [0, from],
      [75, to],
    ],
    ease,
  });
  const white = fill('#FFFFFF');
  return animation({
    name: 'Flow 1',
    layer: 'Vector 2920',
    width: 16,
    height: 176,
    frames: 75.01,
    rotation: -180,
    anchor: grows([0, 8.5], [0, 78]),
    position: grows([8, 18.5], [8, 88]),
    opacity: grows(0, 100),
    shapes: [
      group([oval([9.22, 9.22]), white]),
      group([rectangle(grows([1.73, 17], [1.73, 156]), grows([0, 8.5], [0, 78])), white]),
      group([oval([1.72, 1.72], grows([0, 17], [0, 156])), white]),
    ],
  });
}

function confetti() {
  const random = randomFrom(29);
  const colors = [brand.yellow[400], system.green[300], red, system.indigo[200], '#FF8F5E', '#C0D904'];
  const pieces = Array.from({ length: 56 }, (_, place) => {
    const start = Math.round(random(0, 24));
    const [x, peak] = [random(0, 390), random(60, 420)];
    const shape = place % 3 === 0 ? oval([9, 9]) : rectangle([12, 7], [0, 0], 2);
    const whole = (number: number) => Math.round(number);
    return group([shape, fill(colors[place % colors.length]!)], {
      position: {
        at: [
          [start, [whole(195 + (x - 195) * 0.2), 860]],
          [start + 42, [whole(x), whole(peak)]],
          [170, [whole(x + random(-50, 50)), 900]],
        ],
      },
      rotation: {
        at: [
          [start, 0],
          [170, whole(random(-900, 900))],
        ],
      },
    });
  });
  return animation({ name: 'confetti', width: 390, height: 844, frames: 170, shapes: pieces });
}

function ellipsis() {
  const dots = [0, 1, 2].map((place) => {
    const from = place * 9;
    return group([oval([18, 18]), fill(DSColors.secondaryBrandDefault)], {
      position: {
        at: [
          [from, [64 + place * 36, 50]],
          [from + 15, [64 + place * 36, 34]],
          [from + 30, [64 + place * 36, 50]],
        ],
      },
      opacity: {
        at: [
          [from, 45],
          [from + 15, 100],
          [from + 30, 45],
        ],
      },
    });
  });
  return animation({ name: 'ellipsis', width: 200, height: 100, frames: 60, shapes: dots });
}

const heartOutline = (opacity: Frames<number> | number) =>
  group([path(heart), line(DSColors.textPrimary, 6, opacity)]);

const heartIn = () =>
  animation({
    name: 'heartIn',
    width: 100,
    height: 100,
    frames: 36,
    position: [50, 51],
    shapes: [
      group([path(heart), fill(red)], {
        scale: {
          at: [
            [0, [0, 0]],
            [16, [118, 118]],
            [24, [94, 94]],
            [34, [100, 100]],
          ],
        },
      }),
      heartOutline({
        at: [
          [8, 100],
          [16, 0],
        ],
      }),
    ],
  });

const heartOut = () =>
  animation({
    name: 'heartOut',
    width: 100,
    height: 100,
    frames: 26,
    position: [50, 51],
    shapes: [
      group([path(heart), fill(red)], {
        scale: {
          at: [
            [0, [100, 100]],
            [16, [60, 60]],
          ],
        },
        opacity: {
          at: [
            [4, 100],
            [16, 0],
          ],
        },
      }),
      heartOutline({
        at: [
          [4, 0],
          [18, 100],
        ],
      }),
    ],
  });

/** Draws a finger that swipes a row of food aside, which shows the row's actions. */
function mealSwipeActionsHint() {
  const slide = (x: number, y: number): Frames<number[]> => ({
    at: [
      [24, [x, y]],
      [64, [x - 78, y]],
      [120, [x - 78, y]],
      [150, [x, y]],
    ],
  });
  const bar = (width: number, y: number, shade: string) =>
    group([rectangle([width, 9], [width / 2 - 22, y], 4.5), fill(shade)]);
  return animation({
    name: 'mealSwipeActionsHint',
    width: 241,
    height: 196,
    frames: 180,
    shapes: [
      group([oval([30, 30]), fill(DSColors.secondaryBrandDefault, 28), line('#FFFFFF', 3)], {
        position: slide(168, 118),
        opacity: {
          at: [
            [10, 0],
            [22, 100],
            [66, 100],
            [78, 0],
          ],
        },
      }),
      group([oval([44, 44], [-56, 0]), fill(decorative.lime[400])], { position: slide(120, 98) }),
      group([bar(86, -9, core.darkNeutral[700]), bar(58, 10, core.lightNeutral[500])], {
        position: slide(120, 98),
      }),
      group([rectangle([205, 76], [0, 0], 16), fill('#FFFFFF'), line(core.lightNeutral[400], 1.5)], {
        position: slide(120, 98),
      }),
      group([path(heart), fill('#FFFFFF')], { position: [187, 99], scale: [34, 34] }),
      group([rectangle([205, 76], [0, 0], 16), fill(red)], { position: [120, 98] }),
    ],
  });
}

/**
 * Draws the mark on a day of the calendar. Its circle is two thirds as wide as the picture: the rays need the
 * rest.
 */
function streakDay(name: string, disc: string, tick: string) {
  const rays = Array.from({ length: 8 }, (_, place) =>
    group(
      [
        path('M0 -38L0 -47'),
        line(disc, 4),
        trimmed(
          {
            at: [
              [16, 0],
              [34, 100],
            ],
          },
          {
            at: [
              [12, 0],
              [26, 100],
            ],
          },
        ),
      ],
      { rotation: place * 45 },
    ),
  );
  return animation({
    name,
    width: 100,
    height: 100,
    frames: 45,
    position: [50, 50],
    shapes: [
      group([
        path('M-14 1L-4 11L15 -10'),
        line(tick, 6),
        trimmed(0, {
          at: [
            [14, 0],
            [28, 100],
          ],
        }),
      ]),
      group([oval([66.6, 66.6]), fill(disc)], {
        scale: {
          at: [
            [0, [0, 0]],
            [14, [112, 112]],
            [24, [100, 100]],
          ],
        },
      }),
      ...rays,
    ],
  });
}

/** Draws lines of text that turn into a list. */
function processingText() {
  const rows = [0, 1, 2, 3].map((place) => {
    const start = place * 16;
    return group(
      [
        path(`M0 0L${[58, 44, 62, 36][place]} 0`),
        line(core.darkNeutral[700], 7),
        trimmed(0, {
          at: [
            [start, 0],
            [start + 26, 100],
          ],
        }),
      ],
      {
        position: [50, 44 + place * 20],
        opacity: {
          at: [
            [104, 100],
            [118, 0],
          ],
        },
      },
    );
  });
  const dots = [0, 1, 2, 3].map((place) =>
    group([oval([9, 9]), fill(brand.yellow[400])], {
      position: [34, 44 + place * 20],
      scale: {
        at: [
          [place * 16, [0, 0]],
          [place * 16 + 12, [100, 100]],
        ],
      },
      opacity: {
        at: [
          [104, 100],
          [118, 0],
        ],
      },
    }),
  );
  return animation({
    name: 'processingText',
    width: 148,
    height: 148,
    frames: 120,
    shapes: [
      ...rows,
      ...dots,
      group([rectangle([112, 116], [74, 74], 18), fill('#FFFFFF'), line(decorative.cream[500], 2)]),
    ],
  });
}

function recipeScanning() {
  const rows = [0, 1, 2, 3].map((place) =>
    group([rectangle([[26, 20, 28, 16][place]!, 3.6], [0, 0], 1.8), fill(core.darkNeutral[500])], {
      position: [[37, 34, 38, 32][place]!, 28 + place * 8],
    }),
  );
  return animation({
    name: 'recipeScanning',
    width: 80,
    height: 80,
    frames: 120,
    shapes: [
      group([rectangle([52, 3], [0, 0], 1.5), fill(brand.yellow[400])], {
        position: {
          at: [
            [0, [40, 18]],
            [60, [40, 62]],
            [120, [40, 18]],
          ],
          ease: soft,
        },
      }),
      ...rows,
      group([rectangle([38, 46], [40, 40], 5), fill('#FFFFFF')]),
    ],
  });
}

const animations = {
  arrowDown: arrowDown(),
  confetti: confetti(),
  ellipsis: ellipsis(),
  heartIn: heartIn(),
  heartOut: heartOut(),
  mealSwipeActionsHint: mealSwipeActionsHint(),
  mindfulEatingStreakConfirmBlue: streakDay(
    'mindfulEatingStreakConfirmBlue',
    DSColors.secondaryBrandDefault,
    DSColors.surfacePrimary,
  ),
  mindfulEatingStreakConfirmYellowDark: streakDay(
    'mindfulEatingStreakConfirmYellowDark',
    DSColors.primaryBrandDefault,
    DSColors.textPrimary,
  ),
  processingText: processingText(),
  recipeScanning: recipeScanning(),
  ...factorAnimations,
};

const folder = join(import.meta.dirname, '../animations');
mkdirSync(folder, { recursive: true });
for (const [name, data] of Object.entries(animations)) {
  writeFileSync(join(folder, `${name}.json`), `${JSON.stringify(data)}\n`);
}
