import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { TASK_EDIT_DAY_LIMIT } from '~/domain/test-programme/task-edit-rules';
import { useOnJournalItemSelected } from '~/shared/test-programme/timeline/use-on-journal-item-selected';
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';
import {
  selectDaysSinceStudyStarted,
  selectMetabolicResultsShippedAt,
  useStudyStartDate,
} from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/user-settings';
import { t } from '~/translations/i18n';

import type { MenuItem } from '../SettingsMenuBlock';
import { describeDaysLeft, getDaysUntil, getEditDaysLeft } from './days-left';

const { TaskCompleteHealthAssessment, SurveyCompleteAdvancedHealthAssessment } = ParticipantEventKey;

/** Returns rows for completed health assessments, as long as their answers can still be changed. */
export function useSurveyItems(): MenuItem[] {
  const { onTaskSelected } = useOnJournalItemSelected();
  const { completedEventNames } = useParticipantEvents();
  const hasMetabolicResults = Boolean(useAppSelector(selectMetabolicResultsShippedAt));
  const startDate = useStudyStartDate();
  const studyDay = useAppSelector((state) => selectDaysSinceStudyStarted(state, new Date()));

  const items: MenuItem[] = [];
  if (completedEventNames.has(TaskCompleteHealthAssessment) && (studyDay ?? 0) <= TASK_EDIT_DAY_LIMIT) {
    items.push({
      iconName: 'EditHealth',
      textLabel: t('user-settings.edit-health-assessment'),
      option: 'edit_health_assessment',
      indicator: describeDaysLeft(getEditDaysLeft(getDaysUntil(startDate), studyDay)),
      onPress: () => onTaskSelected(TaskCompleteHealthAssessment, 'user_settings'),
    });
  }
  if (completedEventNames.has(SurveyCompleteAdvancedHealthAssessment) && !hasMetabolicResults) {
    items.push({
      iconName: 'EditHealthAdvanced',
      textLabel: t('user-settings.edit-advanced-health-assessment'),
      option: 'edit_advanced_health_assessment',
      onPress: () => onTaskSelected(SurveyCompleteAdvancedHealthAssessment, 'user_settings'),
    });
  }
  return items;
}
