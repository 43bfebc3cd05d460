import { isPlainObject } from '@reduxjs/toolkit';

type Fields = Record<string, unknown>;

/**
 * Whether the value contains `ids` and `entities`. These must match each other, so they are never merged
 * separately.
 */
const isSetOfRecords = (value: Fields) => 'ids' in value && 'entities' in value;

/** Returns `saved` with all changes between `before` and `now`, field by field. */
export function mergeChanges(saved: unknown, before: unknown, now: unknown): unknown {
  if (now === before) return saved;
  if (!isPlainObject(saved) || !isPlainObject(before) || !isPlainObject(now)) return now;
  const [earlier, present] = [before as Fields, now as Fields];
  if (isSetOfRecords(present)) return now;
  const result: Fields = { ...saved };
  for (const name of Object.keys(earlier)) if (!(name in present)) delete result[name];
  for (const [name, value] of Object.entries(present)) {
    if (value !== earlier[name]) result[name] = mergeChanges(result[name], earlier[name], value);
  }
  return result;
}
