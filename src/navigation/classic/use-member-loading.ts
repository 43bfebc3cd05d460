import { useEffect, useState } from 'react';

import { getParticipantEvents } from '~/services/journal/participant-event-thunks';
import { reloadTestingHistory } from '~/shared/member/reload-testing-history';
import { selectIsMemberKnown } from '~/shared/member/is-member-known';
import { reloadProfile } from '~/shared/member/member-thunks';
import { setAppReady } from '~/store/slices/app';
import { useAppDispatch, type AppThunk } from '~/store/store';
import { within } from '~/utils/within';

/**
 * How long to wait for the member's data. `known` applies if the phone already has saved data, with which the
 * member can go on. Data that arrives later is still saved.
 */
const LONGEST_WAIT_MS = { known: 5000, unknown: 20_000 };

/** Updates the member's data. If a request fails, the saved data stays. */
const loadMember = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const loads = [dispatch(reloadProfile()), dispatch(getParticipantEvents()), reloadTestingHistory(dispatch)];
  const longestWait = LONGEST_WAIT_MS[selectIsMemberKnown(getState()) ? 'known' : 'unknown'];
  await within(longestWait, Promise.allSettled(loads));
  dispatch(setAppReady());
};

export function useMemberLoading() {
  const dispatch = useAppDispatch();
  const [isLoading, setIsLoading] = useState(true);

  useEffect(() => {
    if (isLoading) void dispatch(loadMember()).then(() => setIsLoading(false));
  }, [dispatch, isLoading]);

  return { isLoading, loadAgain: () => setIsLoading(true) };
}
