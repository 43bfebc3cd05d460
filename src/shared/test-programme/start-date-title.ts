import { isBefore, startOfToday } from 'date-fns';

import '~/translations/en/study-start-date';
import { t } from '~/translations/i18n';
import { formatRelativeWithoutTime } from '~/utils/format-dates';

/** "Your tests start tomorrow", and later that they started. Dates that are not near are written by the pattern. */
export function getStartDateTitle(studyStart: Date, pattern: string): string {
  const hasPassed = isBefore(studyStart, startOfToday());
  return t(`select-study-start-date.completed-task-title${hasPassed ? '-past' : ''}`, {
    date: formatRelativeWithoutTime(studyStart, true, pattern),
  });
}
