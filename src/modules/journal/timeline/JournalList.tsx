import { DSColumn, DSGrid, DSText, FadeIn } from 'design-system';
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';

import type { BlockAndDay } from '~/domain/test-programme/block-days';
import type { CompletedBloodTest } from '~/domain/test-programme/blood-tests-of-day';
import { ContentBlock } from '~/domain/test-programme/content-blocks';
import type { TodoData } from '~/domain/test-programme/timeline-content';
import type { MealType } from '~/domain/meal/meal-type';
import type { ServerMeal } from '~/services/journal/types';
import { useOnJournalItemSelected } from '~/shared/test-programme/timeline/use-on-journal-item-selected';
import {
  selectIsCookiesSetMeal,
  selectShouldShowFoodScores,
  useStudyStartDate,
} from '~/store/slices/auth-selectors';
import { ParticipantEventSelectors, selectDayPredictionByDate } from '~/store/slices/journal';
import { useAppSelector } from '~/store/store';
import '~/translations/en/journal';
import { t } from '~/translations/i18n';
import type { TranslationKey } from '~/translations/types';

import { buildTimelineItems, type TimelineItem } from './build-timeline-items';
import { CompletedTodoTimelineItem } from './CompletedTodoTimelineItem';
import { JournalDailyMacros } from './JournalDailyMacros';
import { JournalEmptyState } from './JournalEmptyState';
import { KivInsightsTimelineItem } from './KivInsightsTimelineItem';
import { MealTimelineItem } from './MealTimelineItem';

interface Props {
  date: Date;
  place: BlockAndDay;
  meals: readonly ServerMeal[];
  completedTasks: readonly TodoData[];
  completedBloodTests: readonly CompletedBloodTest[];
}

/** Shows what the member ate and did on a day. */
export function JournalList({ date, place, meals, completedTasks, completedBloodTests }: Props) {
  const events = useAppSelector(ParticipantEventSelectors.selectAll);
  const prediction = useAppSelector((state) => selectDayPredictionByDate(state, date)) ?? null;
  const hasScores = useAppSelector(selectShouldShowFoodScores);
  const isCookiesSetMeal = useAppSelector(selectIsCookiesSetMeal);
  const studyStart = useStudyStartDate();
  const select = useOnJournalItemSelected(date);

  const items = useMemo(
    () =>
      buildTimelineItems({
        date,
        meals,
        prediction,
        completedTasks,
        completedBloodTests,
        events,
        studyStart,
        isCookiesSetMeal,
        onMealPress: select.onViewMeal,
        onSetMealPress: (meal) =>
          select.onSetMealSelected(meal.meal_type as MealType, { setMealToEdit: meal }),
        onTaskPress: (eventType) => select.onTaskSelected(eventType, 'journal'),
        onBloodTestPress: (card) =>
          select.onBloodTestSelected(
            { timeAfterBreakfast: card.blood_spot_card_type, bloodTestType: card.blood_test_type },
            card,
          ),
      }),
    [
      date,
      meals,
      prediction,
      completedTasks,
      completedBloodTests,
      events,
      studyStart,
      isCookiesSetMeal,
      select,
    ],
  );

  if (items.length === 0) {
    const { contentBlock } = place;
    if (contentBlock === ContentBlock.PreTest) return null;
    return <JournalEmptyState date={date} contentBlock={contentBlock} />;
  }
  return (
    <DSColumn style={styles.list}>
      <FadeIn fromOffsetY={DSGrid[16]} style={styles.title}>
        <DSText typography="p2Light">{t(titleOf(place))}</DSText>
      </FadeIn>
      {items.map((item, index) => (
        <FadeIn key={keyOf(item, index)} mountOrder={index + 1}>
          <Row item={item} />
        </FadeIn>
      ))}
      {hasScores ? <JournalDailyMacros meals={meals} /> : null}
    </DSColumn>
  );
}

function titleOf({ contentBlock, dayInBlock }: BlockAndDay): TranslationKey {
  if (dayInBlock === null) return 'journal.your-journal';
  if (dayInBlock <= 0) return 'journal.your-journal-set-up';
  return contentBlock === ContentBlock.TestDay ? 'journal.your-journal-test-day' : 'journal.your-journal';
}

/** The key of a meal changes when the meal is edited, but not when another meal is added above it. */
const keyOf = (item: TimelineItem, index: number) =>
  item.type === 'meal'
    ? `meal-${item.meal.id}-${item.meal.updated_at}`
    : `${item.type}-${item.title}-${index}`;

function Row({ item }: { item: TimelineItem }) {
  switch (item.type) {
    case 'meal':
      return <MealTimelineItem {...item} />;
    case 'completed-todo-item':
      return <CompletedTodoTimelineItem {...item} />;
    case 'kiv-insights':
      return <KivInsightsTimelineItem {...item} />;
  }
}

const styles = StyleSheet.create({
  list: { paddingTop: DSGrid[24] },
  title: { paddingBottom: DSGrid[12], paddingHorizontal: DSGrid[16] },
});
