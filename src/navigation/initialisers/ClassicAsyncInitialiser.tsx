import { useEffect } from 'react';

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
import { clearInvalidDayScores } from '~/store/slices/journal';
import { useAppDispatch, useAppSelector } from '~/store/store';

import { useBugReportMember } from './use-bug-report-member';

const ignoreFailure = () => undefined;

/** Loads what the Classic screens expect to find, and tells the services around the app who the member is. */
export function ClassicAsyncInitialiser() {
  const dispatch = useAppDispatch();
  const username = useAppSelector(selectUsername);
  const name = useAppSelector(selectName) ?? 'unknown';
  const hasAccess = useAppSelector(selectAppAccessStatus) === 'Allow';
  const target = useAppSelector((state) => state.content.targetCMS);
  useBugReportMember({ username, name });

  useEffect(() => {
    // What was stored before stays until newer content comes.
    loadTimelineContent(dispatch, target).catch(ignoreFailure);
    loadStoryVideoContent(dispatch, target).catch(ignoreFailure);
  }, [dispatch, target]);

  useEffect(() => {
    dispatch(clearInvalidDayScores());
    void setupBrazeNotifications();
    setupShakebugs();
    void dispatch(retrieveFavouriteFoods());
    dispatch(communityChatEndpoints.util.prefetch('findProfile', undefined, { force: true }));
  }, [dispatch]);

  useEffect(() => {
    if (hasAccess) void dispatch(addWeekToDayScores({ date: new Date(), fetchScores: true }));
  }, [dispatch, hasAccess]);

  return null;
}
