import type { ImageSourcePropType } from 'react-native';

import type { DayPrediction } from '~/domain/meal/meal-score';
import type { MealType } from '~/domain/meal/meal-type';
import { mealContainsPlenta } from '~/domain/meal/plenta';
import { mealContainsKivFood } from '~/domain/set-meals/logged-set-meals';
import type { CompletedBloodTest } from '~/domain/test-programme/blood-tests-of-day';
import { findEvent, type ParticipantEvent } from '~/domain/test-programme/participant-events';
import { BloodTestType } from '~/domain/test-programme/study';
import { completedRecurringTask, RecurringEventKeys } from '~/domain/test-programme/task-completion';
import type { TodoData } from '~/domain/test-programme/timeline-content';
import type { ServerMeal } from '~/services/journal/types';
import { getMealDisplayTime } from '~/shared/meal-logging/meal-display-time';
import { openKivArticle } from '~/shared/support/kiv-intercom';
import { getTaskImage } from '~/shared/test-programme/set-meals/set-meal-images';
import { getSetMealItemString, getSetMealString } from '~/shared/test-programme/set-meals/set-meal-texts';
import { getBloodTestImage } from '~/shared/test-programme/todo-items/blood-test-items';
import { getTitleForTask } from '~/shared/test-programme/todo-items/task-items';
import '~/translations/en/journal-notes';
import '~/translations/en/test-journal';
import { t } from '~/translations/i18n';
import { newDateWithArgs } from '~/utils/dates';
import { getReadableHours } from '~/utils/format-dates';
import { getRoundedScore } from '~/utils/quantities';
import type { SetMealType } from '~/utils/set-meal-type';

interface MealItem {
  type: 'meal';
  meal: ServerMeal;
  date: Date;
  onPress: () => void;
}

/** A completed task, set meal or blood test. */
export interface DoneItem {
  type: 'completed-todo-item';
  title: string;
  descriptors: string[];
  image: ImageSourcePropType;
  date: Date;
  onPress: () => void;
}

/** A note about the member's meals. */
export interface InsightItem {
  type: 'kiv-insights';
  title: string;
  body: string;
  /** Text that says what a press does. */
  cta?: string;
  onPress?: () => void;
}

export type TimelineItem = MealItem | DoneItem | InsightItem;

interface Day {
  date: Date;
  meals: readonly ServerMeal[];
  prediction: DayPrediction | null;
  completedTasks: readonly TodoData[];
  completedBloodTests: readonly CompletedBloodTest[];
  /** Events of all days, newest first. */
  events: readonly ParticipantEvent[];
  studyStart: Date | null;
  isCookiesSetMeal: boolean;
  onMealPress: (meal: ServerMeal) => void;
  onSetMealPress: (meal: ServerMeal) => void;
  onTaskPress: (eventType: string) => void;
  onBloodTestPress: (card: CompletedBloodTest) => void;
}

const FAT_ARTICLE = '1000014';
const GOOD_DAY_SCORE = 70;

const plentaNote = (): InsightItem => ({
  type: 'kiv-insights',
  title: t('journal-kiv-plenta.title'),
  body: t('journal-kiv-plenta.body'),
});

function fatWarning(dayScore: number | undefined): InsightItem {
  const band = getRoundedScore(dayScore) >= GOOD_DAY_SCORE ? 'score-above-70' : 'score-below-70';
  return {
    type: 'kiv-insights',
    title: t(`journal-kiv-fat-insights.${band}.warning-title`),
    body: t(`journal-kiv-fat-insights.${band}.warning-description`),
    cta: t('journal-kiv-fat-insights.cta'),
    onPress: () => void openKivArticle(FAT_ARTICLE).catch(() => undefined),
  };
}

function toDoneTask(todo: TodoData, { events, date, studyStart, onTaskPress }: Day): DoneItem[] {
  const { eventType } = todo;
  // Prefers the event of this day: the member may have repeated the task later, in a retest. Tasks that
  // prepare a test can be listed on another day than the one on which they were done.
  const ofDay = completedRecurringTask(date, eventType, events);
  const event = ofDay ?? (RecurringEventKeys.includes(eventType) ? undefined : findEvent(events, eventType));
  if (!event) return [];
  const doneAt = newDateWithArgs(event.measured_at);
  return [
    {
      type: 'completed-todo-item',
      title: getTitleForTask(todo, true, studyStart),
      descriptors: [getReadableHours(doneAt), t('test-journal.complete')],
      image: todo.image,
      date: doneAt,
      onPress: () => onTaskPress(eventType),
    },
  ];
}

function toMealItem(
  meal: ServerMeal,
  { isCookiesSetMeal, onMealPress, onSetMealPress }: Day,
): MealItem | DoneItem {
  const date = newDateWithArgs(meal.start_at);
  if (!mealContainsKivFood(meal)) return { type: 'meal', meal, date, onPress: () => onMealPress(meal) };
  const type = getSetMealString(meal.meal_type as MealType | SetMealType);
  const item = getSetMealItemString(isCookiesSetMeal).toLowerCase();
  return {
    type: 'completed-todo-item',
    title: t('test-journal.completed-set-meals-title', { type, item }),
    descriptors: [getMealDisplayTime(date), t('test-journal.complete')],
    image: getTaskImage(isCookiesSetMeal, meal.meal_type === 'Breakfast'),
    date,
    onPress: () => onSetMealPress(meal),
  };
}

function toDoneBloodTest(card: CompletedBloodTest, { onBloodTestPress }: Day): DoneItem {
  const date = newDateWithArgs(card.measured_at);
  const isResearch = card.blood_test_type === BloodTestType.NIGHTINGALE;
  return {
    type: 'completed-todo-item',
    title: t(
      isResearch
        ? 'test-journal.task-do-your-nightingale-blood-test-completed'
        : 'test-journal.task-do-your-blood-test-completed',
    ),
    descriptors: [getReadableHours(date), t('test-journal.complete')],
    image: getBloodTestImage(card.blood_test_type),
    date,
    onPress: () => onBloodTestPress(card),
  };
}

/**
 * Returns what the member ate and did on a day, newest first. Each note is above the items that it is about.
 */
export function buildTimelineItems(day: Day): TimelineItem[] {
  const { meals, prediction } = day;
  const fattyMeals = prediction?.fat_threshold?.threshold_exceedances.map(({ meal_id }) => meal_id) ?? [];
  const done = [
    ...day.completedTasks.flatMap((todo) => toDoneTask(todo, day)),
    ...meals.map((meal) => toMealItem(meal, day)),
    ...day.completedBloodTests.map((card) => toDoneBloodTest(card, day)),
  ].sort((one, other) => Number(other.date) - Number(one.date));
  return [
    ...(meals.some(mealContainsPlenta) ? [plentaNote()] : []),
    ...done.flatMap((item): TimelineItem[] =>
      item.type === 'meal' && fattyMeals.includes(item.meal.id)
        ? [fatWarning(prediction?.score), item]
        : [item],
    ),
  ];
}
