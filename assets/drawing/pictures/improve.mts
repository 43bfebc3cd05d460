/** The small pictures beside each measure of a member's diet, by their paths on the asset host. */
import { at, decorative, disc, emoji, stroke, type Picture } from '../parts/kit.mts';
import { bean, ink, sparkle } from '../parts/props.mts';

const picture = (body: string): Picture => ({ width: 128, height: 128, body });
const food = (name: string) => picture(emoji(name, 92, { x: 64, y: 64 }));

export const servedImprovePictures: Record<string, Picture> = {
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
      emoji('steaming-bowl', 96, { x: 80, y: 86 }) +
      at({ x: 118, y: 40 }, bean(0.3, 20)) +
      sparkle(42, 38, 12),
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
};
