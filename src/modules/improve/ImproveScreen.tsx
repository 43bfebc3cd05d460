import { DSColors, DSGrid, DSScreen, DSScreenColumn, DSTopNavigation } from 'design-system';
import { StoryPageFrame } from 'design-system/blocks/stories/StoryPageFrame';
import { useEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { usePager } from '~/shared/lists/use-pager';
import { selectMetabolicResultsDate } from '~/store/slices/auth-selectors';
import { onShowPreviousWeek } from '~/store/slices/improve';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/improve';
import { t } from '~/translations/i18n';
import { useToday } from '~/utils/use-today';

import { ImproveWeeklyReport } from './weekly/ImproveWeeklyReport';
import { ImproveWeekSlider } from './weekly/ImproveWeekSlider';
import { getReportWeeks } from './weekly/report-weeks';

/** How each week went: the running one first, the earlier ones to its left. */
export function ImproveScreen() {
  const weeks = useReportWeeks();
  const lastPage = weeks.length - 1;
  const pager = usePager(useFirstPage(lastPage));
  const weeksAgo = lastPage - pager.index;

  useEffect(() => {
    analyticsService.track({ type: 'improve-weekly-report-viewed', index: weeksAgo });
  }, [weeksAgo]);

  return (
    <DSScreen
      scrollDisabled
      horizontalPadding={false}
      backgroundColor="surfaceSecondary"
      headerBackgroundColor="surfacePrimary"
      stickyHeader={
        <>
          <DSTopNavigation
            colorVariant="white"
            title={t('improve.weekly-report')}
            testID="improve-screen-header"
          />
          <ImproveWeekSlider
            week={weeks[pager.index]}
            isThisWeek={weeksAgo === 0}
            onEarlier={pager.index > 0 ? () => pager.turnTo(pager.index - 1) : undefined}
            onLater={weeksAgo > 0 ? () => pager.turnTo(pager.index + 1) : undefined}
          />
        </>
      }
    >
      <ScrollView
        {...pager.props}
        ref={pager.scroller}
        contentOffset={{ x: pager.index * pager.width, y: 0 }}
        style={styles.fill}
        contentContainerStyle={styles.fullHeight}
        testID="improve-weeks"
      >
        {weeks.map((week, page) => (
          <StoryPageFrame
            key={week.from.getTime()}
            isCurrent={page === pager.index}
            style={[styles.fullHeight, { width: pager.width }]}
          >
            {Math.abs(page - pager.index) <= 1 ? (
              <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
                <View style={DSScreenColumn}>
                  <ImproveWeeklyReport week={week} isThisWeek={page === lastPage} isFirstWeek={page === 0} />
                </View>
              </ScrollView>
            ) : null}
          </StoryPageFrame>
        ))}
      </ScrollView>
    </DSScreen>
  );
}

function useReportWeeks() {
  const resultsDate = useAppSelector(selectMetabolicResultsDate);
  const today = useToday();
  return useMemo(() => getReportWeeks(resultsDate, today), [resultsDate, today]);
}

/** The running week's, or last week's where that was asked for: once. */
function useFirstPage(lastPage: number): number {
  const dispatch = useAppDispatch();
  const isLastWeekAsked = useAppSelector((state) => state.improve.showPreviousWeek);
  const [firstPage] = useState(() => Math.max(0, isLastWeekAsked ? lastPage - 1 : lastPage));
  useEffect(() => {
    if (isLastWeekAsked) dispatch(onShowPreviousWeek(false));
  }, [dispatch, isLastWeekAsked]);
  return firstPage;
}

const styles = StyleSheet.create({
  fill: { backgroundColor: DSColors.surfaceSecondary, flex: 1 },
  // As high as the screen leaves room for, so that each page scrolls by itself.
  fullHeight: { height: '100%' },
  page: { padding: DSGrid[16] },
});
