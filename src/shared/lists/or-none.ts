import { isNotFound } from '~/services/base/fetch-error';

import type { Query } from './Loaded';

/** For what may not exist, or no longer: that the service doesn't know it is an answer, also where it was known before. */
export const orNone = <Data>({ currentData, error, ...query }: Query<Data>): Query<Data | null> =>
  isNotFound(error) ? { ...query, currentData: null } : { ...query, currentData, error };
