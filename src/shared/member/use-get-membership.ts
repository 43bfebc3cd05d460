import { useEffect } from 'react';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { useGetMembershipQuery } from '~/services/membership/endpoints';
import { setMembershipStatus } from '~/store/slices/membership';
import { useAppDispatch } from '~/store/store';

/** Loads the membership and saves its status in the store, or `error` if the request fails. */
export function useGetMembership() {
  const dispatch = useAppDispatch();
  const query = useGetMembershipQuery();
  // The member may have cancelled on another phone in the meantime.
  useAppStateEffect({ onForeground: () => void query.refetch() });
  const status = query.isError ? 'error' : query.data?.status;
  useEffect(() => {
    if (status) dispatch(setMembershipStatus(status));
  }, [dispatch, status]);
  return query;
}
