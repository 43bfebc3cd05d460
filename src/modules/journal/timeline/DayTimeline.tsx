import { memo, useDeferredValue, useMemo } from 'react';

import type { BlockAndDay } from '~/domain/test-programme/block-days';
import { getTaskKeysOnDate } from '~/domain/test-programme/tasks-of-day';
import type { TimelineContentItem } from '~/domain/test-programme/timeline-content';
import { getContentByEventKey, toTodoData } from '~/domain/test-programme/timeline-lists';
import { useGetMealsForDateQuery } from '~/services/journal/endpoints';
import type { ServerMeal } from '~/services/journal/types';
import { useGetBloodSpotCardsQuery } from '~/services/monolith/blood-spot-cards';
import { Loaded } from '~/shared/lists/Loaded';
import { together } from '~/shared/lists/together';
import { useMemberProgramme } from '~/shared/test-programme/member-programme';
import { useTodayBloodTests } from '~/shared/test-programme/timeline/use-meals-and-blood-tests';

import { JournalList } from './JournalList';

const noMeals: ServerMeal[] = [];

interface Props {
  date: Date;
  place: BlockAndDay;
  /** Content that can appear as a task. */
  content: readonly TimelineContentItem[];
}

/** Loads and shows what the member ate and did on a day. */
export const DayTimeline = memo(function DayTimeline({ date, place, content }: Props) {
  const mealsOfDay = useGetMealsForDateQuery(date);
  const meals = mealsOfDay.currentData ?? noMeals;
  // If only the blood tests fail to load, shows the meals and a message that something is missing.
  const loading = together({ meals: mealsOfDay, bloodTests: useGetBloodSpotCardsQuery() });
  const programme = useMemberProgramme();
  const completedTasks = useMemo(
    () => toTodoData(getTaskKeysOnDate(programme, date).complete, getContentByEventKey(content)),
    [programme, date, content],
  );
  const { completedBloodTests } = useTodayBloodTests(date, meals);
  // Renders the timeline with a low priority, so that the page responds to presses meanwhile.
  return useDeferredValue(
    <Loaded isPart query={{ ...loading, currentData: mealsOfDay.currentData }}>
      {() => (
        <JournalList
          date={date}
          place={place}
          meals={meals}
          completedTasks={completedTasks}
          completedBloodTests={completedBloodTests}
        />
      )}
    </Loaded>,
    null,
  );
});
