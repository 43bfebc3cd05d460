import { DSGrid, DSRow } from 'design-system';
import { StyleSheet } from 'react-native';

import { DayStatus, type StreakDay } from '~/domain/meal/meal-reward';
import '~/translations/en/streak-history';
import { t } from '~/translations/i18n';
import { getFullDayName, newDateWithArgs } from '~/utils/dates';

import { StreakCalendarDayElement, type StreakCalendarColour } from './StreakCalendarDayElement';

interface Props {
  days: readonly StreakDay[];
  /** If true, the tick of today appears with an animation. */
  shouldAnimate?: boolean;
  colour: StreakCalendarColour;
}

/** Shows one week of the streak. */
export function StreakCalendar({ days, shouldAnimate = false, colour }: Props) {
  // The days may not have loaded yet.
  if (days.length === 0) return <DSRow style={styles.row} />;
  return (
    <DSRow accessible role="img" aria-label={describe(days)} style={styles.row}>
      {days.map((day, place) => (
        <StreakCalendarDayElement key={place} day={day} shouldAnimate={shouldAnimate} colour={colour} />
      ))}
    </DSRow>
  );
}

function describe(days: readonly StreakDay[]): string {
  const logged = days
    .filter(({ status }) => status === DayStatus.Logged || status === DayStatus.TodayLogged)
    .map(({ date }) => getFullDayName(newDateWithArgs(date)));
  return logged.length > 0
    ? t('streak-history.calendar.accessibility-label-logged', { days: logged.join(', ') })
    : t('streak-history.calendar.accessibility-label-not-logged');
}

const styles = StyleSheet.create({
  row: { justifyContent: 'space-between', minHeight: 102, padding: DSGrid[24], width: '100%' },
});
