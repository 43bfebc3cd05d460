import { isSameDay } from 'date-fns';
import {
  DSColorPalette,
  DSGrid,
  DSRotatingLoader,
  DSScreen,
  DSScreenColumn,
  DSText,
  useStickyNavScrollHandler,
} from 'design-system';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useGetPlantDiversityQuery } from '~/services/rewards/endpoints';
import { LateNotice } from '~/shared/lists/LateNotice';
import { LoadFailureLine } from '~/shared/lists/LoadFailureLine';
import { HeroTopNavigation } from '~/shared/navigation/HeroTopNavigation';
import { useBugReportContext } from '~/shared/support/use-bug-report-context';
import '~/translations/en/freemium-home';
import '~/translations/en/plants-counter';
import '~/translations/en/shell';
import { t } from '~/translations/i18n';
import { getUserCountryRegion } from '~/translations/locale';
import { getLocalDateFromDate, newDateWithArgs } from '~/utils/dates';
import { getTimeZone } from '~/utils/time-zone';

import { createPlantCounterPageViewedEvent } from '../analytics/progress-events';
import { PlantGridItem } from './PlantGridItem';
import { PlantsHero } from './PlantsHero';
import { getCurrentWeek, type Week } from './weeks';
import { WeekSelector } from './WeekSelector';

const CELLS = 30;
const CELLS_IN_A_ROW = 4;

function readCurrentWeek(): Week {
  const { from, to } = getCurrentWeek(getUserCountryRegion());
  return { from: newDateWithArgs(from), to: newDateWithArgs(to) };
}

/** Shows the different plants that the member ate in a week. */
export function PlantsCounterScreen() {
  const window = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const { scrollY, scrollHandler } = useStickyNavScrollHandler();
  const [heroHeight, setHeroHeight] = useState(window.height);
  const [week, setWeek] = useState(readCurrentWeek);
  const {
    data: last,
    currentData,
    isFetching,
    isError,
    refetch,
  } = useGetPlantDiversityQuery({
    timeZone: getTimeZone(),
    fromDate: getLocalDateFromDate(week.from),
    toDate: getLocalDateFromDate(week.to),
  });
  // While another week loads, the data shown before stays. If loading fails, it disappears.
  const data = isFetching ? last : currentData;
  const { totalPlants = 0, totalPlantTarget = CELLS, plants } = data ?? {};
  useBugReportContext('foodIds', plants?.map(({ id }) => id).join(', '));

  useEffect(
    () => freemiumAnalyticsService.track(createPlantCounterPageViewedEvent({ plantCount: totalPlants })),
    [totalPlants],
  );

  const gaps = 2 * DSGrid[16] + (CELLS_IN_A_ROW - 1) * DSGrid[8];
  const cellSize = (Math.min(window.width, DSScreenColumn.maxWidth) - gaps) / CELLS_IN_A_ROW;
  const cells = Array.from({ length: Math.max(CELLS, plants?.length ?? 0) }, (_, index) => plants?.[index]);

  return (
    <DSScreen
      horizontalPadding={false}
      disableInsets
      fadeColor={GROUND}
      enableOverlayHeaderShadow={false}
      onScroll={scrollHandler}
      overlayHeader={<HeroTopNavigation scrollY={scrollY} heroHeight={heroHeight} groundColor={GROUND} />}
    >
      <View style={styles.page}>
        <PlantsHero
          onLayout={({ nativeEvent }) => setHeroHeight(nativeEvent.layout.height)}
          totalPlants={isError && !data ? undefined : totalPlants}
          totalPlantTarget={totalPlantTarget}
        />
        <View style={[styles.content, { paddingBottom: Math.max(bottom, DSGrid[24]) }]}>
          {plants?.length === 0 ? (
            <View style={styles.why}>
              <DSText typography="lotaH6Regular" textAlign="center" accessibilityRole="header">
                {t('plants-counter-screen.empty-state.title')}
              </DSText>
              <DSText typography="p1Light" textAlign="center">
                {t('plants-counter-screen.empty-state.body')}
              </DSText>
            </View>
          ) : null}
          <WeekSelector
            week={week}
            isCurrentWeek={isSameDay(week.from, readCurrentWeek().from)}
            onChange={setWeek}
          />
          {isError && !isFetching ? (
            <View style={styles.notice}>
              <LoadFailureLine title={data && t('load-failure.out-of-date')} onTryAgain={refetch} />
            </View>
          ) : null}
          {isFetching ? (
            <View style={[styles.loader, { height: window.height * 0.4 }]}>
              <DSRotatingLoader size="l" />
              <LateNotice />
            </View>
          ) : (
            <View style={styles.grid}>
              {cells.map((plant, index) => (
                <PlantGridItem
                  key={plant?.id ?? index}
                  plant={plant}
                  index={index}
                  totalPlants={totalPlants}
                  size={cellSize}
                />
              ))}
            </View>
          )}
        </View>
      </View>
    </DSScreen>
  );
}

const GROUND = DSColorPalette.decorative.teal[200];

const styles = StyleSheet.create({
  content: {
    ...DSScreenColumn,
    paddingHorizontal: DSGrid[16],
    paddingTop: DSGrid[24],
  },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: DSGrid[8],
    justifyContent: 'center',
    marginTop: DSGrid[8],
  },
  loader: { alignItems: 'center', justifyContent: 'center', marginTop: DSGrid[8] },
  notice: { marginVertical: DSGrid[8] },
  page: { backgroundColor: GROUND, flexGrow: 1 },
  why: { paddingBottom: DSGrid[32], paddingTop: DSGrid[8] },
});
