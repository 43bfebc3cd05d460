import type { UnknownAction } from '@reduxjs/toolkit';
import type { CombinedState } from '@reduxjs/toolkit/query';

import { stateRestored } from '~/utils/state-restored';

/**
 * Returns the saved responses and tags of a client when the saved state is restored. Returns `undefined` if
 * the client's cache isn't saved.
 */
export function readSavedCache<ReducerPath extends string, TagType extends string>(
  action: UnknownAction,
  { reducerPath }: { reducerPath: ReducerPath },
) {
  type Cache = CombinedState<Record<string, never>, TagType, ReducerPath>;
  const saved = stateRestored.match(action) && (action.payload[reducerPath] as Partial<Cache> | undefined);
  if (!saved) return undefined;
  const { queries, provided } = saved;
  return { queries: queries ?? {}, provided: provided ?? { tags: {}, keys: {} }, mutations: {} } as Cache;
}
