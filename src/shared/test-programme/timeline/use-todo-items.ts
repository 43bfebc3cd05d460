import { isToday } from 'date-fns';

import { getFastEnd } from '~/domain/set-meals/logged-set-meals';
import { convertSetMealType, type SetMealConfig } from '~/domain/set-meals/set-meal-config';
import { compareTodoItems } from '~/domain/set-meals/todo-order';
import { findBlockAndDay } from '~/domain/test-programme/block-days';
import { isBloodSugarExperiment, ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { findEvent } from '~/domain/test-programme/participant-events';
import { BloodTestType, type StudyBloodTest } from '~/domain/test-programme/study';
import { BLOOD_SUGAR_EXPERIMENT_FASTING_TIME } from '~/domain/test-programme/timeline';
import type { TimelineContentItem, TodoData } from '~/domain/test-programme/timeline-content';
import { useGetMealsForDateQuery } from '~/services/journal/endpoints';
import { useGetBloodSpotCardsQuery } from '~/services/monolith/blood-spot-cards';
import type { Query } from '~/shared/lists/Loaded';
import { together } from '~/shared/lists/together';
import type { ServerMeal } from '~/services/journal/types';
import { selectHasTassoDevice, selectIsCookiesSetMeal } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

import { useMemberProgramme } from '../member-programme';
import { mapBloodTestsIntoTodoItems } from '../todo-items/blood-test-items';
import {
  mapCompletedSetMealsIntoFastingTodoItems,
  mapIncompleteSetMealsIntoFastingTodoItems,
  mapSetMealsIntoTodoItems,
} from '../todo-items/set-meal-items';
import {
  mapBloodSugarExperimentIntoFastingTodoItems,
  mapTodoDataIntoTodoItems,
} from '../todo-items/task-items';
import type { TodoItemData } from '../todo-items/todo-item';
import { useHasCgmSensor } from '../use-has-cgm-sensor';
import { useIsTestPutOff } from '../use-is-test-put-off';
import { isTestDayOver } from './test-day-over';
import { useSetMeals, useTodayBloodTests } from './use-meals-and-blood-tests';
import { useOnJournalItemSelected } from './use-on-journal-item-selected';
import { useCalculateOverdueTasks, useTasksOnDate } from './use-tasks-on-date';

interface TodoItems extends Query<readonly TodoItemData[]> {
  /** The day has test meals, and nobody can tell which are still to be eaten. */
  lacksTests?: boolean;
}

const isBreakfast = ({ set_meal_type }: SetMealConfig) => set_meal_type === 'b';

const noMeals: readonly ServerMeal[] = [];

/**
 * Everything that a day asks of the member, first things first; test meals and blood tests once it is known which are
 * done. `content` holds what may become a task.
 */
export function useTodoItems(date: Date, content: readonly TimelineContentItem[]): TodoItems {
  const programme = useMemberProgramme();
  const isCookies = useAppSelector(selectIsCookiesSetMeal);
  const hasSensor = useHasCgmSensor();
  const done = together({ meals: useGetMealsForDateQuery(date), cards: useGetBloodSpotCardsQuery() });
  const todaysMeals = done.currentData?.meals ?? noMeals;
  const { incompleteTasks } = useTasksOnDate(date, content);
  // Whoever took no blood on their test day has none to return. That of a retest has no records, and a blood spot card may
  // be in the post before it was logged, which takes a picture of it.
  const hasDevice = useAppSelector(selectHasTassoDevice);
  const hasBlood =
    !hasDevice || done.currentData?.cards.length !== 0 || programme.findTests(date).activeTestConfig;
  const overdueTasks = useCalculateOverdueTasks(date, content, todaysMeals).filter(
    ({ eventType }) => hasBlood || eventType !== ParticipantEventKey.TaskReturnBloodSample,
  );
  const setMeals = useSetMeals(date, todaysMeals);
  const bloodTests = useTodayBloodTests(date, todaysMeals);
  const select = useOnJournalItemSelected(date);

  // Of a test that needs another day only its breakfast is left, which says so: else members would fast or take blood.
  const isPutOff = useIsTestPutOff() && isToday(date);

  const { events } = programme;
  const sensorApplied = findEvent(events, ParticipantEventKey.TaskApplyBloodSugarSensor);
  const currentBlock = findBlockAndDay(programme).contentBlock;

  const toBloodTest = (test: StudyBloodTest, isOverdue?: boolean) =>
    mapBloodTestsIntoTodoItems({
      test,
      todaysMeals,
      isOverdue,
      onPress: () =>
        select.onBloodTestSelected({
          timeAfterBreakfast: test.time_after_breakfast,
          bloodTestType: test.blood_test_type,
        }),
    });

  const toTask = (todo: TodoData, isOverdue?: boolean) =>
    mapTodoDataIntoTodoItems({
      todo,
      date,
      events,
      currentBlock,
      isOverdue,
      onPress: () => select.onTaskSelected(todo.eventType, 'journal'),
    });

  const toExperimentFast = ({ sortPriority }: TodoData) =>
    mapBloodSugarExperimentIntoFastingTodoItems(
      () => select.onFastingTaskSelected(BLOOD_SUGAR_EXPERIMENT_FASTING_TIME),
      sortPriority,
    );

  const toSetMeal = (setMeal: SetMealConfig, isOverdue?: boolean) =>
    mapSetMealsIntoTodoItems({
      setMeal,
      todaysMeals,
      sensorApplied,
      hasSensor,
      isPutOff,
      isOverdue,
      isCookies,
      onPress: () =>
        select.onSetMealSelected(convertSetMealType(setMeal.set_meal_type), { setMealConfig: setMeal }),
    });

  const toFasts = (eaten: readonly SetMealConfig[], isOverdue?: boolean) =>
    eaten
      .filter((setMeal) => setMeal.fasting_period > 0)
      .map((setMeal) =>
        mapIncompleteSetMealsIntoFastingTodoItems(
          setMeal,
          () => select.onFastingTaskSelected(setMeal.fasting_period),
          isOverdue,
        ),
      );

  const isBloodTaken =
    done.currentData !== undefined &&
    ![...bloodTests.incompleteBloodTests, ...bloodTests.overdueBloodTests].some(
      (test) => test.blood_test_type === BloodTestType.TASSO,
    );
  // Nobody gets ready for a blood test that is taken, or can't be taken any more.
  const isOver = ({ eventType }: TodoData) =>
    eventType === ParticipantEventKey.TaskReturnBloodSample
      ? isPutOff && bloodTests.completedBloodTests.length === 0
      : eventType === ParticipantEventKey.TaskPrepareForBloodTestTasso &&
        (isBloodTaken || isPutOff || isTestDayOver(date));
  const isLate = ({ eventType }: TodoData) => overdueTasks.some((task) => task.eventType === eventType);
  const tasks = [
    ...incompleteTasks
      .filter((todo) => !isOver(todo))
      .flatMap((todo) => [
        ...(isLate(todo) ? [] : [toTask(todo)]),
        ...(isBloodSugarExperiment(todo.eventType) ? [toExperimentFast(todo)] : []),
      ]),
    ...overdueTasks.map((todo) => toTask(todo, true)),
  ];
  const mealsAndBloodTests = () => [
    ...bloodTests.incompleteBloodTests.map((test) => toBloodTest(test)),
    ...setMeals.incompleteSetMeals.map((setMeal) => toSetMeal(setMeal)),
    ...toFasts(setMeals.incompleteSetMeals),
    ...setMeals.fastingSetMealDetails.map((eaten) =>
      mapCompletedSetMealsIntoFastingTodoItems(eaten, () =>
        select.onFastingTaskSelected(eaten.setMealConfig.fasting_period, getFastEnd(eaten)),
      ),
    ),
    ...setMeals.overdueSetMeals.map((setMeal) => toSetMeal(setMeal, true)),
    ...toFasts(setMeals.overdueSetMeals, true),
    ...bloodTests.overdueBloodTests.map((test) => toBloodTest(test, true)),
  ];
  if (done.currentData) {
    const tests = isPutOff
      ? setMeals.incompleteSetMeals.filter(isBreakfast).map((setMeal) => toSetMeal(setMeal))
      : mealsAndBloodTests();
    return { ...done, currentData: [...tasks, ...tests].sort(compareTodoItems) };
  }
  // Without a network the other tasks are still known.
  return {
    ...done,
    currentData: done.error ? tasks.sort(compareTodoItems) : undefined,
    lacksTests: done.error !== undefined && setMeals.incompleteSetMeals.length > 0,
  };
}
