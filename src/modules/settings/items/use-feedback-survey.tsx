import { useState } from 'react';

import { NPSModal } from '~/shared/test-programme/nps-survey/NPSModal';
import { useShouldShowNps } from '~/shared/test-programme/nps-survey/use-should-show-nps';
import type { NpsType } from '~/store/slices/nps';
import '~/translations/en/user-settings';
import { t } from '~/translations/i18n';

import type { MenuItem } from '../SettingsMenuBlock';

/** The row that opens a survey when one is due, and the survey itself, which outlasts its row. */
export function useFeedbackSurvey() {
  const { npsType } = useShouldShowNps();
  const [openedType, setOpenedType] = useState<NpsType>();
  const [isOpen, setIsOpen] = useState(false);

  const row: MenuItem = {
    iconName: 'ProfileInfoPath',
    textLabel: t('user-settings.complete-feedback-survey'),
    option: 'complete_feedback_survey',
    onPress: () => {
      setOpenedType(npsType);
      setIsOpen(true);
    },
  };
  return {
    feedback: npsType ? [row] : [],
    survey: openedType ? (
      <NPSModal key={openedType} type={openedType} isVisible={isOpen} dismissModal={() => setIsOpen(false)} />
    ) : null,
  };
}
