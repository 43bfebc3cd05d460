/** The pictures of tasks that the backend serves with them. */
import { at, type Picture } from '../parts/kit.mts';
import { arm } from '../parts/hands.mts';
import { applicator, patch, returnBox, sensor, sensorBox } from '../parts/sensor-and-blood.mts';
import { clipboard, clock, drop, emptyPlate, glass, tile, tube } from '../parts/test-programme.mts';
import { closedTube } from './gut-tests.mts';
import { calendar } from './kit-onboarding.mts';

/** In the small pictures of a list, a horizontal forearm looks like a foot. */
const raised = { bend: 135, stretched: 1 };

const drawings = {
  'apply-sensor': tile('cream', at({ x: -50, scale: 1.2 }, sensorBox()) + at({ x: 120 }, applicator())),
  'check-sensor': tile('lime', at({ y: 10, scale: 1.05 }, arm(sensor(44), raised))),
  'remove-sensor': tile('pink', at({ y: 10, scale: 1.05 }, arm(patch(), raised))),
  'stool-sample': tile('teal', at({ scale: 1.3, turn: 8 }, closedTube)),
  'return-stool-sample': tile('teal', at({ scale: 1.25 }, returnBox(at({ y: 38, scale: 0.34 }, closedTube)))),
  'return-blood-samples': tile('pink', at({ scale: 1.25 }, returnBox(drop(24)))),
  'prepare-blood-test': tile('purple', at({ x: -60, scale: 1.2 }, glass()) + at({ x: 90, y: -60 }, drop(56))),
  'research-blood-test': tile(
    'purple',
    at({ x: -40, scale: 1.2, turn: -8 }, tube()) + at({ x: 96, y: -52 }, drop(56)),
  ),
  fast: tile('lime', at({ y: -14, scale: 0.86 }, emptyPlate())),
  'choose-date': tile('orange', at({ x: -332, y: -360, scale: 0.85 }, calendar)),
  'prepare-test-day': tile('orange', clipboard()),
  'log-gut-transit': tile('purple', at({ y: -40, scale: 1.5 }, clock(10, 10))),
};

export const servedTaskPictures: Record<string, Picture> = Object.fromEntries(
  Object.entries(drawings).map(([name, drawing]) => [`tasks/${name}.webp`, { ...drawing, pixels: 168 }]),
);
