import { useEffect } from 'react';

import { useGetMembershipQuery } from '~/services/membership/endpoints';
import { setMembershipStatus } from '~/store/slices/membership';
import { useAppDispatch } from '~/store/store';

/** Loads the membership and remembers its status, also that it could not be loaded. */
export function useGetMembership() {
  const dispatch = useAppDispatch();
  const query = useGetMembershipQuery();
  const status = query.isError ? 'error' : query.data?.status;
  useEffect(() => {
    if (status) dispatch(setMembershipStatus(status));
  }, [dispatch, status]);
  return query;
}
