import { useOfferedSurvey } from '~/shared/test-programme/nps-survey/use-offered-survey';
import '~/translations/en/user-settings';
import { t } from '~/translations/i18n';

import type { MenuItem } from '../SettingsMenuBlock';

/**
 * Returns the row that opens a survey, if one is due, and the survey itself. The survey stays open when the
 * row disappears.
 */
export function useFeedbackSurvey() {
  const { npsType, openSurvey, survey } = useOfferedSurvey();
  const row: MenuItem = {
    iconName: 'ProfileInfoPath',
    textLabel: t('user-settings.complete-feedback-survey'),
    option: 'complete_feedback_survey',
    onPress: openSurvey,
  };
  return { feedback: npsType ? [row] : [], survey };
}
