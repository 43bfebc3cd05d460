/** The last work for each key that is under way. */
const underway = new Map<string, Promise<unknown>>();

/** Does the work once all that was begun for the key before has ended, whatever came of it. */
export function inTurn<Result>(key: string, work: () => Promise<Result>): Promise<Result> {
  const result = (underway.get(key) ?? Promise.resolve()).then(work, work);
  underway.set(key, result);
  const leave = () => underway.get(key) === result && underway.delete(key);
  result.then(leave, leave);
  return result;
}
