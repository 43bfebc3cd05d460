import { useJournalViewingDateAsDate } from '~/store/slices/journal';
import '~/translations/en/task-screens';
import { t } from '~/translations/i18n';
import { formatRelativeWithoutTime } from '~/utils/format-dates';

import { TaskScreenMode } from './task-screen-mode';

/** Returns the label above the instructions of a task. `undefined` if the member can do the task now. */
export function useTaskTagLineLabel(mode: TaskScreenMode): string | undefined {
  const viewingDate = useJournalViewingDateAsDate();
  if (mode === TaskScreenMode.Completed) return t('holding-page-content.review-instructions');
  if (mode === TaskScreenMode.Incomplete) return undefined;
  return t('holding-page-content.preview-mini-title', { date: formatRelativeWithoutTime(viewingDate, true) });
}
