/** Pictures of meal planning: the plan, its recipes, and the shopping list. */
import { at, box, decorative, disc, emoji, shape, stroke, type Picture } from '../parts/kit.mts';
import { card, ink, patch, sparkle, tick } from '../parts/props.mts';

const page = (width: number, height: number, rows: string, color: string) =>
  card(0, 0, width, height, box(0, 0, width, 52, 20, color) + box(0, 30, width, 22, 0, color) + rows, 20) +
  [0.25, 0.75].map((part) => stroke(`M${width * part} -14V16`, ink, 9)).join('');

const days = (columns: number, rows: number) =>
  Array.from({ length: columns * rows }, (_, day) =>
    box(22 + (day % columns) * 54, 72 + Math.floor(day / columns) * 50, 40, 36, 9, decorative.cream[300]),
  ).join('');

const heart = shape(
  'M0 34C-14 24 -38 8 -38 -12C-38 -28 -26 -36 -16 -36C-8 -36 -3 -32 0 -26C3 -32 8 -36 16 -36C26 -36 38 -28 38 -12C38 8 14 24 0 34z',
  '#F2556B',
);

const listRow = (y: number, width: number, isTicked: boolean) =>
  (isTicked
    ? tick(44, y, 13)
    : disc(44, y, 12, '#FFFFFF', `stroke="${decorative.cream[500]}" stroke-width="4"`)) +
  box(70, y - 5, width, 10, 5, decorative.cream[500]);

const speechBubble = (body: string) =>
  at({ x: 44, y: 52 }, card(0, 0, 152, 104, body, 26)) + shape('M74 148L62 190L112 150z', '#FFFFFF');

