import { addDays, differenceInCalendarDays, format, startOfDay, subDays } from 'date-fns';
import { enUS } from 'date-fns/locale/en-US';
import { DSBorderRadius, DSColors, DSGrid, DSRectLoader, DSText } from 'design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useScoreMealsWithInfoQuery } from '~/services/scoring/endpoints';
import { MealHistoryList } from '~/shared/food/MealHistoryList';
import { Loaded } from '~/shared/lists/Loaded';
import { PeriodSlider } from '~/shared/navigation/PeriodSlider';
import {
  createMindfulEatingMealHistoryItemTappedEvent,
  MindfulEatingMealHistoryItemTappedLocation,
} from '~/shared/rewards/streak-calendar/streak-events';
import '~/translations/en/streak-history';
import { t } from '~/translations/i18n';
import { getDateFromLocalDate, getLocalDateFromDate } from '~/utils/dates';
import { useToday } from '~/utils/use-today';

const { PREV, NEXT, DATE, MEAL_NAME } = MindfulEatingMealHistoryItemTappedLocation;

const track = (...event: Parameters<typeof createMindfulEatingMealHistoryItemTappedEvent>) =>
  freemiumAnalyticsService.track(createMindfulEatingMealHistoryItemTappedEvent(...event));

export function formatDateLabel(date: string): string {
  const day = getDateFromLocalDate(date);
  const daysAgo = differenceInCalendarDays(new Date(), day);
  if (daysAgo === 0) return t('streak-history.mindful-meals.today');
  return daysAgo === 1
    ? t('streak-history.mindful-meals.yesterday')
    : format(day, 'EEE d MMM', { locale: enUS });
}

/** Shows the member's meals of one day, at first of today. Buttons lead to the days before and after. */
export function MindfulMeals() {
  const [daysAgo, setDaysAgo] = useState(0);
  const date = getLocalDateFromDate(subDays(useToday(), daysAgo));
  const goTo = (location: typeof PREV | typeof NEXT, newDaysAgo: number) => () => {
    track(location, 0 - newDaysAgo);
    setDaysAgo(newDaysAgo);
  };

  return (
    <View style={styles.section}>
      <PeriodSlider
        buttonVariant="quinary"
        earlier={{ label: t('streak-history.mindful-meals.previous-day'), onPress: goTo(PREV, daysAgo + 1) }}
        later={{
          label: t('streak-history.mindful-meals.next-day'),
          onPress: daysAgo > 0 ? goTo(NEXT, daysAgo - 1) : undefined,
        }}
        style={styles.header}
      >
        <View style={styles.pill} onTouchEnd={() => track(DATE)}>
          <DSText typography="p2Regular" accessibilityRole="header">
            {formatDateLabel(date)}
          </DSText>
        </View>
      </PeriodSlider>
      <DayOfMeals date={date} />
    </View>
  );
}

/** Returns the start of a day with its own UTC offset, which changes when the clocks do. */
const writeMidnight = (date: Date) => format(startOfDay(date), "yyyy-MM-dd'T'HH:mm:ssxxx");

function DayOfMeals({ date }: { date: string }) {
  // While a day loads, it is as high as the day shown before. Otherwise, the page and its buttons would jump.
  const [height, setHeight] = useState(SHORTEST_DAY);
  const day = getDateFromLocalDate(date);
  const span = { startDate: writeMidnight(day), endDate: writeMidnight(addDays(day, 1)) };
  const query = useScoreMealsWithInfoQuery(span, { refetchOnMountOrArgChange: true });
  const loading = (
    <View style={[styles.empty, { height }]}>
      <DSRectLoader />
    </View>
  );
  return (
    <Loaded key={date} query={query} isPart placeholder={loading}>
      {({ meals, macros }) => (
        <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
          {meals.length === 0 ? (
            <View style={styles.empty}>
              <DSText typography="p2Light" color="textSecondary">
                {t('streak-history.mindful-meals.no-meals-logged')}
              </DSText>
            </View>
          ) : (
            <MealHistoryList
              meals={meals.flatMap(({ score_response }) => (score_response ? [score_response] : []))}
              macros={macros}
              shouldShowScores={false}
              shouldDisableFirstItemBorderRadius
              onPress={() => track(MEAL_NAME)}
            />
          )}
        </View>
      )}
    </Loaded>
  );
}

const SHORTEST_DAY = 120;

const below = {
  borderBottomLeftRadius: DSGrid[24],
  borderBottomRightRadius: DSGrid[24],
  borderTopLeftRadius: DSBorderRadius[4],
  borderTopRightRadius: DSBorderRadius[4],
};

const styles = StyleSheet.create({
  empty: {
    ...below,
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    height: SHORTEST_DAY,
    justifyContent: 'center',
    overflow: 'hidden',
  },
  header: {
    backgroundColor: DSColors.surfacePrimary,
    borderBottomLeftRadius: DSBorderRadius[4],
    borderBottomRightRadius: DSBorderRadius[4],
    borderTopLeftRadius: DSGrid[24],
    borderTopRightRadius: DSGrid[24],
    paddingVertical: DSGrid[16],
  },
  pill: {
    backgroundColor: DSColors.surfaceSecondary,
    borderRadius: DSBorderRadius.full,
    paddingHorizontal: DSGrid[16],
    paddingVertical: DSGrid[8],
  },
  section: { gap: DSGrid[2], paddingHorizontal: DSGrid[16] },
});
