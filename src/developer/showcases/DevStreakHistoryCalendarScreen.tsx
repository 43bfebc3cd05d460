import { DSColumn, DSGrid, DSScreen, DSText, DSTopNavigation } from 'design-system';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { DayStatus, type StreakDay } from '~/domain/meal/meal-reward';
import { StreakCalendar } from '~/shared/rewards/streak-calendar/StreakCalendar';
import { useAppNavigation } from '~/utils/navigation';

const { Logged, Missed, Repairable, Repaired, TodayLogged, TodayEmpty, Empty } = DayStatus;

/** Returns a week that begins on Sunday, 2 March 2025. */
const week = (...statuses: DayStatus[]): StreakDay[] =>
  statuses.map((status, index) => ({ date: `2025-03-0${2 + index}`, status }));

const examples: Record<string, ComponentProps<typeof StreakCalendar>> = {
  'All days logged until now including today': {
    days: week(Logged, Logged, Logged, Logged, TodayLogged, Empty, Empty),
    colour: 'blue',
    shouldAnimate: true,
  },
  'Mixed Past Statuses, Today Empty': {
    days: week(Logged, Missed, Logged, Missed, Missed, TodayEmpty, Empty),
    colour: 'blue',
  },
  'Only today logged': {
    days: week(Missed, Missed, Missed, Missed, TodayLogged, Empty, Empty),
    colour: 'blue',
  },
  'All missed and today available': {
    days: week(Missed, Missed, Missed, Missed, Missed, Missed, TodayEmpty),
    colour: 'yellow',
  },
  'Previous day repairable': {
    days: week(Logged, Logged, Logged, Repairable, TodayEmpty, Empty, Empty),
    colour: 'blue',
  },
  'Previous day repaired': {
    days: week(Logged, Logged, Logged, Repaired, TodayLogged, Empty, Empty),
    colour: 'yellow',
    shouldAnimate: true,
  },
};

/** Shows the streak calendar with example weeks. */
export function DevStreakHistoryCalendarScreen() {
  const navigation = useAppNavigation();
  return (
    <DSScreen
      stickyHeader={
        <DSTopNavigation
          colorVariant="white"
          title="Streak history calendar examples"
          back={navigation.goBack}
        />
      }
    >
      <DSColumn style={styles.examples}>
        {Object.entries(examples).map(([label, calendar]) => (
          <View key={label}>
            <DSText typography="p2Regular">{label}</DSText>
            <StreakCalendar {...calendar} />
          </View>
        ))}
      </DSColumn>
    </DSScreen>
  );
}

const styles = StyleSheet.create({ examples: { gap: DSGrid[16], paddingTop: DSGrid[16] } });
