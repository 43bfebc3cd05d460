/**
 * Returns a function that calculates a result once for each object, and caches it. Only use it for objects
 * that don't change, such as the foods and recipes of the catalogue.
 */
export function cachePerObject<Thing extends object, Result>(
  work: (thing: Thing) => Result,
): (thing: Thing) => Result {
  const known = new WeakMap<Thing, { result: Result }>();
  return (thing) => {
    const kept = known.get(thing) ?? { result: work(thing) };
    known.set(thing, kept);
    return kept.result;
  };
}
