import { useEffect } from 'react';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { useGetMembershipQuery } from '~/services/membership/endpoints';
import { setMembershipStatus } from '~/store/slices/membership';
import { useAppDispatch } from '~/store/store';

/** Loads the membership and remembers its status, also that it could not be loaded. */
export function useGetMembership() {
  const dispatch = useAppDispatch();
  const query = useGetMembershipQuery();
  // They may have cancelled it on another phone since.
  useAppStateEffect({ onForeground: () => void query.refetch() });
  const status = query.isError ? 'error' : query.data?.status;
  useEffect(() => {
    if (status) dispatch(setMembershipStatus(status));
  }, [dispatch, status]);
  return query;
}
