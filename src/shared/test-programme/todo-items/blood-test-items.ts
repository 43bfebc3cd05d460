import type { ImageSourcePropType } from 'react-native';

import {
  bloodDependentMealType,
  bloodMinutesFromDependentMealType,
} from '~/domain/set-meals/blood-test-times';
import type { LoggedMeal } from '~/domain/set-meals/logged-set-meals';
import { TodoOrder } from '~/domain/set-meals/todo-order';
import { calculateBloodTestDueTime } from '~/domain/test-programme/blood-tests-of-day';
import { BloodTestType, type StudyBloodTest } from '~/domain/test-programme/study';
import '~/translations/en/test-journal';
import '~/translations/en/todo';
import { t } from '~/translations/i18n';

import { TimeAfterBreakfastDescriptionMaps } from '../set-meals/set-meal-texts';
import {
  task_do_your_blood_test_blood_spot,
  task_do_your_blood_test_tasso,
  task_do_your_nightingale_blood_test,
} from '../set-meals/task-images';
import { describeDueTime } from './due-texts';
import type { TodoItemData } from './todo-item';

const isResearch = (type: BloodTestType) => type === BloodTestType.NIGHTINGALE;

export function getBloodTestImage(type: BloodTestType): ImageSourcePropType {
  if (isResearch(type)) return task_do_your_nightingale_blood_test;
  return type === BloodTestType.DBS ? task_do_your_blood_test_blood_spot : task_do_your_blood_test_tasso;
}

export const getBloodTestTitle = (type: BloodTestType): string =>
  t(
    isResearch(type)
      ? 'test-journal.task-do-your-nightingale-blood-test'
      : 'test-journal.task-do-your-blood-test',
  );

interface BloodTestItemOptions {
  test: StudyBloodTest;
  todaysMeals: readonly LoggedMeal[];
  isOverdue?: boolean;
  onPress: () => void;
}

export function mapBloodTestsIntoTodoItems(options: BloodTestItemOptions): TodoItemData {
  const { test, todaysMeals, isOverdue, onPress } = options;
  const { time_after_breakfast: time, blood_test_type: type } = test;
  const forResearch = todaysMeals.length > 0 ? 'if-before-eating' : '10-after-fasting';
  const whenToDoIt = isResearch(type)
    ? (`task-descriptors.${forResearch}` as const)
    : TimeAfterBreakfastDescriptionMaps[time];
  return {
    id: `blood test ${type} ${time}`,
    title: getBloodTestTitle(type),
    image: getBloodTestImage(type),
    descriptor: [
      t(isResearch(type) ? 'tasks.category-label.efficacy-research' : 'tasks.category-label.task'),
      describeDueTime(calculateBloodTestDueTime(time, todaysMeals), isOverdue) ?? t(whenToDoIt),
    ],
    sortPriority: isResearch(type) ? TodoOrder.SetMeal : TodoOrder.BloodSpot,
    dependentMealType: bloodDependentMealType(time),
    minutesFromDependentMealType: bloodMinutesFromDependentMealType(time),
    isOverdue,
    onPress,
  };
}
