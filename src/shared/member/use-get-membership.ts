import { useEffect } from 'react';

import { useGetMembershipQuery } from '~/services/membership/endpoints';
import { setMembershipStatus } from '~/store/slices/membership';
import { useAppDispatch, useAppSelector } from '~/store/store';

/**
 * Loads the membership and remembers its status, also that it could not be loaded: a screen that could do
 * without it then doesn't ask again until another screen has succeeded.
 */
export function useGetMembership(skipAfterError = false) {
  const dispatch = useAppDispatch();
  const storedStatus = useAppSelector((state) => state.membership.membershipStatus);
  const skip = skipAfterError && storedStatus === 'error';
  const { data, isLoading, isError } = useGetMembershipQuery(undefined, { skip });

  const status = isError ? 'error' : data?.status;
  useEffect(() => {
    if (status) dispatch(setMembershipStatus(status));
  }, [dispatch, status]);

  return { data: skip ? undefined : data, isLoading, isError };
}
