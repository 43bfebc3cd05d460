import { useMemo } from 'react';

import { ReportPages } from '../ReportPages';
import { getImproveDateLabel, getReportMonths, type ReportWeek } from '../weekly/report-weeks';
import { ImproveMonthlyReport } from './ImproveMonthlyReport';
import { ImproveMonthlyReportEmptyState } from './ImproveMonthlyReportEmptyState';

interface Props {
  weeks: readonly ReportWeek[];
  turn: number;
}

export function ImproveMonthlyView({ weeks, turn }: Props) {
  const months = useMemo(() => getReportMonths(weeks), [weeks]);
  const periods = months.map(([first, , , last]) => ({
    key: first.from.getTime(),
    label: getImproveDateLabel({ from: first.from, to: last.to }),
  }));
  return (
    <ReportPages
      turn={turn}
      periods={periods}
      firstPage={Math.max(0, months.length - 1)}
      unit="month"
      renderReport={(page) => <ImproveMonthlyReport month={months[page]!} />}
      placeholder={<ImproveMonthlyReportEmptyState isLocked />}
    />
  );
}
