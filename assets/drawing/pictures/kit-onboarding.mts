/** Pictures of the test kit's delivery, and of the first steps with it. */
import { at, box, disc, emoji, stroke, type Picture } from '../parts/kit.mts';
import {
  barcode,
  card,
  groundShadow,
  ink,
  sparkle,
  testKit,
  text,
  tick,
  viewfinder,
} from '../parts/props.mts';

/** A picture that fits on yellow and on white screens. */
const scene = (body: string): Picture => ({
  width: 780,
  height: 560,
  body: disc(390, 280, 250, '#FFF3B8') + body,
});

const cross = (x: number, y: number) =>
  disc(x, y, 44, '#E2455A') + stroke(`M${x - 15} ${y - 15}l30 30M${x + 15} ${y - 15}l-30 30`, '#FFFFFF', 9);

const wheel = (x: number) => disc(x, 424, 42, ink) + disc(x, 424, 18, '#FFFFFF');

const van =
  groundShadow(390, 466, 270) +
  box(150, 170, 310, 250, 22, '#FFFFFF') +
  `<path d="M460 232h94a26 26 0 0 1 22 12l50 78a26 26 0 0 1 4 14v66a18 18 0 0 1 -18 18H460z" fill="#F28C5B"/>` +
  `<path d="M488 258h58a10 10 0 0 1 8 5l34 55a8 8 0 0 1 -7 12H488z" fill="#DDEFF7"/>` +
  at({ x: 305, y: 282 }, testKit(0, 0, 1.15)) +
  wheel(240) +
  wheel(540);

export const calendar = card(
  240,
  110,
  300,
  320,
  box(0, 0, 300, 76, 24, ink) +
    box(0, 40, 300, 36, 0, ink) +
    [0, 1, 2, 3]
      .flatMap((row) =>
        [0, 1, 2, 3, 4].map((column) => disc(46 + column * 52, 116 + row * 52, 13, '#E9E2D6')),
      )
      .join('') +
    tick(202, 220, 34),
);

/** Things that members photograph. Shown on the dark background of a camera without a picture. */
const cameraSubjects =
  card(20, 30, 200, 200, at({ x: 100, y: 88 }, testKit(0, 0, 1.1))) +
  card(290, 30, 200, 200, at({ x: 36, y: 50 }, barcode(128, 100))) +
  card(560, 30, 200, 200, emoji('green-salad', 140, { x: 100, y: 100 })) +
  at({ x: 390, y: 130 }, viewfinder(236, 236, '#FFD100', 8));

export const kitOnboardingPictures: Record<string, Picture> = {
  'enable-camera.png': { width: 780, height: 260, body: cameraSubjects },
  'kit-tracking-0.png': scene(
    emoji('woman-raising-hand-medium-dark', 360, { x: 390, y: 290 }) +
      sparkle(180, 150, 34, '#FFFFFF') +
      sparkle(610, 190, 26, '#FFFFFF'),
  ),
  'kit-tracking-1.png': scene(
    groundShadow(390, 470, 190) +
      emoji('test-tube', 130, { x: 290, y: 180, turn: -14 }) +
      emoji('cookie', 130, { x: 398, y: 142 }) +
      emoji('microscope', 140, { x: 504, y: 184, turn: 10 }) +
      testKit(390, 340, 2),
  ),
  'kit-tracking-2.png': scene(van),
  'kit-tracking-3.png': scene(
    groundShadow(390, 450, 190) +
      testKit(390, 270, 2.1) +
      card(300, 356, 180, 92, at({ x: 20, y: 16 }, barcode(140, 60)), 12) +
      at({ x: 390, y: 402 }, viewfinder(250, 160, ink, 10)),
  ),
  'pick-start-date.png': scene(calendar),
  'scan-kit-wrong-barcode.png': scene(
    card(230, 170, 320, 210, at({ x: 40, y: 36 }, barcode(240, 138)), 24) + cross(550, 170),
  ),
  'scan-kit-wrong-box.png': scene(
    groundShadow(390, 450, 190) +
      testKit(390, 270, 2.1) +
      card(270, 360, 240, 76, text(120, 50, 'Not you?', { size: 34, anchor: 'middle' }), 14) +
      cross(560, 190),
  ),
};
