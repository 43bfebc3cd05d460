import { findFood } from '../data/foods.ts';
import { responseTo } from './body-responses.ts';

test.each([
  ['gherkins', 100, 'No Impact'],
  ['chard', 100, 'No Impact'],
  ['butter', 25, 'Poor'],
])(
  'what holds no fat has no bad influence on that of the blood, however salty it is: %s',
  (id, score, rank) => {
    expect(responseTo([{ food: findFood(id)!, grams: 100 }], 'fat')).toMatchObject({ score, rank });
  },
);
