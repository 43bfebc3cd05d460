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
  /** Score of last week. Missing if no meals were logged. */
  previousScore?: number;
  advice: Advice[];
}

const { getCheckin, getAdvice } = insightsEndpoints.endpoints;
const { getFFQDietScore } = dietAssessmentApi.endpoints;

/** Means that the member has no score, like `null`. */
const NO_SCORE = -1;

/** An unfinished check-in may have saved some answers, so cached responses may be out of date. */
const afresh = { forceRefetch: true };

/** For requests that the check-in can do without. Resolves with `undefined` if the request fails. */
const undefinedIfFailed = <Answer>(answer: Promise<Answer>) => answer.catch(() => undefined);

/**
 * Loads the data of a check-in once, when it opens. Later changes and midnight don't interrupt the check-in.
 * It starts again only if the member returns to the app in another week: the target would be for a past week.
 */
export function useCheckinReview(usePreviousWeek: boolean): Query<CheckinReview> {
  const dispatch = useAppDispatch();
  const resultsDate = useAppSelector(selectMetabolicResultsDate);
  const fetchWeekScore = useFetchWeekScore();
  const [week, setWeek] = useState(getThisWeek);
  useAppStateEffect({ onForeground: () => setWeek(getThisWeek()) });

  const fetchInitialScore = async () => {
    if (!isFirstWeekAfterResults(resultsDate, new Date())) return undefined;
    const answer = await undefinedIfFailed(
      dispatchQuery(dispatch, getFFQDietScore.initiate(undefined, afresh)),
    );
    const score = answer?.ffq_diet_score ?? NO_SCORE;
    // Without a score, the first week is treated like any other week.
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
      undefinedIfFailed(
        dispatchQuery(dispatch, getAdvice.initiate({ from, to, recipeEvent: !usePreviousWeek }, afresh)),
      ),
    ]);
    return {
      checkin,
      previousScore,
      // Without a score, no meals were logged, so there is nothing to give advice on.
      advice: (previousScore !== undefined && advice) || [],
      ...getCheckinBasis({ initialScore, previousScore }),
    };
  });
}

const getThisWeek = () => getLocalDateFromDate(startOfWeek(new Date()));
