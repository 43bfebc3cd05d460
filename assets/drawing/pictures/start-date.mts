/** Pictures of the story before the member chooses a test day, one for each part of the test. */
import { at, box, emoji, stroke, type Picture } from '../parts/kit.mts';
import { arm } from '../parts/hands.mts';
import { readerApp, sensor } from '../parts/sensor-and-blood.mts';
import { clock, collectionDevice, cookies, phone, plate, scene, tube } from '../parts/test-programme.mts';

const row = (y: number, food: string) =>
  emoji(food, 40, { x: -42, y }) + stroke(`M-10 ${y - 8}H54M-10 ${y + 10}H30`, '#D6D4D2', 8);

const diary = phone(
  row(-240, 'pancakes') +
    row(-180, 'green-salad') +
    row(-120, 'curry-rice') +
    box(-52, -74, 104, 40, 20, '#FFD100'),
);
const wornSensor = arm(sensor());
const dinner =
  plate(150) + emoji('falafel', 120, { x: -50, y: -82 }) + emoji('avocado', 120, { x: 52, y: -78 });

export const startDatePictures: Record<string, Picture> = {
  'study_start_clear_testing_1.png': scene(
    'cream',
    [230, 0.85, wornSensor],
    [460, 0.9, cookies('breakfast')],
    [690, 0.9, diary],
  ),
  'study_start_clear_testing_1_ns.png': scene('cream', [320, 1.1, cookies('breakfast')], [630, 1.05, diary]),
  'study_start_clear_testing_2.png': scene('lime', [270, 1.2, wornSensor], [650, 1.1, clock(10, 0)]),
  'study_start_clear_testing_3.png': scene(
    'orange',
    [260, 0.95, cookies('lunch')],
    [490, 0.95, collectionDevice()],
    [690, 0.9, tube()],
  ),
  'study_start_clear_testing_4.png': scene('teal', [320, 1.1, dinner], [640, 1.1, diary]),
  'study_start_clear_testing_5.png': scene(
    'pink',
    [
      320,
      1.1,
      plate(150) + at({ y: -80 }, emoji('banana', 120, { x: -46 }) + emoji('peanuts', 110, { x: 56 })),
    ],
    [640, 1.1, readerApp.ready],
  ),
};
