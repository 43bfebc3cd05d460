import { DSBorderRadius, DSColors, DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import type { StreakDay } from '~/domain/meal/meal-reward';
import { StreakCalendar } from '~/shared/rewards/streak-calendar/StreakCalendar';

interface Props {
  calendarDays: readonly StreakDay[];
  streakCalendarTitle: string;
}

/** Shows the week in which the streak has just grown, and a text below it. */
export const StreakCalendarUI = ({ calendarDays, streakCalendarTitle }: Props) => (
  <View style={styles.frame}>
    <StreakCalendar days={calendarDays} shouldAnimate colour="yellow" />
    <DSText typography="p2Regular" color="textSecondary" textAlign="center">
      {streakCalendarTitle}
    </DSText>
  </View>
);

const styles = StyleSheet.create({
  frame: {
    borderColor: DSColors.borderPrimary,
    borderRadius: DSBorderRadius[16],
    borderWidth: 1,
    paddingBottom: DSGrid[16],
    paddingHorizontal: DSGrid[16],
  },
});
