/** Backgrounds for pages of the onboarding, with the character and a phone. */
import {
  at,
  box,
  decorative,
  disc,
  down,
  shape,
  slant,
  stroke,
  type Picture,
  type Hue,
} from '../../parts/kit.mts';
import { lumo, type Pose } from '../../parts/lumo.mts';
import { patch, phone } from '../../parts/props.mts';
import { foods } from '../foods.mts';

export const thumbnail = (name: string, x: number, y: number, side: number, id: string) =>
  `<clipPath id="${id}"><circle cx="${side / 2}" cy="${side / 2}" r="${side / 2}"/></clipPath>` +
  at({ x, y }, `<g clip-path="url(#${id})">${at({ scale: side / 512 }, foods[name]!.body)}</g>`);

/** A picture above the text of a page, as wide as the screen. The bar at the top covers its upper fifth. */
export const page = (hue: Hue, body: string): Picture => ({
  width: 750,
  height: 830,
  pixels: 1000,
  body: patch(375, 490, 700, 630, hue) + body,
});

/**
 * The character on a hill, for the bottom of a page. The hill meets both edges at the same height, so that it continues
 * on the next page.
 */
export const onHill = (pose: Pose, extra = '', hill: Hue = 'lime'): Picture => ({
  width: 600,
  height: 720,
  pixels: 900,
  body:
    shape('M0 508C150 442 450 442 600 508V720H0z', down(decorative[hill][300], decorative[hill][500])) +
    shape('M0 588C170 528 430 640 600 588V720H0z', decorative[hill][500], 'opacity="0.45"') +
    at({ x: 300, y: 492, scale: 1.1 }, lumo(pose)) +
    extra,
});

export const square = (pose: Pose, before = '', hue: Hue = 'cream', behind = ''): Picture => ({
  width: 420,
  height: 420,
  body: patch(210, 214, 400, 390, hue) + behind + at({ x: 210, y: 384, scale: 0.94 }, lumo(pose)) + before,
});

export const phoneBeside = (hue: Hue, screen: string, pose: Pose, extra = '') =>
  page(
    hue,
    at({ x: 300, y: 486, scale: 0.94 }, phone(screen, '#FBF8F3')) +
      at({ x: 572, y: 776, scale: 0.74 }, lumo(pose)) +
      extra,
  );

export const envelope = (scale: number) =>
  at(
    { scale },
    box(-90, -60, 180, 120, 16, slant('#FFFFFF', '#E6E1F2')) +
      stroke('M-80 -48L0 14L80 -48', '#C3C5D6', 8) +
      disc(0, 20, 24, '#F5647A') +
      shape('M0 32C-12 22 -13 12 -6 10Q-2 9 0 14Q2 9 6 10C13 12 12 22 0 32z', '#FFFFFF'),
  );
