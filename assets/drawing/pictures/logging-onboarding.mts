/** Pictures that introduce the ways to log a meal. */
import { at, box, decorative, disc, emoji, stroke, within, type Hue, type Picture } from '../parts/kit.mts';
import { lumo } from '../parts/lumo.mts';
import {
  barcode,
  card,
  ink,
  patch,
  phone,
  scorePill,
  sparkle,
  text,
  tick,
  viewfinder,
} from '../parts/props.mts';
import { dishes } from './dishes.mts';

const scene = (hue: Hue, body: string): Picture => ({
  width: 720,
  height: 402,
  body: patch(360, 206, 660, 370, hue) + body,
});

/** A small picture next to the text of a card. */
const thumbnail = (hue: Hue, body: string): Picture => ({
  width: 240,
  height: 240,
  body: box(0, 0, 240, 240, 0, decorative[hue][200]) + at({ x: 120, y: 120 }, body),
});

const lens = (inside: string) =>
  stroke('M58 58L104 104', ink, 22) + disc(0, 0, 80, '#FFFFFF', `stroke="${ink}" stroke-width="14"`) + inside;

const ingredient = (y: number, food: string, name: string, score: number) =>
  at(
    { x: 24, y },
    disc(26, 26, 26, decorative.cream[200]) +
      emoji(food, 36, { x: 26, y: 26 }) +
      text(68, 34, name, { size: 23 }) +
      scorePill(322, 26, score, 0.8),
  );

const dish = (name: string, width: number, height: number, id: string) =>
  within(
    `<rect width="${width}" height="${height}" rx="14"/>`,
    id,
    at({ x: (width - height * 1.34) / 2, scale: height / 900 }, dishes[name]!.body),
  );

const page = card(
  -62,
  -80,
  124,
  160,
  at({ x: 12, y: 12 }, dish('stir-fry', 100, 64, 'page')) +
    [88, 104, 120, 136]
      .map((y, place) => box(12, y, 100 - place * 14, 7, 3.5, decorative.cream[500]))
      .join(''),
  12,
);

const scannedPack = (scale: number) =>
  at(
    { scale },
    card(-80, -56, 160, 112, at({ x: 22, y: 20 }, barcode(116, 72)), 14) +
      stroke('M-100 0H100', '#EB7159', 5),
  );

export const loggingOnboardingPictures: Record<string, Picture> = {
  'dmm-introduction/edit-ingredients.png': scene(
    'lime',
    card(
      135,
      40,
      390,
      320,
      ingredient(28, 'egg', 'Two eggs', 62) +
        ingredient(122, 'bread', 'Toast', 41) +
        ingredient(216, 'avocado', 'Avocado', 88),
    ) +
      at(
        { x: 574, y: 188 },
        disc(0, 0, 42, '#FFD100') + stroke('M-18 -8H18l-10 -10M18 10H-18l10 10', ink, 6),
      ),
  ),
  'import-from-web-introduction/magnifying-bowl.png': scene(
    'teal',
    at({ x: 330, y: 176, scale: 1.5 }, lens(emoji('green-salad', 108))) +
      sparkle(210, 90, 22) +
      sparkle(540, 130, 16),
  ),
  'barcode-scan-introduction/barcode-scan.png': scene(
    'orange',
    at(
      { x: 360, y: 214, scale: 0.62 },
      phone(
        box(0, 0, 276, 596, 0, '#3B4055') +
          at({ x: 138, y: 280 }, scannedPack(1.1)) +
          at({ x: 138, y: 280 }, viewfinder(240, 190)),
      ),
    ),
  ),

  'tasks/card.png': thumbnail(
    'teal',
    card(
      -66,
      -76,
      132,
      152,
      [0, 1, 2]
        .map(
          (place) =>
            tick(26, 32 + place * 44, 13) +
            box(50, 27 + place * 44, 66 - place * 10, 10, 5, decorative.cream[500]),
        )
        .join(''),
      16,
    ),
  ),
  'tasks/barcode-scan.png': thumbnail('orange', scannedPack(0.95)),
  'tasks/dmm.png': thumbnail('purple', at({ y: 96, scale: 0.62 }, lumo({ gaze: [0, -0.6], leftArm: 104 }))),
  'tasks/search.png': thumbnail('lime', at({ x: -14, y: -14, scale: 0.8 }, lens(emoji('red-apple', 92)))),
  'tasks/import-from-web.png': thumbnail(
    'pink',
    card(
      -84,
      -62,
      168,
      124,
      box(0, 0, 168, 30, 14, decorative.teal[300]) +
        box(0, 16, 168, 14, 0, decorative.teal[300]) +
        at({ x: 14, y: 42 }, dish('oatmeal', 64, 66, 'web')) +
        [48, 66, 84].map((y, place) => box(90, y, 62 - place * 12, 8, 4, decorative.cream[500])).join(''),
      14,
    ),
  ),
  'tasks/recipe-ocr.png': thumbnail('cream', at({ scale: 1.05 }, page)),
  'tasks/screen-top-illustration.png': {
    width: 249,
    height: 420,
    body: at(
      { x: 130, y: 214, scale: 0.6, turn: 6 },
      phone(
        box(0, 0, 276, 596, 0, '#FBF8F3') +
          emoji('green-salad', 190, { x: 138, y: 190 }) +
          [330, 380, 430]
            .map(
              (y, place) => tick(48, y, 16) + box(80, y - 6, 150 - place * 24, 12, 6, decorative.cream[500]),
            )
            .join(''),
      ),
    ),
  },
};
