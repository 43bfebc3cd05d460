import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';

import { setupBrazeNotifications } from '~/analytics/setup-braze-notifications';
import { communityChatEndpoints } from '~/services/community-chat/endpoints';
import { useNewestAnswer } from '~/services/base/use-newest-answer';
import { addWeekToDayScores } from '~/services/journal/journal-thunks';
import { useGetTestingHistoryQuery } from '~/services/user-test-results/endpoints';
import { retrieveFavouriteFoods } from '~/shared/favourites/favourite-food-thunks';
import {
  loadStoryVideoContent,
  loadTimelineContent,
} from '~/shared/test-programme/timeline/load-programme-content';
import { getInitialTestResultsDates } from '~/shared/member/reload-testing-history';
import { setupShakebugs } from '~/shared/support/shakebugs';
import { setInitialTestResultsDates } from '~/store/slices/auth';
import { selectAppAccessStatus, selectName, selectUsername } from '~/store/slices/auth-selectors';
import { TimelineContentSelectors } from '~/store/slices/content';
import { clearInvalidDayScores } from '~/store/slices/journal';
import type { RootState } from '~/store/root-reducer';
import { useAppDispatch, useAppSelector } from '~/store/store';

import { useBugReportMember } from './use-bug-report-member';

/** Loads what the Classic screens expect to find, and tells the services around the app who the member is. */
export function ClassicAsyncInitialiser({ isFirstScreenAtRest }: { isFirstScreenAtRest: boolean }) {
  const dispatch = useAppDispatch();
  const username = useAppSelector(selectUsername);
  const name = useAppSelector(selectName) ?? 'unknown';
  const hasAccess = useAppSelector(selectAppAccessStatus) === 'Allow';
  const target = useAppSelector((state) => state.content.targetCMS);
  useBugReportMember({ username, name });

  const { getState } = useStore<RootState>();
  // Without it the first screen has nothing to tell.
  const [isContentMissing] = useState(() => TimelineContentSelectors.selectTotal(getState()) === 0);
  const isContentDue = isFirstScreenAtRest || isContentMissing;
  // What was stored before stays until newer content comes. What doesn't come is asked for again.
  useNewestAnswer(isContentDue ? target : undefined, (asked) => loadTimelineContent(dispatch, asked));
  useNewestAnswer(isContentDue ? target : undefined, async (asked) => {
    await loadStoryVideoContent(dispatch, asked);
    return true;
  });
  useNewestAnswer(isFirstScreenAtRest || undefined, async () => {
    const outcome = await dispatch(retrieveFavouriteFoods());
    return retrieveFavouriteFoods.fulfilled.match(outcome) || undefined;
  });

  // A first try that failed is made up for by itself.
  const history = useGetTestingHistoryQuery({ dummyData: false }).currentData;
  useEffect(() => {
    if (history) dispatch(setInitialTestResultsDates(getInitialTestResultsDates(history)));
  }, [dispatch, history]);

  useEffect(() => {
    dispatch(clearInvalidDayScores());
    void setupBrazeNotifications();
    setupShakebugs();
  }, [dispatch]);

  useEffect(() => {
    if (!isFirstScreenAtRest) return;
    dispatch(communityChatEndpoints.util.prefetch('findProfile', undefined, { force: true }));
  }, [dispatch, isFirstScreenAtRest]);

  // A dozen requests: the diary asks for the day that it shows by itself.
  const isWeekDue = isFirstScreenAtRest && hasAccess;
  useEffect(() => {
    if (isWeekDue) void dispatch(addWeekToDayScores({ date: new Date(), fetchScores: true }));
  }, [dispatch, isWeekDue]);

  return null;
}
