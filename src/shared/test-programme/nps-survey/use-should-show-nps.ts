import { useEffect, useState } from 'react';

import { selectMetabolicResultsShippedAt, selectStudyStartDateString } from '~/store/slices/auth-selectors';
import { setLogInAfterResults, type NpsType } from '~/store/slices/nps';
import { useAppDispatch, useAppSelector } from '~/store/store';

import { useParticipantEvents } from '../use-participant-events';
import { useTestConfig } from '../use-test-config';
import { findDueSurvey } from './due-survey';

/** Returns the survey to offer now, if there is one. */
export function useShouldShowNps(): { npsType?: NpsType } {
  const dispatch = useAppDispatch();
  const [now] = useState(() => new Date());
  const recorded = useAppSelector((state) => state.nps);
  const studyStartedAt = useAppSelector(selectStudyStartDateString);
  const hasResults = Boolean(useAppSelector(selectMetabolicResultsShippedAt));
  const { completedEvents: events } = useParticipantEvents();
  const { activeTestConfig: activeTest } = useTestConfig(now);

  const npsType = findDueSurvey({ recorded, studyStartedAt, activeTest, events, now });

  // Later surveys are due some time after the member's first visit with results. Visits on which an earlier
  // survey is due don't count.
  const isFirstLook = hasResults && !npsType && !recorded.logInAfterResultsDate;
  useEffect(() => {
    if (isFirstLook) dispatch(setLogInAfterResults(now.toISOString()));
  }, [dispatch, isFirstLook, now]);

  return { npsType };
}
