import { addTexts } from '../tables';

const setMeals = {
  'set-meals': {
    breakfast: 'Breakfast',
    lunch: 'Lunch',
    dinner: 'Dinner',
    snack: 'Snack',
    unknown: 'Meal',
    'item-cookies': 'Cookies',
    'item-muffins': 'Muffins',
    'eat-and-log': 'Eat & log your {{type}} {{item}}',
    'breakfast-0': 'First meal of the day',
    'lunch-180': '3 hours after breakfast',
    'lunch-240': '4 hours after breakfast',
    'fast-for-hours': 'Fast for {{hours}} hours',
    'fast-for-hours-minutes': 'Fast for {{hours}} hours {{minutes}} minutes',
    'fast-after-meal': 'After {{type}}',
    'fast-until': 'Fast until {{time}}',
    'fast-in-progress': 'In progress',
  },
} as const;

addTexts(setMeals);

type Texts = typeof setMeals;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
