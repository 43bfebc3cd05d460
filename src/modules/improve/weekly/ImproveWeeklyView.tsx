import { useEffect, useState } from 'react';

import { onShowPreviousWeek } from '~/store/slices/improve';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/improve';
import { t } from '~/translations/i18n';

import { ReportPages } from '../ReportPages';
import { ImproveWeeklyReport } from './ImproveWeeklyReport';
import { getImproveDateLabel, type ReportWeek } from './report-weeks';

interface Props {
  weeks: readonly ReportWeek[];
  turn: number;
}

export function ImproveWeeklyView({ weeks, turn }: Props) {
  const lastPage = weeks.length - 1;
  return (
    <ReportPages
      turn={turn}
      periods={weeks.map((week, page) => ({
        key: week.from.getTime(),
        label: page === lastPage ? t('improve.report-date.this-week') : getImproveDateLabel(week),
      }))}
      firstPage={useFirstPage(lastPage)}
      unit="week"
      renderReport={(page) => (
        <ImproveWeeklyReport week={weeks[page]!} isThisWeek={page === lastPage} isFirstWeek={page === 0} />
      )}
    />
  );
}

/**
 * Returns the page to open on: the current week, or last week if `showPreviousWeek` is set. Then resets that
 * flag.
 */
function useFirstPage(lastPage: number): number {
  const dispatch = useAppDispatch();
  const isLastWeekAsked = useAppSelector((state) => state.improve.showPreviousWeek);
  const [firstPage] = useState(() => Math.max(0, isLastWeekAsked ? lastPage - 1 : lastPage));
  useEffect(() => {
    if (isLastWeekAsked) dispatch(onShowPreviousWeek(false));
  }, [dispatch, isLastWeekAsked]);
  return firstPage;
}
