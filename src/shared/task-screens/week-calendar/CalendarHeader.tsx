import { DSColors, DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { formatDateLocale } from '~/utils/format-dates';

/** Shows the month, and below it the names of the weekdays. */
export function CalendarHeader({ week, title }: { week: readonly Date[]; title?: string }) {
  return (
    <View style={styles.header}>
      <DSText typography="p2Light" textAlign="center" style={styles.title}>
        {title ?? formatDateLocale(week[0]!, 'MMM, yyyy')}
      </DSText>
      <View style={styles.days}>
        {week.map((day) => (
          <DSText
            key={day.getDay()}
            typography="p4Regular"
            textAlign="center"
            accessibilityLabel={formatDateLocale(day, 'EEEE')}
            style={styles.day}
          >
            {formatDateLocale(day, 'EEEEE')}
          </DSText>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  day: { flex: 1 },
  days: { flexDirection: 'row', paddingVertical: DSGrid[8] },
  header: { backgroundColor: DSColors.surfacePrimary },
  title: { borderBottomColor: DSColors.surfaceTertiary, borderBottomWidth: 1, paddingVertical: DSGrid[8] },
});
