import { startOfWeek, subDays } from 'date-fns';
import { useState } from 'react';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { useNewestAnswer } from '~/services/base/use-newest-answer';
import { insightsEndpoints } from '~/services/insights/endpoints';
import type { Advice, Checkin } from '~/services/insights/types';
import { dietAssessmentApi } from '~/services/monolith/diet-assessment';
import type { Query } from '~/shared/lists/Loaded';
import { selectMetabolicResultsDate } from '~/store/slices/auth-selectors';
import { useAppDispatch, useAppSelector } from '~/store/store';
import { getLocalDateFromDate } from '~/utils/dates';

import { useFetchWeekScore } from '../weekly/use-week-score';
import { getCheckinBasis, isFirstWeekAfterResults, type CheckinFlow } from './checkin-rules';

export interface CheckinReview {
  checkin: Checkin;
  flow: CheckinFlow;
  /** The score that the next target builds on. */
  baseline: number;
  /** Of last week; none without meals. */
  previousScore?: number;
  advice: Advice[];
}

const { getCheckin, getAdvice } = insightsEndpoints.endpoints;
const { getFFQDietScore } = dietAssessmentApi.endpoints;

/** What the service says of a questionnaire that tells too little. */
const NO_SCORE = -1;

/** As a talk that was left before has saved what it has, it is never taken from memory. */
const afresh = { forceRefetch: true };

/** For what the talk can do without. */
const orNothing = <Answer>(answer: Promise<Answer>) => answer.catch(() => undefined);

/**
 * What a check-in talks about, asked for once, as it opens: later answers, and midnight, leave the talk and the
 * member's answers alone. Only who comes back to the app in another week begins anew: the target would be for the last.
 */
export function useCheckinReview(usePreviousWeek: boolean): Query<CheckinReview> {
  const dispatch = useAppDispatch();
  const resultsDate = useAppSelector(selectMetabolicResultsDate);
  const fetchWeekScore = useFetchWeekScore();
  const [week, setWeek] = useState(getThisWeek);
  useAppStateEffect({ onForeground: () => setWeek(getThisWeek()) });

  const fetchInitialScore = async () => {
    if (!isFirstWeekAfterResults(resultsDate, new Date())) return undefined;
    const answer = await orNothing(dispatchQuery(dispatch, getFFQDietScore.initiate(undefined, afresh)));
    const score = answer?.ffq_diet_score ?? NO_SCORE;
    // Without one, this is a week like any other.
    return score === NO_SCORE ? undefined : score;
  };

  return useNewestAnswer(week, async () => {
    const day = usePreviousWeek ? subDays(new Date(), 7) : new Date();
    const validOn = getLocalDateFromDate(day);
    const checkin = await dispatchQuery(dispatch, getCheckin.initiate({ validOn }, afresh));
    const { previousFrom: from, previousTo: to } = checkin;
    const [initialScore, previousScore, advice] = await Promise.all([
      fetchInitialScore(),
      fetchWeekScore({ startDate: from, endDate: to }),
      orNothing(
        dispatchQuery(dispatch, getAdvice.initiate({ from, to, recipeEvent: !usePreviousWeek }, afresh)),
      ),
    ]);
    return {
      checkin,
      previousScore,
      // Without meals there is nothing to say.
      advice: (previousScore !== undefined && advice) || [],
      ...getCheckinBasis({ initialScore, previousScore }),
    };
  });
}

const getThisWeek = () => getLocalDateFromDate(startOfWeek(new Date()));
