import { isPlainObject } from '@reduxjs/toolkit';

type Fields = Record<string, unknown>;

const areAlike = (one: unknown, other: unknown) =>
  Array.isArray(one) ? Array.isArray(other) : isPlainObject(one) && isPlainObject(other);

/**
 * Returns `now`, but reuses all parts of `earlier` that are equal. If nothing has changed, returns `earlier`
 * itself. RTK Query has a similar function, but is loaded only after the first screen.
 */
export function keepUnchanged<Value>(earlier: unknown, now: Value): Value {
  if (earlier === now || !areAlike(earlier, now)) return now;
  const before = earlier as Fields;
  const fields = Object.entries(now as Fields);
  const kept: Fields = Array.isArray(now) ? ([] as unknown as Fields) : {};
  let isSame = fields.length === Object.keys(before).length;
  for (const [name, value] of fields) {
    kept[name] = keepUnchanged(before[name], value);
    isSame &&= name in before && Object.is(before[name], kept[name]);
  }
  return (isSame ? earlier : kept) as Value;
}
