import { differenceInCalendarDays, isFuture } from 'date-fns';
import { DSColors, DSGrid, DSTopNavigation, FadeIn } from 'design-system';
import type { ScrollOffset } from 'design-system/blocks/screen/scroll-offset';
import { memo, useCallback } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { scoringEndpoints } from '~/services/scoring/endpoints';
import { useHeaderIcons } from './header-icons';
import { useStudyStartDate } from '~/store/slices/auth-selectors';
import { useAppDispatch } from '~/store/store';
import { getLocalDateFromDate } from '~/utils/dates';
import { formatRelativeWithoutTime } from '~/utils/format-dates';

import { JournalDayPicker } from './JournalDayPicker';

interface Props {
  date: Date;
  isInPlan: boolean;
  scrollY: ScrollOffset;
}

const looks = {
  white: { strip: DSColors.surfacePrimary, selected: DSColors.surfaceSecondary },
  grey: { strip: DSColors.surfaceSecondary, selected: DSColors.surfacePrimary },
} as const;

/**
 * Returns a function that reloads the score of the chosen day. Then it tracks how far that day is from today.
 */
function useOnDateSelected() {
  const dispatch = useAppDispatch();
  return useCallback(
    async (day: Date) => {
      if (!isFuture(day)) {
        const date = getLocalDateFromDate(day);
        const span = { startDate: date, endDate: date };
        const query = scoringEndpoints.endpoints.dayScoreSeries.initiate(span, { forceRefetch: true });
        await dispatchQuery(dispatch, query).catch(() => undefined);
      }
      const dayOffset = differenceInCalendarDays(day, new Date());
      analyticsService.track({ type: 'journal_day_changed', dayOffset });
    },
    [dispatch],
  );
}

/** The header of the diary. Stays at the top while the diary scrolls. */
export const StickyJournalHeader = memo(function StickyJournalHeader({ date, isInPlan, scrollY }: Props) {
  const theme = isInPlan ? 'white' : 'grey';
  const { strip, selected } = looks[theme];
  const hasDays = useStudyStartDate() !== null;
  const icons = useHeaderIcons({ source: 'journal', chatLocation: 'journal_header_icon' });
  const onDateSelected = useOnDateSelected();
  return (
    <>
      <DSTopNavigation
        title={formatRelativeWithoutTime(date, false, 'd LLL yyyy')}
        colorVariant={theme}
        scrollY={scrollY}
        rightItems={{ defaultState: { items: icons } }}
      />
      {hasDays ? (
        <FadeIn fromOffsetY={DSGrid[16]}>
          <JournalDayPicker
            backgroundColor={strip}
            selectedBackgroundColor={selected}
            onDateSelected={onDateSelected}
          />
        </FadeIn>
      ) : null}
    </>
  );
});
