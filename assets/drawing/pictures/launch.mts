/** Pictures of the launch screen. */
import { at, box, disc, down, emoji, shape, type Picture } from '../parts/kit.mts';
import { lumo } from '../parts/lumo.mts';
import { groundShadow, standing } from '../parts/props.mts';
import { blue, bowl, coral } from '../parts/vessels.mts';

export const launchPictures: Record<string, Picture> = {
  // Shows people and colourful food on the launch screen.
  'welcome.webp': {
    width: 770,
    height: 810,
    pixels: 940,
    body:
      `<clipPath id="frame"><rect width="770" height="810" rx="120"/></clipPath><g clip-path="url(#frame)">` +
      box(0, 0, 770, 810, 0, down('#FFF3C4', '#FFDF87')) +
      disc(385, 400, 330, '#FFFFFF', 'opacity="0.35"') +
      emoji('person-tipping-hand-medium-light', 390, { x: 396, y: 394 }) +
      emoji('woman-raising-hand-medium-dark', 370, { x: 164, y: 440 }) +
      emoji('man-raising-hand-light', 370, { x: 612, y: 440, mirrored: true }) +
      shape('M-20 560H790V830H-20z', down('#F0C083', '#D99A55')) +
      box(-20, 560, 830, 14, 0, '#F9DCAE') +
      groundShadow(390, 716, 110) +
      at(
        { x: 390, y: 714, scale: 0.74 },
        lumo({ mouth: 'laugh', eyes: 'happy', leftArm: 118, rightArm: 118 }),
      ) +
      standing(
        bowl(['broccoli', 'redPepper', 'carrot', 'yellowPepper', 'chickpea'], {
          count: 44,
          size: 1.5,
          base: '#7A4A20',
          glaze: blue,
        }),
        134,
        720,
        0.62,
      ) +
      standing(
        bowl(['spinach', 'tomato', 'cucumber', 'spinach'], {
          count: 36,
          size: 1.6,
          base: '#2C6E2E',
          glaze: coral,
        }),
        640,
        722,
        0.62,
      ) +
      emoji('avocado', 88, { x: 262, y: 742 }) +
      emoji('strawberry', 74, { x: 336, y: 762 }) +
      emoji('tangerine', 78, { x: 450, y: 762 }) +
      emoji('blueberries', 80, { x: 522, y: 744 }) +
      '</g>',
  },
};
