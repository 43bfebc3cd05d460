/** Small pictures of a membership's benefits and price. Cards show them 56 points wide. */
import { at, box, decorative, disc, DSColors, emoji, type Hue, type Picture } from '../parts/kit.mts';
import { barcode, halfRing, ink, testKit, text, tick } from '../parts/props.mts';

const tile = (hue: Hue, body: string): Picture => ({
  width: 168,
  height: 168,
  body: box(0, 0, 168, 168, 24, decorative[hue][300]) + body,
});

/** A page of a calendar that says how long the membership lasts. */
const months = (count: number, hue: Hue) =>
  tile(
    hue,
    box(34, 40, 100, 98, 14, '#FFFFFF') +
      box(34, 40, 100, 28, 14, ink) +
      box(34, 54, 100, 14, 0, ink) +
      [60, 108].map((x) => box(x - 4, 28, 8, 24, 4, decorative[hue][500])).join('') +
      text(84, 112, String(count), { size: 42, font: 'SemiBold', anchor: 'middle' }) +
      text(84, 128, count === 1 ? 'month' : 'months', { size: 14, anchor: 'middle' }),
  );

export const membershipPictures: Record<string, Picture> = {
  'membership_1_month.png': months(1, 'orange'),
  'membership_3_months.png': months(3, 'lime'),
  'membership_4_months.png': months(4, 'teal'),
  'membership_12_months.png': months(12, 'purple'),
  'food_with_barcode.png': tile(
    'cream',
    emoji('avocado', 84, { x: 84, y: 62 }) +
      box(36, 106, 96, 38, 8, '#FFFFFF') +
      at({ x: 46, y: 112 }, barcode(76, 26)),
  ),
  'kiv_score_50.png': tile(
    'lime',
    at({ x: 84, y: 104 }, halfRing(48, 14, 50)) +
      text(84, 106, '50', { size: 40, font: 'SemiBold', anchor: 'middle' }),
  ),
  'membership_error.png': tile(
    'cream',
    box(34, 48, 100, 72, 12, '#FFFFFF') +
      box(34, 62, 100, 14, 0, decorative.cream[500]) +
      disc(124, 116, 22, DSColors.scoresBad) +
      box(121, 103, 6, 16, 3, '#FFFFFF') +
      disc(124, 126, 3.5, '#FFFFFF'),
  ),
  'greyed_out_text_block.png': {
    width: 645,
    height: 126,
    body: box(0, 12, 420, 36, 18, decorative.cream[400]) + box(0, 78, 645, 36, 18, decorative.cream[300]),
  },
  'payments/test_kit.png': tile('orange', testKit(84, 76, 0.82)),
  'payments/gut_health_retest.png': tile('teal', testKit(78, 76, 0.72) + tick(128, 124, 22)),
  'payments/app_membership.png': tile(
    'purple',
    box(52, 22, 64, 124, 14, ink) +
      box(57, 28, 54, 112, 9, '#FFFFFF') +
      at({ x: 84, y: 72, scale: 0.44 }, halfRing(48, 14, 82)) +
      [92, 106, 120].map((y) => box(65, y, 38, 7, 3.5, decorative.purple[300])).join(''),
  ),
};
