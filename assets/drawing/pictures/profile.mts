/** Pictures of the free edition's home and profile. The keys are their paths on the asset host. */
import { at, box, decorative, disc, emoji, shape, slant, stroke, type Picture } from '../parts/kit.mts';
import { lumo } from '../parts/lumo.mts';
import { bolt, card, groundShadow, moon, patch, sparkle, text } from '../parts/props.mts';
import { envelope } from './onboarding/scenes.mts';

const figure = { size: 28, font: 'SemiBold' } as const;

export const servedProfilePictures: Record<string, Picture> = {
  '10000/1642687462-say-hello-to-mindful-eating.png': {
    width: 264,
    height: 264,
    body:
      disc(132, 132, 128, decorative.lime[300]) +
      at({ x: 132, y: 236, scale: 0.56 }, lumo({ eyes: 'calm' })) +
      emoji('graduation-cap', 104, { x: 136, y: 76, turn: -8 }),
  },
  '10000/1739897781-wearables-intro.png': {
    width: 700,
    height: 700,
    body:
      patch(350, 360, 670, 630, 'purple') +
      groundShadow(350, 640, 190) +
      at({ x: 350, y: 640, scale: 1.2 }, lumo({ eyes: 'calm', leftArm: 60, rightArm: 60 })) +
      card(60, 130, 210, 118, at({ x: 52, y: 58 }, moon(0, 0, 26)) + text(94, 70, '7h 45m', figure)) +
      card(
        436,
        84,
        210,
        118,
        at({ x: 52, y: 60, scale: 0.55, turn: 8 }, bolt) + text(94, 72, '8,412', figure),
      ) +
      sparkle(330, 90, 18) +
      sparkle(640, 330, 14),
  },
  'core-loop/streak-repair-modal.png': {
    width: 600,
    height: 600,
    body:
      patch(300, 310, 570, 540, 'cream') +
      at({ x: 250, y: 540, scale: 1.08 }, lumo({ eyes: 'wink', rightArm: 106 })) +
      at({ x: 452, y: 210, scale: 1.9, turn: 10 }, bolt) +
      at(
        { x: 452, y: 206, turn: -32 },
        box(-58, -17, 116, 34, 12, '#F9DCC0') + box(-18, -17, 36, 34, 2, '#EDBE97'),
      ),
  },
  'freemium-profile/test-kit.webp': {
    width: 240,
    height: 240,
    body:
      disc(120, 120, 118, decorative.orange[200]) +
      box(52, 84, 136, 100, 12, slant('#FFD94A', '#F2B41C')) +
      box(46, 68, 148, 36, 10, slant('#FFE97A', '#FFD100')) +
      disc(120, 144, 22, '#FFFFFF') +
      shape('M120 130C128 139 131 144 131 149a11 11 0 0 1 -22 0C109 144 112 139 120 130z', '#E2455A'),
  },
  'freemium-profile/switch-edition.webp': {
    width: 750,
    height: 750,
    pixels: 900,
    body:
      patch(375, 390, 690, 640, 'orange') +
      groundShadow(375, 690, 300) +
      at(
        { x: 480, y: 600 },
        box(-190, -170, 380, 240, 28, slant('#FFD94A', '#F2B41C')) +
          box(-206, -214, 412, 84, 24, slant('#FFE97A', '#FFD100')) +
          disc(0, -24, 54, '#FFFFFF') +
          shape('M0 -60C20 -38 28 -26 28 -12a28 28 0 0 1 -56 0C-28 -26 -20 -38 0 -60z', '#E2455A'),
      ) +
      at({ x: 214, y: 690, scale: 1.16 }, lumo({ mouth: 'laugh', rightArm: 104, leftArm: 30 })),
  },
  'freemium-profile/same-email.webp': {
    width: 750,
    height: 750,
    pixels: 900,
    body:
      patch(375, 390, 690, 640, 'purple') +
      groundShadow(375, 690, 260) +
      at({ x: 375, y: 690, scale: 1.5 }, lumo({ eyes: 'happy', leftArm: 62, rightArm: 62 })) +
      at({ x: 375, y: 600, turn: -4 }, envelope(1.8)),
  },
  'freemium-profile/health-connect.webp': {
    width: 96,
    height: 96,
    body:
      box(0, 0, 96, 96, 24, '#FFFFFF') +
      shape(
        'M48 78C20 58 14 44 18 32C22 20 38 18 48 32C58 18 74 20 78 32C82 44 76 58 48 78z',
        slant('#7FD0A8', '#2E8048'),
      ) +
      stroke('M22 48h14l7 -12l10 22l7 -10h14', '#FFFFFF', 6),
  },
};