export const planningPictures: Record<string, Picture> = {
  'planning/planning-empty.png': {
    width: 606,
    height: 408,
    body:
      patch(303, 210, 560, 380, 'teal') +
      at({ x: 180, y: 84, turn: -3 }, page(246, 238, days(4, 3), '#FF8F5E')) +
      emoji('green-salad', 150, { x: 150, y: 300 }) +
      emoji('pot-of-food', 140, { x: 458, y: 292 }) +
      emoji('carrot', 74, { x: 478, y: 132, turn: 12 }) +
      sparkle(122, 128, 18),
  },
  'planning/planning-cycle-dish.png': {
    width: 450,
    height: 450,
    body:
      patch(225, 235, 420, 400, 'pink') +
      disc(225, 246, 142, '#5B3A1E', 'opacity="0.1"') +
      disc(225, 234, 142, '#FFFFFF') +
      disc(225, 234, 104, '#FFFFFF', `stroke="${decorative.cream[400]}" stroke-width="5"`) +
      emoji('green-salad', 168, { x: 225, y: 226 }) +
      stroke('M44 150V200M30 150V184C30 200 58 200 58 184V150M44 200V322', ink, 8) +
      stroke('M408 322V150C384 166 384 224 408 238', ink, 8) +
      sparkle(352, 76, 18),
  },
  'planning/planning-feedback.png': {
    width: 240,
    height: 240,
    body:
      patch(120, 124, 224, 216, 'teal') +
      speechBubble(at({ x: 76, y: 54, scale: 0.9 }, heart)) +
      sparkle(198, 46, 13),
  },
  'planning/dietary-preferences-feedback.png': {
    width: 240,
    height: 240,
    body:
      patch(120, 124, 224, 216, 'pink') +
      speechBubble(
        emoji('avocado', 62, { x: 46, y: 52, turn: -8 }) + emoji('bread', 58, { x: 106, y: 54, turn: 6 }),
      ),
  },
  'planning/planning-find-image.png': {
    width: 240,
    height: 240,
    body:
      patch(120, 124, 224, 216, 'teal') +
      stroke('M150 152L190 192', ink, 20) +
      disc(108, 110, 66, '#FFFFFF', `stroke="${ink}" stroke-width="10"`) +
      emoji('curry-rice', 88, { x: 108, y: 110 }),
  },
  'planning/planning-start-first-plan.png': {
    width: 538,
    height: 364,
    body:
      patch(269, 186, 510, 344, 'pink') +
      at({ x: 148, y: 66, turn: -3 }, page(246, 238, days(4, 3), '#FF8F5E')) +
      emoji('pancakes', 100, { x: 108, y: 118, turn: -10 }) +
      emoji('green-salad', 128, { x: 122, y: 270 }) +
      disc(402, 246, 58, '#5B3A1E', 'opacity="0.12"') +
      disc(402, 240, 56, ink) +
      stroke('M402 214V266M376 240H428', '#FFFFFF', 13) +
      sparkle(436, 94, 20),
  },
  'planning/planning-next-plan-calendar.png': {
    width: 492,
    height: 390,
    body:
      patch(246, 198, 466, 370, 'teal') +
      at({ x: 196, y: 62, turn: 9, scale: 0.92 }, page(246, 238, days(4, 3), decorative.teal[500])) +
      at({ x: 92, y: 82, turn: -4 }, page(246, 238, days(4, 3), '#FF8F5E')) +
      disc(388, 296, 46, ink) +
      stroke('M368 296H406M390 278L408 296L390 314', '#FFFFFF', 10),
  },
  'planning/planning-generation-failed.png': {
    width: 432,
    height: 291,
    body:
      patch(216, 148, 410, 276, 'pink') +
      at({ x: 118, y: 50, turn: -5, scale: 0.84 }, page(246, 238, days(4, 3), decorative.cream[500])) +
      disc(320, 206, 44, ink) +
      stroke('M320 184V212M320 229V229', '#FFFFFF', 11),
  },
  'planning/planning-source-favourites.png': {
    width: 240,
    height: 240,
    body:
      patch(120, 124, 224, 216, 'pink') +
      emoji('pot-of-food', 138, { x: 112, y: 136 }) +
      at({ x: 176, y: 66, turn: 12, scale: 0.8 }, heart),
  },
  'planning/planning-source-import-recipe.png': {
    width: 240,
    height: 240,
    body:
      patch(120, 124, 224, 216, 'teal') +
      at({ x: 58, y: 40, turn: -4 }, card(0, 0, 118, 152, emoji('tomato', 66, { x: 59, y: 48 }), 16)) +
      [96, 116].map((y) => box(78, y + 44, 74, 9, 4.5, decorative.cream[500])).join('') +
      disc(176, 172, 34, ink) +
      stroke('M176 154V188M162 176L176 190L190 176', '#FFFFFF', 8),
  },
  'planning/shopping-list-no-items.png': {
    width: 228,
    height: 222,
    body:
      patch(114, 114, 216, 206, 'pink') +
      at(
        { x: 44, y: 32, turn: -3, scale: 0.9 },
        card(
          0,
          0,
          148,
          158,
          [40, 80, 120].map((y, row) => at({ x: -20, y: 0 }, listRow(y, 66 - row * 10, row === 0))).join(''),
          18,
        ),
      ),
  },
  'planning/dietary-preferences-planning-entry-point.png': {
    width: 240,
    height: 240,
    body:
      patch(120, 124, 224, 216, 'teal') +
      emoji('leafy-green', 112, { x: 90, y: 98, turn: -8 }) +
      emoji('fish', 92, { x: 158, y: 158 }) +
      sparkle(184, 60, 14),
  },
  'planning/planning-announcement-entry-point.png': {
    width: 360,
    height: 82,
    body: ['pancakes', 'green-salad', 'curry-rice', 'pot-of-food', 'shallow-pan-of-food']
      .map((dish, place) => emoji(dish, 62, { x: 36 + 72 * place, y: 41 }))
      .join(''),
  },
  'planning/planning-intro-stage1.png': {
    width: 1000,
    height: 968,
    pixels: 750,
    body:
      patch(500, 500, 900, 860, 'teal') +
      at({ x: 270, y: 190, turn: -4, scale: 1.9 }, page(246, 238, days(4, 3), '#FF8F5E')) +
      emoji('green-salad', 270, { x: 260, y: 690 }) +
      emoji('pot-of-food', 260, { x: 740, y: 680 }) +
      emoji('pancakes', 170, { x: 820, y: 330, turn: 8 }) +
      sparkle(180, 300, 34),
  },
  'planning/planning-intro-stage2.png': {
    width: 1000,
    height: 968,
    pixels: 750,
    body:
      patch(500, 500, 900, 860, 'pink') +
      at(
        { x: 300, y: 170, turn: 4, scale: 2.6 },
        card(
          0,
          0,
          170,
          200,
          [40, 80, 120, 160].map((y, row) => listRow(y, 76 - row * 8, row < 2)).join(''),
          18,
        ),
      ) +
      emoji('tomato', 170, { x: 220, y: 740 }) +
      emoji('carrot', 190, { x: 760, y: 760, turn: 10 }) +
      emoji('bread', 180, { x: 210, y: 400, turn: -10 }) +
      sparkle(840, 250, 34),
  },
};
