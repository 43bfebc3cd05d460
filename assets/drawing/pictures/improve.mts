/** The pictures next to each measure of a member's diet. The keys are their paths on the asset host. */
import {
  at,
  box,
  colorPalette,
  decorative,
  disc,
  down,
  DSColors,
  emoji,
  ring,
  shape,
  stroke,
  type Picture,
} from '../parts/kit.mts';
import { card, halfRing, ink, patch, phone, scoreColor, sparkle, text, tick } from '../parts/props.mts';
import { companionPictures } from './companion.mts';

const picture = (body: string): Picture => ({ width: 128, height: 128, body });
const food = (name: string) => picture(emoji(name, 92, { x: 64, y: 64 }));

/** A bar for the score of each week. A week without meals gets a dot. */
const weeks = (scores: readonly number[], height: number, width = 34) =>
  scores
    .map((score, week) => {
      const bar = Math.max(width * 0.4, (height * score) / 100);
      const color = score > 0 ? scoreColor(score) : decorative.cream[500];
      return box(week * width * 1.7, -bar, width, bar, width / 3, color);
    })
    .join('');

const { blue, yellow } = colorPalette.brand;

export const servedImprovePictures: Record<string, Picture> = {
  '10000/1703084305-improve-kiv-score.png': picture(
    at({ x: 64, y: 84 }, halfRing(40, 14, 72)) + disc(64, 84, 8, ink) + stroke('M64 84L82 60', ink, 8),
  ),
  '10000/1684511774-advice_plants.png': food('potted-plant'),
  '10000/1686645515-advice_upf.png': food('doughnut'),
  '10000/1684511836-advice_fibre.png': food('sheaf-of-rice'),
  '10000/1688560076-protein_widget.png': food('egg'),
  '10000/1695293068-advice-lower-quality-fats.png': food('bacon'),
  '10000/1699631833-advice-eating-window.png': picture(
    disc(64, 64, 42, '#FFFFFF') +
      stroke('M64 22a42 42 0 1 1 -42 42', ink, 9) +
      stroke('M64 40V64L80 74', ink, 8),
  ),
  '10000/1718187251-plenta.jpg': {
    width: 160,
    height: 160,
    body:
      disc(80, 80, 120, decorative.lime[300]) +
      at({ x: 5, y: -30, scale: 0.42 }, companionPictures['companion/plenta.png']!.body),
  },
};

export const improvePictures: Record<string, Picture> = {
  'improve/advice-tips.png': {
    width: 270,
    height: 126,
    body:
      emoji('broccoli', 92, { x: 50, y: 72, turn: -10 }) +
      emoji('tangerine', 84, { x: 135, y: 74 }) +
      emoji('pea-pod', 92, { x: 220, y: 70, turn: 8 }) +
      sparkle(92, 24, 12) +
      sparkle(180, 18, 9),
  },
  'improve/improve-trends-empty-state.png': {
    width: 450,
    height: 300,
    body:
      patch(225, 156, 400, 270, 'cream') +
      at({ x: 117, y: 62 }, card(0, 0, 216, 176, at({ x: 28, y: 146 }, weeks([0, 42, 0, 0], 110, 30)))) +
      emoji('green-salad', 104, { x: 352, y: 224 }),
  },
  'improve/improve-trends-unlock-state.png': {
    width: 450,
    height: 300,
    body:
      patch(225, 156, 400, 270, 'purple') +
      at({ x: 107, y: 52 }, card(0, 0, 236, 192, at({ x: 28, y: 162 }, weeks([38, 56, 72, 95], 126)))) +
      at(
        { x: 346, y: 214 },
        stroke('M-20 -14V-32C-20 -60 20 -60 20 -32V-14', ink, 11) +
          box(-36, -18, 72, 58, 14, yellow[400]) +
          disc(0, 6, 8, ink) +
          stroke('M0 8V20', ink, 7),
      ) +
      sparkle(92, 62, 16),
  },
  'improve/diet-score-details-modal.png': {
    width: 1050,
    height: 700,
    body:
      patch(525, 364, 940, 640, 'teal') +
      at(
        { x: 525, y: 470 },
        disc(0, -50, 258, '#FFFFFF') +
          halfRing(190, 40, 78) +
          text(0, -26, '78', { size: 120, font: 'Nantes', anchor: 'middle' }),
      ) +
      emoji('broccoli', 170, { x: 180, y: 250, turn: -10 }) +
      emoji('fish', 180, { x: 880, y: 240 }) +
      emoji('sheaf-of-rice', 160, { x: 200, y: 530 }) +
      emoji('avocado', 160, { x: 866, y: 540, turn: 10 }) +
      sparkle(340, 96, 30) +
      sparkle(760, 100, 22),
  },
  'improve/checkins/coach-badge.png': {
    width: 72,
    height: 72,
    body:
      disc(36, 36, 36, yellow[400]) +
      at(
        { x: -37, y: -1, scale: 0.9 },
        stroke('M80 44V62', ink, 7) +
          shape('M80 44c-2 -13 -11 -20 -24 -21c1 13 10 21 24 21z', ink) +
          shape('M80 44c0 -15 10 -24 26 -25c0 15 -10 25 -26 25z', ink),
      ),
  },
  'improve/checkins/screen-background.png': {
    width: 1170,
    height: 2532,
    pixels: 780,
    body:
      box(0, 0, 1170, 2532, 0, down(blue[500], blue[400])) +
      disc(1010, 420, 620, ring([0, `${blue[300]}88`], [1, `${blue[300]}00`])) +
      disc(120, 2150, 760, ring([0, `${blue[300]}77`], [1, `${blue[300]}00`])) +
      [420, 620, 820]
        .map((radius) =>
          disc(585, 2532, radius, 'none', 'stroke="#FFFFFF" stroke-opacity="0.06" stroke-width="6"'),
        )
        .join(''),
  },
  'improve/checkins/next-steps-modal.png': {
    width: 1050,
    height: 720,
    body:
      patch(525, 370, 940, 660, 'pink') +
      at(
        { x: 525, y: 366, scale: 0.98 },
        phone(
          text(28, 88, 'This week', { size: 32, font: 'Nantes' }) +
            ['green-salad', 'pot-of-food', 'sushi', 'curry-rice']
              .map((dish, day) =>
                at(
                  { x: 20, y: 116 + day * 112 },
                  card(
                    0,
                    0,
                    236,
                    96,
                    emoji(dish, 68, { x: 52, y: 48 }) +
                      box(100, 32, 108, 12, 6, DSColors.surfaceQuaternary) +
                      box(100, 54, 72, 12, 6, DSColors.surfaceTertiary),
                    18,
                  ),
                ),
              )
              .join(''),
          decorative.cream[200],
        ),
      ) +
      emoji('tomato', 130, { x: 226, y: 540 }) +
      emoji('carrot', 140, { x: 836, y: 220, turn: 12 }) +
      tick(820, 520, 44) +
      sparkle(244, 190, 28),
  },
};
