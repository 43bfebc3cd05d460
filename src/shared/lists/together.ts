import type { Query } from './Loaded';

/** Combines queries whose responses are only useful together. */
export function together<Answers extends object>(queries: {
  [Name in keyof Answers]: Query<Answers[Name]>;
}): Query<Answers> {
  const named = Object.entries<Query<unknown>>(queries);
  const all = named.map(([, query]) => query);
  const failed = all.filter(({ error }) => error !== undefined);
  return {
    currentData: all.every(({ currentData }) => currentData !== undefined)
      ? (Object.fromEntries(named.map(([name, { currentData }]) => [name, currentData])) as Answers)
      : undefined,
    isFetching: all.some(({ isFetching }) => isFetching),
    isUninitialized: all.some(({ isUninitialized }) => isUninitialized),
    error: failed[0]?.error,
    refetch: () => failed.forEach(({ refetch }) => refetch()),
  };
}
