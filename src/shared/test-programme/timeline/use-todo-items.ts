import { useEffect, useMemo, useState } from 'react';

import { getFastEnd, type LoggedMeal } from '~/domain/set-meals/logged-set-meals';
import { convertSetMealType } from '~/domain/set-meals/set-meal-config';
import { compareTodoItems } from '~/domain/set-meals/todo-order';
import { getAskedOfDay, type Asked } from '~/domain/test-programme/asked-of-day';
import { findBlockAndDay } from '~/domain/test-programme/block-days';
import { ContentBlock } from '~/domain/test-programme/content-blocks';
import { findSensorReadyTime } from '~/domain/test-programme/sensor';
import { getTestDate, isPutOff, type TestStage } from '~/domain/test-programme/test-day';
import { BLOOD_SUGAR_EXPERIMENT_FASTING_TIME } from '~/domain/test-programme/timeline';
import type { TimelineContentItem } from '~/domain/test-programme/timeline-content';
import { getContentByEventKey, toTodoData } from '~/domain/test-programme/timeline-lists';
import { useGetMealsForDateQuery } from '~/services/journal/endpoints';
import { useGetBloodSpotCardsQuery } from '~/services/monolith/blood-spot-cards';
import type { Query } from '~/shared/lists/Loaded';
import { together } from '~/shared/lists/together';
import {
  selectBloodTests,
  selectHasTassoDevice,
  selectIsCookiesSetMeal,
  usePrimaryStudy,
  useStudyStartDate,
} from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import { useSameDate } from '~/utils/use-same-date';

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
import { useTestStage } from '../test-stage';
import { describeObstacle } from './test-day-words';
import { getSetMealsOfDate } from './use-meals-and-blood-tests';
import { useOnJournalItemSelected } from './use-on-journal-item-selected';
import { useLoadedTimelineContent } from './use-timeline-content';

const LONGEST_WAIT_MS = 5000;

interface TodoItems extends Query<readonly TodoItemData[]> {
  /** True if the day has test meals, but it isn't known which of them have been eaten. */
  lacksTests?: boolean;
}

/**
 * Returns the sorted to-do list of a day. Test meals and blood tests are only listed once it is known which of
 * them are done. `content` contains the texts of the tasks. Tasks without a text aren't listed.
 */
export function useTodoItems(date: Date, content: readonly TimelineContentItem[]): TodoItems {
  const programme = useMemberProgramme();
  // After midnight, blood tests of the test day are still to do. They depend on the meals of the day before.
  const testDay = useStudyStartDate();
  const dayOfMeals = useSameDate(getTestDate(testDay, date));
  // Only the days right after the test have a task that depends on its meals. Other days need no second request.
  const isAfterTest = findBlockAndDay(programme, date).contentBlock === ContentBlock.OneOOne;
  const dayOfTestMeals = useSameDate((isAfterTest && testDay) || dayOfMeals);
  const done = together({
    meals: useGetMealsForDateQuery(dayOfMeals),
    testMeals: useGetMealsForDateQuery(dayOfTestMeals),
    cards: useGetBloodSpotCardsQuery(),
  });
  const loadedContent = useLoadedTimelineContent();
  const stage = useTestStage();
  // Without `useMemo`, so that each render checks again what is overdue.
  const { tasks, tests } = getAskedOfDay({
    programme,
    date,
    setMeals: getSetMealsOfDate(usePrimaryStudy(), date),
    bloodTests: useAppSelector(selectBloodTests) ?? [],
    hasDevice: useAppSelector(selectHasTassoDevice),
    isPutOff: isPutOff(stage),
    done: done.currentData,
  });
  const toItems = useToItems(date, content, stage, done.currentData?.meals ?? []);

  // Waits until the tasks have loaded. If they appeared later, they would move the items that the member is
  // about to tap. Only waits for the first try: further ones would hide the items that are already visible.
  const isContentOnItsWay = loadedContent.isFetching && !loadedContent.currentData;
  const [isFirstTry, setIsFirstTry] = useState(isContentOnItsWay);
  if (isFirstTry && !isContentOnItsWay) setIsFirstTry(false);
  // Test meals need no content. A member who is fasting for one shouldn't have to wait for it.
  const hasTests = tests.length > 0;
  useEffect(() => {
    if (!hasTests) return undefined;
    const timer = setTimeout(() => setIsFirstTry(false), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [hasTests]);
  if (isFirstTry) return { ...done, isFetching: true, currentData: undefined };
  if (done.currentData) return { ...done, currentData: toItems([...tasks, ...tests]) };
  // If the meals and blood tests can't be loaded, the other tasks are still listed.
  return {
    ...done,
    currentData: done.error ? toItems(tasks) : undefined,
    lacksTests: done.error !== undefined && tests.some((one) => one.kind === 'set meal' && !one.isOverdue),
  };
}

/** Returns a function that turns what a day asks for into sorted list items. */
function useToItems(
  date: Date,
  content: readonly TimelineContentItem[],
  stage: TestStage,
  todaysMeals: readonly LoggedMeal[],
) {
  const programme = useMemberProgramme();
  const isCookies = useAppSelector(selectIsCookiesSetMeal);
  const select = useOnJournalItemSelected(date);
  const contentByKey = useMemo(() => getContentByEventKey(content), [content]);
  const { events } = programme;
  const currentBlock = findBlockAndDay(programme).contentBlock;

  function toItem(asked: Asked): TodoItemData | undefined {
    switch (asked.kind) {
      case 'task': {
        const [todo] = toTodoData([asked.key], contentByKey);
        const onPress = () => select.onTaskSelected(asked.key, 'journal');
        const { isOverdue } = asked;
        return todo && mapTodoDataIntoTodoItems({ todo, date, events, currentBlock, isOverdue, onPress });
      }
      case 'fast before experiment': {
        const [todo] = toTodoData([asked.key], contentByKey);
        const onPress = () => select.onFastingTaskSelected(BLOOD_SUGAR_EXPERIMENT_FASTING_TIME);
        return todo && mapBloodSugarExperimentIntoFastingTodoItems(todo, onPress);
      }
      case 'blood test': {
        const { time_after_breakfast: timeAfterBreakfast, blood_test_type: bloodTestType } = asked.test;
        const onPress = () => select.onBloodTestSelected({ timeAfterBreakfast, bloodTestType });
        return mapBloodTestsIntoTodoItems({ ...asked, todaysMeals, onPress });
      }
      case 'set meal': {
        const { setMeal } = asked;
        const onPress = () =>
          select.onSetMealSelected(convertSetMealType(setMeal.set_meal_type), { setMealConfig: setMeal });
        const isNext = setMeal.set_meal_type === 'b' || isPutOff(stage);
        const obstacle = isNext ? describeObstacle(stage, findSensorReadyTime(events)) : undefined;
        return mapSetMealsIntoTodoItems({ ...asked, todaysMeals, obstacle, isCookies, onPress });
      }
      case 'fast after set meal': {
        const onPress = () => select.onFastingTaskSelected(asked.setMeal.fasting_period);
        return mapIncompleteSetMealsIntoFastingTodoItems(asked.setMeal, onPress, asked.isOverdue);
      }
      case 'fast under way': {
        const { eaten } = asked;
        const onPress = () =>
          select.onFastingTaskSelected(eaten.setMealConfig.fasting_period, getFastEnd(eaten));
        return mapCompletedSetMealsIntoFastingTodoItems(eaten, onPress);
      }
    }
  }
  return (asked: readonly Asked[]) => asked.flatMap((one) => toItem(one) ?? []).sort(compareTodoItems);
}
