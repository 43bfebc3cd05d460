import { memo } from 'react';

import '~/translations/en/improve';
import { t } from '~/translations/i18n';

import { getScoreName } from '../../advice/advice-rules';
import { AdviceSections } from '../../advice/AdviceSections';
import { ImproveAdviceItem } from '../../advice/ImproveAdviceItem';
import type { CheckinReview } from '../use-checkin-review';
import { ConversationalCard } from './ConversationalCard';
import { ScorePanel } from './ScorePanel';

/** Shows last week's score, and the advice on its meals. */
export const LastInsightsPage = memo(function LastInsightsPage({ review }: { review: CheckinReview }) {
  const { previousScore: baseline, advice, checkin } = review;
  const target = checkin.previousTargetScore || undefined;
  const hasMeals = baseline !== undefined;
  return (
    <>
      {hasMeals ? (
        <ConversationalCard
          body={
            target === undefined
              ? t('improve.checkin-flow.last-insights-page.coach-title-no-previous-target', { baseline })
              : t('improve.checkin-flow.last-insights-page.coach-title', { baseline, target })
          }
          subtitle={t('improve.checkin-flow.last-insights-page.coach-subtitle-normal')}
        />
      ) : (
        <ConversationalCard
          body={t('improve.checkin-flow.last-insights-page.coach-title-no-logged-meals')}
          subtitle={t('improve.checkin-flow.last-insights-page.coach-subtitle-no-logged-meals')}
        />
      )}
      <ScorePanel
        title={t('improve.graph.kiv-score.title')}
        subtitle={t('improve.graph.kiv-score.subtitle')}
        score={baseline}
        target={target}
        scoreTitle={hasMeals ? getScoreName(baseline) : t('improve.graph.no-meals-logged')}
      />
      <AdviceSections advice={advice} renderItem={(one) => <ImproveAdviceItem advice={one} />} />
    </>
  );
});
