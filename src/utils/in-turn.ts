/** The work that was added last for each key. Removed once it has ended. */
const underway = new Map<string, Promise<unknown>>();

/** Starts the work once all earlier work for the key has ended, even if that failed. */
export function inTurn<Result>(key: string, work: () => Promise<Result>): Promise<Result> {
  const result = (underway.get(key) ?? Promise.resolve()).then(work, work);
  underway.set(key, result);
  const leave = () => underway.get(key) === result && underway.delete(key);
  result.then(leave, leave);
  return result;
}
