import { DSColors, DSScreen, DSScreenColumn, DSSegmentedSwitch, DSTopNavigation } from 'design-system';
import { Activity, startTransition, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { selectMetabolicResultsDate } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/improve';
import { t } from '~/translations/i18n';
import { useToday } from '~/utils/use-today';

import { ImproveMonthlyView } from './monthly/ImproveMonthlyView';
import { ImproveWeeklyView } from './weekly/ImproveWeeklyView';
import { getReportWeeks } from './weekly/report-weeks';

/** Shows reports on the member's weeks: one week at a time, or four weeks compared. */
export function ImproveScreen() {
  const [{ isMonthly, turn }, setView] = useState({ isMonthly: false, turn: 0 });
  const resultsDate = useAppSelector(selectMetabolicResultsDate);
  const today = useToday();
  const weeks = useMemo(() => getReportWeeks(resultsDate, today), [resultsDate, today]);
  // Used as a `key`: when a new week begins, the reports remount and open on that week.
  const newestWeek = weeks.at(-1)?.from.getTime();
  // As a transition, so that the switch moves at once while the reports still render.
  const choose = (index: number) => {
    const willBeMonthly = index > 0;
    const hasTurned = willBeMonthly !== isMonthly;
    startTransition(() => setView({ isMonthly: willBeMonthly, turn: hasTurned ? turn + 1 : turn }));
  };
  const viewSwitch = (
    <DSSegmentedSwitch
      backgroundVariant="grey"
      elements={[
        { text: 'W', accessibilityLabel: t('improve.weekly-report') },
        { text: 'M', accessibilityLabel: t('improve.monthly-trends') },
      ]}
      onElementSelect={choose}
    />
  );

  return (
    <DSScreen scrollDisabled horizontalPadding={false} backgroundColor="surfaceSecondary">
      <View style={styles.bar}>
        <View style={DSScreenColumn}>
          <DSTopNavigation
            colorVariant="white"
            title={t(isMonthly ? 'improve.monthly-trends' : 'improve.weekly-report')}
            rightItems={{ defaultState: { items: [{ item: viewSwitch }] } }}
            testID="improve-screen-header"
          />
        </View>
      </View>
      {/* Both views stay mounted, so that switching back is fast. */}
      <Activity mode={isMonthly ? 'hidden' : 'visible'}>
        <ImproveWeeklyView key={newestWeek} weeks={weeks} turn={turn} />
      </Activity>
      <Activity mode={isMonthly ? 'visible' : 'hidden'}>
        <ImproveMonthlyView key={newestWeek} weeks={weeks} turn={turn} />
      </Activity>
    </DSScreen>
  );
}

const styles = StyleSheet.create({ bar: { backgroundColor: DSColors.surfacePrimary } });
