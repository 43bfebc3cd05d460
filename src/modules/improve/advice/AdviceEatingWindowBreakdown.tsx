import { format } from 'date-fns';
import { DSColors, DSGrid, DSProgressBar, DSRoundButton, DSRow, DSText } from 'design-system';
import type { ColorRole } from 'design-system/blocks/tokens/colors';
import { useState } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import type { AdviceDailyValue } from '~/services/insights/types';
import { openKivArticle } from '~/shared/support/kiv-intercom';
import '~/translations/en/improve';
import { t } from '~/translations/i18n';
import { newDateWithArgs } from '~/utils/dates';

import { getAdviceDurationDisplay, getBandColorForType } from './advice-rules';

const ARTICLE = '1000023';

/**
 * If the member ate past midnight, the two ends of the bar are coloured, and the hours between are left
 * blank.
 */
function getBar(start: number, end: number, color: ColorRole) {
  const isOverMidnight = end < start;
  return {
    leftPercentage: (Math.min(start, end) / 24) * 100,
    rightPercentage: (Math.max(start, end) / 24) * 100,
    barColor: isOverMidnight ? 'surfaceSecondary' : color,
    backgroundBarColor: isOverMidnight ? color : 'surfaceSecondary',
  } as const;
}

/** Shows from when to when the member ate on each day. */
export function AdviceEatingWindowBreakdown({ days }: { days: readonly AdviceDailyValue[] }) {
  const [leftWidth, measureLeft] = useWidest();
  const [rightWidth, measureRight] = useWidest();
  return (
    <>
      <DSRow style={styles.header}>
        <DSText typography="p1Regular" accessibilityRole="header">
          {t('improve.advice-detail.daily-breakdown.title')}
        </DSText>
        <DSRoundButton
          variant="quinary"
          size="s"
          iconName="Info"
          accessibilityLabel={t('improve.advice-detail.daily-breakdown.about')}
          onPress={() => void openKivArticle(ARTICLE).catch(() => undefined)}
        />
      </DSRow>
      {days.map(({ date, value, type, start = 0, end = start + value }) => (
        <DSProgressBar
          key={date}
          labelPosition="inline"
          height={DSGrid[8]}
          {...getBar(start, end, type ? getBandColorForType(type) : 'surfaceSecondary')}
          leftLabelText={format(newDateWithArgs(date), 'EEE')}
          leftLabelFixedWidth={leftWidth}
          onLeftLabelLayout={measureLeft}
          rightLabelText={getAdviceDurationDisplay(value) || ' '}
          rightLabelTypography="p4Regular"
          rightLabelFixedWidth={rightWidth}
          onRightLabelLayout={measureRight}
        />
      ))}
      <DSRow
        style={[styles.ruler, { marginLeft: leftWidth + OUTER_HOUR, marginRight: rightWidth + OUTER_HOUR }]}
      >
        {['12am', '6am', '12pm', '6pm', 'midnight'].map((hour) => (
          <View key={hour} style={styles.hour}>
            <View style={styles.tick} />
            <DSText typography="p4Light" color="textSecondary" textAlign="center">
              {hour === 'midnight' ? '12am' : hour}
            </DSText>
          </View>
        ))}
      </DSRow>
    </>
  );
}

/**
 * Returns the width of the widest label, and a layout handler that measures the labels. All labels of a
 * column take this width, so that the bars line up.
 */
function useWidest() {
  const [width, setWidth] = useState(0);
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    setWidth((widest) => Math.max(widest, Math.ceil(nativeEvent.layout.width)));
  return [width, measure] as const;
}

const HOUR_WIDTH = 40;
/**
 * Space between the labels and the hours below the bars. It centres the first and last hour on the ends of
 * the bars.
 */
const OUTER_HOUR = DSGrid[12] - HOUR_WIDTH / 2;

const styles = StyleSheet.create({
  header: { alignItems: 'center', justifyContent: 'space-between' },
  ruler: { justifyContent: 'space-between' },
  hour: { alignItems: 'center', width: HOUR_WIDTH },
  tick: { backgroundColor: DSColors.surfaceQuaternary, height: 8, width: 2 },
});
