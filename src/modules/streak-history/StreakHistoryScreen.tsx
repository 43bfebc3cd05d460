import { DSColors, DSGrid, DSScreen, DSScreenColumn, useStickyNavScrollHandler } from 'design-system';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { useGetRewardsStreaksQuery } from '~/services/rewards/endpoints';
import { Loaded } from '~/shared/lists/Loaded';
import { HeroTopNavigation } from '~/shared/navigation/HeroTopNavigation';
import {
  formatCalendarDays,
  getStreakCalendarDateRange,
} from '~/shared/rewards/streak-calendar/calendar-days';
import { useIsStreakRepairable } from '~/shared/rewards/streak-calendar/is-streak-repairable';
import {
  selectHasSeenStreakHistoryPage,
  setHasSeenStreakHistoryPage,
} from '~/store/slices/freemium-onboarding';
import { useAppDispatch, useAppSelector } from '~/store/store';
import { getUserCountryRegion } from '~/translations/locale';
import { StreakHistoryScreens } from '~/utils/navigation';
import { getTimeZone } from '~/utils/time-zone';

import { JourneyStats } from './JourneyStats';
import { MindfulMeals } from './MindfulMeals';
import { StreakHistoryHero } from './StreakHistoryHero';
import { StreakRepairCountdown } from './StreakRepairCountdown';

/** Shows the member's streak, and the meals of each day. */
export function StreakHistoryScreen() {
  const window = useWindowDimensions();
  const { scrollY, scrollHandler } = useStickyNavScrollHandler();
  const [heroHeight, setHeroHeight] = useState(window.height);
  const isStreakRepairable = useIsStreakRepairable();
  const { from, to } = getStreakCalendarDateRange(getUserCountryRegion());
  const query = useGetRewardsStreaksQuery({
    timeZone: getTimeZone(),
    fromDate: from,
    toDate: to,
  });
  // After midnight, `query.data` would still be the response of the day before, without today.
  const { currentData: data } = query;
  useTrackFreemiumAppScreenView(StreakHistoryScreens.StreakHistory);
  useRememberVisit();

  return (
    <DSScreen
      horizontalPadding={false}
      backgroundColor="surfaceSecondary"
      enableOverlayHeaderShadow={false}
      onScroll={scrollHandler}
      overlayHeader={
        <HeroTopNavigation
          scrollY={scrollY}
          heroHeight={heroHeight}
          groundColor={DSColors.surfaceSecondary}
        />
      }
    >
      <View onLayout={({ nativeEvent }) => setHeroHeight(nativeEvent.layout.height)} style={styles.hero}>
        <StreakHistoryHero
          streakDayCount={data?.currentStreakLength}
          calendarDays={formatCalendarDays(data?.streakStatus)}
          isStreakRepairable={isStreakRepairable}
        />
      </View>
      <View style={DSScreenColumn}>
        {isStreakRepairable ? <StreakRepairCountdown /> : null}
        <View style={styles.sections}>
          <Loaded query={query} isPart placeholder={<JourneyStats isLoading />}>
            {({ longestStreakLength, totalStreakHitDates }) => (
              <JourneyStats
                longestStreakCount={longestStreakLength}
                mindfulDaysCounts={totalStreakHitDates}
              />
            )}
          </Loaded>
          <MindfulMeals />
        </View>
      </View>
    </DSScreen>
  );
}

function useRememberVisit() {
  const dispatch = useAppDispatch();
  const hasSeen = useAppSelector(selectHasSeenStreakHistoryPage);
  useEffect(() => {
    if (!hasSeen) dispatch(setHasSeenStreakHistoryPage(true));
  }, [dispatch, hasSeen]);
}

const styles = StyleSheet.create({
  hero: {
    backgroundColor: DSColors.primaryBrandDefault,
    borderBottomLeftRadius: DSGrid[32],
    borderBottomRightRadius: DSGrid[32],
    overflow: 'hidden',
  },
  sections: { gap: DSGrid[24], paddingVertical: DSGrid[24] },
});
