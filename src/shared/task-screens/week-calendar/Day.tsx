import { DSColors, DSText, Touchable } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { getLocalDateFromDate } from '~/utils/dates';
import { formatDateLocale } from '~/utils/format-dates';

import type { DayLook } from './day-markings';

export const ITEM_HEIGHT = 48;
const GAP = 2;
const MARK_HEIGHT = ITEM_HEIGHT - 2 * GAP;

interface Props extends DayLook {
  date: Date;
  onPress: () => void;
}

export function Day({ date, onPress, marking, isDisabled, isStart, isEnd, isCircle }: Props) {
  const { color, selected = false, dotColor, textColor, typography = 'p2Light' } = marking;
  const backgroundColor = color ?? (isDisabled ? DSColors.surfaceSecondary : undefined);
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={formatDateLocale(date, 'EEEE d MMMM')}
      aria-disabled={isDisabled}
      aria-selected={selected}
      testID={`Day-${getLocalDateFromDate(date)}`}
      onPress={onPress}
      style={styles.cell}
    >
      <View
        style={[
          styles.mark,
          { backgroundColor },
          (isStart || isCircle) && styles.start,
          (isEnd || isCircle) && styles.end,
          isCircle && styles.circle,
        ]}
      >
        <DSText
          typography={isDisabled ? 'p2Light' : typography}
          color={textColor ?? (isDisabled ? 'textQuaternary' : 'textPrimary')}
        >
          {date.getDate()}
        </DSText>
        {isDisabled ? <View style={styles.strike} /> : null}
        {date.getDate() === 1 && !dotColor ? (
          <DSText typography="p4Light" color="textSecondary" maxFontSizeMultiplier={1} style={styles.month}>
            {formatDateLocale(date, 'MMM')}
          </DSText>
        ) : null}
        {dotColor ? <View style={[styles.dot, { backgroundColor: dotColor }]} /> : null}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center', flex: 1, height: ITEM_HEIGHT, justifyContent: 'center' },
  circle: { width: MARK_HEIGHT },
  dot: { borderRadius: 1.5, bottom: 6, height: 3, position: 'absolute', width: 3 },
  end: { borderBottomRightRadius: MARK_HEIGHT / 2, borderTopRightRadius: MARK_HEIGHT / 2 },
  mark: { alignItems: 'center', height: MARK_HEIGHT, justifyContent: 'center', width: '100%' },
  month: { marginTop: -4 },
  start: { borderBottomLeftRadius: MARK_HEIGHT / 2, borderTopLeftRadius: MARK_HEIGHT / 2 },
  strike: { backgroundColor: DSColors.textQuaternary, height: 1, position: 'absolute', width: 20 },
});
