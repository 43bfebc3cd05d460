/** Pictures of test meals, blood tests and fasts, for the to-do list and for the stories that explain them. */
import { at, type Picture } from '../parts/kit.mts';
import {
  bloodSpotCard,
  clipboard,
  clock,
  collectionDevice,
  cookies,
  cup,
  drop,
  emptyPlate,
  glass,
  muffin,
  muffins,
  pack,
  plate,
  scanning,
  scene,
  tile,
  tube,
} from '../parts/test-programme.mts';

export const testMealPictures: Record<string, Picture> = {
  'images/tasks/survey/advance_health_assessment.png': tile('teal', clipboard()),
  'images/tasks/task/do_your_blood_test_blood_spot.png': tile(
    'pink',
    bloodSpotCard() + at({ x: 88, y: -214 }, drop(46)),
  ),
  'images/tasks/task/do_your_blood_test_tasso.png': tile('pink', at({ scale: 1.25 }, collectionDevice())),
  'images/tasks/task/do_your_research_blood_test.png': tile(
    'purple',
    at({ x: -40, scale: 1.2, turn: -8 }, tube()) + at({ x: 96, y: -52 }, drop(56)),
  ),
  'images/tasks/task/fast.png': tile('lime', at({ y: -14, scale: 0.86 }, emptyPlate())),
  'images/tasks/task/fasting_holding.png': scene('lime', [450, 1.15, emptyPlate()]),
  'images/tasks/task/set-meal-breakfast-muffins.png': tile('orange', muffins('breakfast')),
  'images/tasks/task/set-meal-lunch-muffins.png': tile('teal', muffins('lunch')),
  'images/tasks/task/set-meal-breakfast-cookies.png': tile('orange', cookies('breakfast')),
  'images/tasks/task/set-meal-lunch-cookies.png': tile('teal', cookies('lunch')),
  'images/tasks/task/log-set-meal/log-set-meal-1.png': scene(
    'orange',
    [330, 1.05, muffins('breakfast')],
    [640, 1.1, clock(8, 0)],
  ),
  'images/tasks/task/log-set-meal/log-set-meal-2.png': scene('orange', [
    450,
    1.3,
    plate(230) + at({ y: -44 }, muffins('breakfast')),
  ]),
  'images/tasks/task/log-set-meal/log-set-meal-2-lunch.png': scene('teal', [
    450,
    1.3,
    plate(230) + at({ y: -44 }, muffins('lunch')),
  ]),
  'images/tasks/task/log-set-meal/log-set-meal-3.png': scene('cream', [
    450,
    1.08,
    pack('breakfast', muffin('breakfast')),
  ]),
  'images/tasks/task/log-set-meal/log-set-meal-4.png': scene(
    'purple',
    [330, 1.15, pack('breakfast')],
    [610, 1.15, scanning],
  ),
  'images/tasks/task/log-set-meal/log-set-meal-5.png': scene(
    'orange',
    [270, 1.25, muffin('breakfast')],
    [500, 1.1, cup()],
    [690, 0.8, clock(8, 15)],
  ),
  'images/tasks/task/log-set-meal/log-set-meal-6.png': scene('lime', [330, 1.5, glass()], [570, 1.45, cup()]),
  'images/tasks/task/log-set-meal/log-set-meal-7.png': scene(
    'orange',
    [320, 1, muffins('breakfast')],
    [650, 1.15, scanning],
  ),
};
