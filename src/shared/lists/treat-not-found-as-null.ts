import { isNotFound } from '~/services/base/fetch-error';

import type { Query } from './Loaded';

/** Treats a 404 response as data: `currentData` is null if the item doesn't exist, or was deleted. */
export const treatNotFoundAsNull = <Data>({
  currentData,
  error,
  ...query
}: Query<Data>): Query<Data | null> =>
  isNotFound(error) ? { ...query, currentData: null } : { ...query, currentData, error };
