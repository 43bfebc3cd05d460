import { useEffect, useState } from 'react';

import { getParticipantEvents } from '~/services/journal/participant-event-thunks';
import { reloadTestingHistory } from '~/shared/member/reload-testing-history';
import { selectIsMemberKnown } from '~/shared/member/is-member-known';
import { reloadProfile } from '~/shared/member/member-thunks';
import { setAppReady } from '~/store/slices/app';
import { useAppDispatch, type AppThunk } from '~/store/store';
import { within } from '~/utils/within';

/** On a connection that hardly moves, the member goes on with what is stored; what still comes is stored then. */
const LONGEST_WAIT_MS = { known: 5000, unknown: 20_000 };

/** Brings the member's data up to date. A load that fails leaves what is stored. */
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
