import { FadeIn } from 'design-system';
import { useState } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { BottomModal } from '~/shared/bottom-modal/BottomModal';
import { useMessage } from '~/shared/messages/use-message';
import { setLastRejectedNps, setRecordedNps, type NpsType } from '~/store/slices/nps';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/nps-survey';
import { t } from '~/translations/i18n';

import { NPSFreeText } from './NPSFreeText';
import { NPSQuestion } from './NPSQuestion';
import { npsSections, scaleQuestions, type NpsAnswers } from './sections';

const THANKS_MS = 2500;
const LONGEST_SUGGESTION = 240;

const timings: Record<NpsType, string> = {
  PostTestNps: 'post_test',
  PostGutRetestNps: 'post_gut_retest',
  PostInsightsNps: 'post_report',
  MatureNps: 'mature_user',
  PostPlanNps: 'post_plan',
};

interface Props {
  isVisible: boolean;
  type: NpsType;
  /**
   * Called when the survey closes. `score` says how likely the member is to recommend us, if they answered
   * that.
   */
  dismissModal: (score?: number) => void;
}

/**
 * Shows the questions of a survey one by one. If the member closes it early, their scores are still recorded.
 */
export function NPSModal({ isVisible, type, dismissModal }: Props) {
  const dispatch = useAppDispatch();
  const { showToast } = useMessage();
  const [index, setIndex] = useState(0);
  const [answers, setAnswers] = useState<NpsAnswers>({});
  const section = npsSections(type, answers.nps)[index];

  const record = (given: NpsAnswers) => {
    dispatch(setRecordedNps(type));
    analyticsService.track({ type: 'nps_submitted', timing: timings[type], surveyOpened: false, ...given });
  };

  const confirm = (answer: NpsAnswers) => {
    const given = { ...answers, ...answer };
    setAnswers(given);
    if (npsSections(type, given.nps).length > index + 1) return setIndex(index + 1);
    record(given);
    dismissModal(given.nps);
    showToast(t('nps-survey.thanks'), { dismissAfter: THANKS_MS });
  };

  const leave = () => {
    const hasScore = answers.nps !== undefined || answers.satisfaction !== undefined;
    if (hasScore) record(answers);
    else dispatch(setLastRejectedNps(new Date().toISOString()));
    dismissModal(answers.nps);
  };

  const buttonLabel = t('nps-survey.submit');
  const question =
    section === 'free_text' ? (
      <NPSFreeText
        title={t('nps-survey.free-text-changes')}
        placeholder={t('nps-survey.free-text-response')}
        buttonLabel={buttonLabel}
        maxLength={LONGEST_SUGGESTION}
        onSubmit={(suggestions) => confirm({ suggestions })}
      />
    ) : section ? (
      <NPSQuestion
        title={t(scaleQuestions[section].title)}
        minLabel={t(scaleQuestions[section].minLabel)}
        maxLabel={t(scaleQuestions[section].maxLabel)}
        buttonLabel={buttonLabel}
        onConfirm={(value) => confirm({ [scaleQuestions[section].answer]: value })}
      />
    ) : null;
  return (
    <BottomModal isOpen={isVisible} setIsOpen={leave}>
      {section === 'satisfaction' ? question : <FadeIn key={section}>{question}</FadeIn>}
    </BottomModal>
  );
}
