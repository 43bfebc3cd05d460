import {
  DSBorderRadius,
  DSColors,
  DSGrid,
  DSScreen,
  DSScreenColumn,
  DSSpacer,
  useStickyNavScrollHandler,
} from 'design-system';
import { memo, useDeferredValue, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';

import { inPlan } from '~/domain/test-programme/content-blocks';
import type { TimelineContentItem } from '~/domain/test-programme/timeline-content';
import { contentToIncludeInJournalTasks } from '~/domain/test-programme/timeline-lists';
import { FABMarginBottom, FABSize } from '~/shared/diary/FAB';
import { resetTo } from '~/shared/deep-links/open-screens';
import { useFreshDiary } from '~/shared/diary/use-fresh-diary';
import { LoggingOnboardingTasksCard } from '~/shared/meal-logging/onboarding-tasks/LoggingOnboardingTasksCard';
import { useShowLoggingOnboardingTasks } from '~/shared/meal-logging/onboarding-tasks/use-show-logging-onboarding-tasks';
import { selectLoggedInScreen } from '~/shared/member/logged-in-screen';
import { useCallWhenInView } from '~/shared/navigation/use-call-when-in-view';
import { useViewingContentBlockAndDayInBlock } from '~/shared/test-programme/timeline/use-content-blocks';
import { useLoadedTimelineContent } from '~/shared/test-programme/timeline/use-timeline-content';
import { useIsTestPutOff } from '~/shared/test-programme/test-stage';
import { useIsSensorOn } from '~/shared/test-programme/use-is-sensor-on';
import { selectPrimaryStudy, useDaysSinceStudyStarted } from '~/store/slices/auth-selectors';
import { useJournalViewingDateAsDate } from '~/store/slices/journal';
import { useAppSelector } from '~/store/store';
import { getLocalDateFromDate } from '~/utils/dates';
import { useAppNavigation } from '~/utils/navigation';
import { useToday } from '~/utils/use-today';

import { AddMealFAB } from './add-meal/AddMealFAB';
import { JournalMealTypePickerModal } from './add-meal/JournalMealTypePickerModal';
import { MicrobiomeScanBoxCard, ViewMicrobiomeRetestResults } from './cards/retest-cards';
import { getTestingOverview } from './cards/testing-overview';
import { TestingOverviewCard } from './cards/TestingOverviewCard';
import { JournalHeader } from './day-header/JournalHeader';
import { LogGutTransitTime, useCanLogGutTransitTime } from './LogGutTransitTime';
import { BloodSensorWarningModal } from './prompts/BloodSensorWarningModal';
import { FastingWarningModal } from './prompts/FastingWarningModal';
import { JournalNpsModal } from './prompts/JournalNpsModal';
import { useFavouritesHint } from './prompts/use-favourites-hint';
import { DayTimeline } from './timeline/DayTimeline';
import { TodoListSection } from './todo/TodoListSection';
import { ResultsTimelineButton } from './top-bar/ResultsTimelineButton';
import { StickyJournalHeader } from './top-bar/StickyJournalHeader';

const noContent: TimelineContentItem[] = [];

/** Shows one day of the diary at a time: the tasks that are left, and what the member ate and did. */
export function JournalScreen() {
  const today = useToday();
  const viewingDate = useJournalViewingDateAsDate();
  // The day picker selects the new day at once. The content of the day may follow a moment later.
  const date = useDeferredValue(viewingDate);
  useFavouritesHint();
  useBackToKit();
  // Mounts the day again after midnight: the same date is then yesterday, and has other tasks.
  return <DiaryDay key={today.getTime()} date={date} />;
}

/**
 * Sends members back to the onboarding video or the kit scan if they haven't finished it. A link can open the
 * diary before that.
 */
function useBackToKit() {
  const screen = useAppSelector(selectLoggedInScreen);
  const isBeforeScan = screen === 'OnboardingVideo' || screen === 'KitTracking';
  useCallWhenInView(isBeforeScan, () => resetTo([{ name: screen }]));
}

const DiaryDay = memo(function DiaryDay({ date }: { date: Date }) {
  const navigation = useAppNavigation();
  const { scrollY, scrollHandler } = useStickyNavScrollHandler();
  const scroller = useRef<ScrollView>(null);
  const day = getLocalDateFromDate(date);
  // Scrolls to the top when the day changes.
  useLayoutEffect(() => scroller.current?.scrollTo({ y: 0, animated: false }), [day]);
  useFreshDiary(date);
  const place = useViewingContentBlockAndDayInBlock(date);
  const content = useLoadedTimelineContent().currentData;
  const taskContent = useMemo(() => content?.filter(contentToIncludeInJournalTasks) ?? noContent, [content]);

  const cohort = useAppSelector((state) => selectPrimaryStudy(state)?.cohort);
  const testingOverview = getTestingOverview(place, date, {
    cohort,
    isSensorOn: useIsSensorOn(),
    isTestPutOff: useIsTestPutOff(),
  });
  const hasLoggingTasks = useShowLoggingOnboardingTasks('JournalScreen');
  const canLogGutTransitTime = useCanLogGutTransitTime(date);
  const [panelHeight, setPanelHeight] = useState(0);
  const canAddMeal = (useDaysSinceStudyStarted(date) ?? -1) > 0;
  const isInPlan = inPlan(place.contentBlock);

  return (
    <View style={styles.screen}>
      <DSScreen
        backgroundColor="surfacePrimary"
        headerBackgroundColor={isInPlan ? 'surfacePrimary' : 'surfaceSecondary'}
        horizontalPadding={false}
        disableInsets
        innerRef={scroller}
        onScroll={scrollHandler}
        stickyHeader={<StickyJournalHeader date={date} isInPlan={isInPlan} scrollY={scrollY} />}
      >
        <View style={styles.ground}>
          <JournalHeader place={place} date={date} />
          <View style={DSScreenColumn}>
            <ResultsTimelineButton />
            <MicrobiomeScanBoxCard />
            <ViewMicrobiomeRetestResults />
            {testingOverview && !hasLoggingTasks ? <TestingOverviewCard {...testingOverview} /> : null}
            {hasLoggingTasks ? (
              <View style={styles.loggingTasks}>
                <LoggingOnboardingTasksCard
                  onPress={() =>
                    navigation.navigate('SearchStack', { screen: 'LoggingOnboardingTasks', flow: 'search' })
                  }
                />
              </View>
            ) : (
              <DSSpacer size={DSGrid[16]} orientation="column" />
            )}
            <TodoListSection date={date} content={taskContent} />
          </View>
          <View style={styles.panel}>
            <View style={DSScreenColumn}>
              <DayTimeline date={date} place={place} content={taskContent} />
            </View>
            {canAddMeal ? <DSSpacer size={FABSize + 2 * FABMarginBottom} orientation="column" /> : null}
          </View>
        </View>
      </DSScreen>
      <JournalMealTypePickerModal />
      <FastingWarningModal />
      <BloodSensorWarningModal />
      <JournalNpsModal />
      {canLogGutTransitTime ? (
        <View onLayout={({ nativeEvent }) => setPanelHeight(nativeEvent.layout.height)}>
          <LogGutTransitTime />
        </View>
      ) : null}
      {canAddMeal ? (
        <AddMealFAB
          date={date}
          extraMarginBottom={canLogGutTransitTime ? Math.max(GUT_TRANSIT_PANEL, panelHeight) : 0}
        />
      ) : null}
    </View>
  );
});

/** Minimum height. With a large font, the panel is higher. */
const GUT_TRANSIT_PANEL = DSGrid[80];

const styles = StyleSheet.create({
  screen: { flex: 1 },
  ground: { backgroundColor: DSColors.surfaceSecondary, flexGrow: 1 },
  loggingTasks: { margin: DSGrid[16] },
  panel: {
    backgroundColor: DSColors.surfacePrimary,
    borderTopLeftRadius: DSBorderRadius[16],
    borderTopRightRadius: DSBorderRadius[16],
    flexGrow: 1,
  },
});
