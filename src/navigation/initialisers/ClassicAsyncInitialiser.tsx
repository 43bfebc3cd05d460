import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';

import { setupBrazeNotifications } from '~/analytics/setup-braze-notifications';
import { communityChatEndpoints } from '~/services/community-chat/endpoints';
import { addWeekToDayScores } from '~/services/journal/journal-thunks';
import { retrieveFavouriteFoods } from '~/shared/favourites/favourite-food-thunks';
import {
  loadStoryVideoContent,
  loadTimelineContent,
} from '~/shared/test-programme/timeline/load-programme-content';
import { setupShakebugs } from '~/shared/support/shakebugs';
import { selectAppAccessStatus, selectName, selectUsername } from '~/store/slices/auth-selectors';
import { TimelineContentSelectors } from '~/store/slices/content';
import { clearInvalidDayScores } from '~/store/slices/journal';
import type { RootState } from '~/store/root-reducer';
import { useAppDispatch, useAppSelector } from '~/store/store';

import { useBugReportMember } from './use-bug-report-member';

const ignoreFailure = () => undefined;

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
  useEffect(() => {
    if (!isContentDue) return;
    // What was stored before stays until newer content comes.
    loadTimelineContent(dispatch, target).catch(ignoreFailure);
    loadStoryVideoContent(dispatch, target).catch(ignoreFailure);
  }, [dispatch, target, isContentDue]);

  useEffect(() => {
    dispatch(clearInvalidDayScores());
    void setupBrazeNotifications();
    setupShakebugs();
  }, [dispatch]);

  useEffect(() => {
    if (!isFirstScreenAtRest) return;
    dispatch(communityChatEndpoints.util.prefetch('findProfile', undefined, { force: true }));
    void dispatch(retrieveFavouriteFoods());
  }, [dispatch, isFirstScreenAtRest]);

  // A dozen requests: the diary asks for the day that it shows by itself.
  const isWeekDue = isFirstScreenAtRest && hasAccess;
  useEffect(() => {
    if (isWeekDue) void dispatch(addWeekToDayScores({ date: new Date(), fetchScores: true }));
  }, [dispatch, isWeekDue]);

  return null;
}
