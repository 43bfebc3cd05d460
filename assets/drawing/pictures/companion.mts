/** The banners of the Classic home tab. */
import { at, box, disc, shape, type Picture } from '../parts/kit.mts';
import { lumo } from '../parts/lumo.mts';
import { ink, sparkle } from '../parts/props.mts';

const bubble = (color: string) =>
  shape(
    'M-80 -50H80a26 26 0 0 1 26 26V24a26 26 0 0 1 -26 26H-30L-64 80V50H-80a26 26 0 0 1 -26 -26V-24a26 26 0 0 1 26 -26z',
    color,
  );
const dots = [-36, 0, 36].map((x) => disc(x, 0, 9, ink)).join('');

export const companionPictures: Record<string, Picture> = {
  'companion/community-announcement.png': {
    width: 400,
    height: 320,
    body:
      at({ x: 130, y: 90 }, bubble('#FFFFFF') + dots) +
      at({ x: 280, y: 150, mirrored: true }, bubble('#FFD100')) +
      at({ x: 120, y: 308, scale: 0.62 }, lumo({ gaze: [1, -0.6] })) +
      at({ x: 290, y: 308, scale: 0.62, mirrored: true }, lumo({ gaze: [1, -0.6], mouth: 'laugh' })),
  },
  'companion/plenta.png': {
    width: 400,
    height: 320,
    body:
      box(120, 70, 160, 220, 26, '#3E6B4F') +
      box(108, 40, 184, 44, 14, '#2C4D39') +
      box(120, 130, 160, 100, 0, '#F6F3EC') +
      at(
        { x: 200, y: 180 },
        shape('M0 34C-44 10 -40 -34 0 -44C40 -34 44 10 0 34z', '#7FB069') +
          shape('M-3 -34h6V40h-6z', '#3E6B4F'),
      ) +
      sparkle(70, 100, 26) +
      sparkle(334, 150, 30),
  },
};
