import { DSBorderRadius, DSColors, DSGrid, DSLabel, DSText } from 'design-system';
import { OptionalTouchable } from 'design-system/blocks/utils/OptionalTouchable';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loaded } from '~/shared/lists/Loaded';
import '~/translations/en/improve';
import { t } from '~/translations/i18n';

import { AdviceHeader } from '../advice/AdviceHeader';
import { useShouldShowAdvice } from '../advice/use-should-show-advice';
import { DietScoreDetailsModal } from '../DietScoreDetailsModal';
import { getShortDateMonthLabel, type ReportMonth } from '../weekly/report-weeks';
import { useDietScore } from '../weekly/use-week-score';
import { ImproveMonthlyReportEmptyState } from './ImproveMonthlyReportEmptyState';
import { getTrendBars, getTrendRows, type TrendRow, type TrendWeek } from './trend-rows';
import { useTrendWeeks } from './use-trend-weeks';

/** Compares four weeks, with a chart for each measure. */
export const ImproveMonthlyReport = memo(function ImproveMonthlyReport({ month }: { month: ReportMonth }) {
  return (
    <Loaded query={useTrendWeeks(month)} isPart>
      {(weeks) => <Trends weeks={weeks} month={month} />}
    </Loaded>
  );
});

function Trends({ weeks, month }: { weeks: TrendWeek[]; month: ReportMonth }) {
  const [isDietScoreOpen, setIsDietScoreOpen] = useState(false);
  const scoreType = useDietScore() ? 'DIET_SCORE' : 'KIV_SCORE';
  const rows = getTrendRows(weeks, scoreType, useShouldShowAdvice());

  if (rows.length === 0) return <ImproveMonthlyReportEmptyState />;
  return (
    <View style={styles.rows}>
      {rows.map((row) => (
        <ImproveAdviceMonthlyItem
          key={row.type}
          row={row}
          month={month}
          onPress={row.type === 'DIET_SCORE' ? () => setIsDietScoreOpen(true) : undefined}
        />
      ))}
      <DietScoreDetailsModal isOpen={isDietScoreOpen} setIsOpen={setIsDietScoreOpen} />
    </View>
  );
}

interface ItemProps {
  row: TrendRow;
  month: ReportMonth;
  /** Opens the details. Without it, the card can't be pressed. */
  onPress?: () => void;
}

const ImproveAdviceMonthlyItem = ({ row, month, onPress }: ItemProps) => (
  <OptionalTouchable onPress={onPress} style={styles.card}>
    <AdviceHeader type={row.type}>
      {onPress ? <DSLabel variant="outline" size="s" text={t('improve.graph.details')} /> : null}
    </AdviceHeader>
    <View style={styles.graph}>
      {getTrendBars(row, t(`improve.advice.${row.type}.unit-header`)).map((bar, week) => (
        <View key={week} style={styles.week}>
          <View style={styles.value}>
            <DSText typography="p4Regular" textAlign="center">
              {bar.label ?? '-'}
            </DSText>
          </View>
          <View
            style={[
              styles.bar,
              {
                backgroundColor: DSColors[bar.color ?? 'surfaceQuaternary'],
                height: HIGHEST_BAR * bar.height,
              },
            ]}
          />
          <DSText typography="p4Light" textAlign="center">
            {getShortDateMonthLabel(month[week]!)}
          </DSText>
        </View>
      ))}
    </View>
  </OptionalTouchable>
);

const HIGHEST_BAR = 100;
const BAR_WIDTH = 8;

const styles = StyleSheet.create({
  rows: { gap: DSGrid[8] },
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[12],
    gap: DSGrid[16],
    padding: DSGrid[16],
  },
  graph: {
    alignItems: 'flex-end',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: DSGrid[16],
  },
  week: { alignItems: 'center', gap: DSGrid[8] },
  value: {
    borderColor: DSColors.borderSecondary,
    borderRadius: DSBorderRadius[4],
    borderWidth: 1,
    maxWidth: 80,
    paddingHorizontal: DSGrid[8],
    paddingVertical: DSGrid[4],
  },
  bar: { borderRadius: BAR_WIDTH / 2, minHeight: BAR_WIDTH, width: BAR_WIDTH },
});
