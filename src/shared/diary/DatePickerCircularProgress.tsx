import { isFuture, isSaturday, isSunday } from 'date-fns';
import { DSBorderRadius, DSColors, DSGrid, DSSemiCircularScore, DSText } from 'design-system';
import { Touchable } from 'design-system/base/Touchable';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/journal';
import { t } from '~/translations/i18n';
import { formatDateLocale } from '~/utils/format-dates';
import { getRoundedScore } from '~/utils/quantities';

interface Props {
  date: Date;
  score: number | undefined;
  today: boolean;
  width: number;
  backgroundColor: string;
  /** Space between two weeks, in points. Half of it is before Sunday, the other half after Saturday. */
  gapBetweenWeeks: number;
  onPress?: (date: Date) => void;
  disabled?: boolean;
  isSelected?: boolean;
  /** If false, the Tab key skips this day. Default: true. */
  isTabStop?: boolean;
  shouldShowDashOnFutureDate?: boolean;
}

function describeDay(date: Date, score: number | undefined): string {
  const day = formatDateLocale(date, 'EEEE d LLLL');
  return score === undefined ? day : t('journal.day-with-score', { day, score: getRoundedScore(score) });
}

/** A day in a strip of days, with a ring for its score. */
export const DatePickerCircularProgress = memo(function DatePickerCircularProgress({
  date,
  score,
  today,
  width,
  backgroundColor,
  gapBetweenWeeks,
  onPress,
  disabled = false,
  isSelected,
  isTabStop = true,
  shouldShowDashOnFutureDate = false,
}: Props) {
  const typography = today ? 'p3Regular' : 'p3Light';
  const isDash = shouldShowDashOnFutureDate && isFuture(date);
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={describeDay(date, score)}
      aria-selected={isSelected}
      disabled={disabled}
      tabIndex={isTabStop ? undefined : -1}
      onPress={() => onPress?.(date)}
      style={[
        styles.cell,
        {
          width,
          backgroundColor,
          marginLeft: isSunday(date) ? gapBetweenWeeks / 2 : 0,
          marginRight: isSaturday(date) ? gapBetweenWeeks / 2 : 0,
        },
      ]}
    >
      {date.getDate() === 1 && !isDash ? <View style={styles.monthLine} /> : null}
      <DSText typography={typography} maxFontSizeMultiplier={1.2}>
        {formatDateLocale(date, 'E').charAt(0)}
      </DSText>
      <View style={styles.circle}>
        {score === undefined ? null : (
          <View style={[styles.ring, { transform: [{ scale: Math.min(1, (width - DSGrid[4]) / CIRCLE) }] }]}>
            <DSSemiCircularScore score={getRoundedScore(score)} size="XXS" shouldHideScoreText />
          </View>
        )}
        <DSText typography={typography} maxFontSizeMultiplier={1.2}>
          {isDash ? '-' : date.getDate()}
        </DSText>
      </View>
      {today ? (
        <DSText typography="p3Regular" maxFontSizeMultiplier={1} style={styles.todayDot}>
          •
        </DSText>
      ) : null}
    </Touchable>
  );
});

const CIRCLE = DSGrid[40];

const styles = StyleSheet.create({
  cell: { alignItems: 'center', borderRadius: DSBorderRadius[4], height: 88, paddingVertical: DSGrid[8] },
  monthLine: {
    backgroundColor: DSColors.borderSecondary,
    bottom: DSGrid[48],
    left: 0,
    position: 'absolute',
    top: DSGrid[24],
    width: 2,
  },
  circle: {
    alignItems: 'center',
    height: CIRCLE,
    justifyContent: 'center',
    marginTop: DSGrid[8],
    width: CIRCLE,
  },
  // On small phones, the ring is scaled down, so that it doesn't touch the next ones.
  ring: StyleSheet.absoluteFill,
  todayDot: { marginTop: -DSGrid[4] },
});
