/**
 * Works something out once for each thing and keeps it, for as long as the thing is there. It must not change: foods and
 * recipes of the catalogue never do.
 */
export function oncePer<Thing extends object, Result>(
  work: (thing: Thing) => Result,
): (thing: Thing) => Result {
  const known = new WeakMap<Thing, { result: Result }>();
  return (thing) => {
    const kept = known.get(thing) ?? { result: work(thing) };
    known.set(thing, kept);
    return kept.result;
  };
}
