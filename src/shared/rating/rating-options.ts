import '~/translations/en/add-meal';
import '~/translations/en/recipe-import';
import '~/translations/en/weekly-plan';
import { t } from '~/translations/i18n';

import {
  AmazingFaceInner,
  BadFaceInner,
  GreatFaceInner,
  NeutralOKFaceInner,
  NotGreatFaceInner,
} from './faces';

export interface RatingOption {
  /** From 0, the worst, to 4. */
  value: number;
  title: string;
  image: string;
}

const faces = [NotGreatFaceInner, BadFaceInner, NeutralOKFaceInner, GreatFaceInner, AmazingFaceInner];

const withFaces = (titles: readonly string[]): RatingOption[] =>
  faces.map((image, value) => ({ value, title: titles[value] ?? '', image }));

export const ADD_MEAL_FEEDBACK_OPTIONS = withFaces([
  t('add-meal-screen.feedback.response-0'),
  t('add-meal-screen.feedback.response-1'),
  t('add-meal-screen.feedback.response-2'),
  t('add-meal-screen.feedback.response-3'),
  t('add-meal-screen.feedback.response-4'),
]);

export const RECIPE_IMPORT_FEEDBACK_OPTIONS = withFaces([
  t('recipe-import.feedback.response-0'),
  t('recipe-import.feedback.response-1'),
  t('recipe-import.feedback.response-2'),
  t('recipe-import.feedback.response-3'),
  t('recipe-import.feedback.response-4'),
]);

export const UPDATE_RECIPE_OPTIONS = withFaces([
  t('weekly-plan.recipe-details.feedback.very-bad'),
  t('weekly-plan.recipe-details.feedback.bad'),
  t('weekly-plan.recipe-details.feedback.ok'),
  t('weekly-plan.recipe-details.feedback.great'),
  t('weekly-plan.recipe-details.feedback.amazing'),
]);
