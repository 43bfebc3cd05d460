import { calculateFeedbackType } from '~/domain/scores/feedback-type';
import '~/translations/en/improve';
import { t } from '~/translations/i18n';

import { ConversationalCard } from './ConversationalCard';
import { ScorePanel } from './ScorePanel';

/** Shows the score of the diet that the member had before the test. */
export function DietAssessmentPage({ score }: { score: number }) {
  const feedback = calculateFeedbackType(score);
  const verdict = feedback === 'good' || feedback === 'excellent' ? feedback : 'bad';
  return (
    <>
      <ScorePanel
        title={t('improve.checkin-flow.diet-assessment-page.initial-diet-score')}
        subtitle={t('improve.checkin-flow.diet-assessment-page.during-testing')}
        score={score}
      />
      <ConversationalCard
        body={t(`improve.checkin-flow.diet-assessment-page.coach-title-${verdict}`, { score })}
        subtitle={t('improve.checkin-flow.diet-assessment-page.coach-subtitle')}
      />
    </>
  );
}
