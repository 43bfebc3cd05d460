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

/** Loads the data that the Classic screens need, and tells external services who the member is. */
export function ClassicAsyncInitialiser({ isFirstScreenAtRest }: { isFirstScreenAtRest: boolean }) {
  const dispatch = useAppDispatch();
  const username = useAppSelector(selectUsername);
  const name = useAppSelector(selectName) ?? 'unknown';
  const hasAccess = useAppSelector(selectAppAccessStatus) === 'Allow';
  const target = useAppSelector((state) => state.content.targetCMS);
  useBugReportMember({ username, name });

  const { getState } = useStore<RootState>();
  // Whether no content is saved yet. The first screen needs it, so in this case it loads at once.
  const [isContentMissing] = useState(() => TimelineContentSelectors.selectTotal(getState()) === 0);
  const isContentDue = isFirstScreenAtRest || isContentMissing;
  // Saved content stays until newer content arrives. Failed requests are repeated later.
  useNewestAnswer(isContentDue ? target : undefined, (asked) => loadTimelineContent(dispatch, asked));
  useNewestAnswer(isContentDue ? target : undefined, async (asked) => {
    await loadStoryVideoContent(dispatch, asked);
    return true;
  });
  useNewestAnswer(isFirstScreenAtRest || undefined, async () => {
    const outcome = await dispatch(retrieveFavouriteFoods());
    return retrieveFavouriteFoods.fulfilled.match(outcome) || undefined;
  });

  // If this request fails, it is repeated automatically.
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

  // This takes a dozen requests, so it can wait. The diary loads the day that it shows by itself.
  const isWeekDue = isFirstScreenAtRest && hasAccess;
  useEffect(() => {
    if (isWeekDue) void dispatch(addWeekToDayScores({ date: new Date(), fetchScores: true }));
  }, [dispatch, isWeekDue]);

  return null;
}
