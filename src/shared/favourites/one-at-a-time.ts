const atWork = new Set<string>();

/** Does the work unless some is under way for that id: a second press is left out, whatever heart it comes from. */
export async function oneAtATime<Result>(
  id: string,
  work: () => Promise<Result>,
): Promise<Result | undefined> {
  if (atWork.has(id)) return undefined;
  atWork.add(id);
  try {
    return await work();
  } finally {
    atWork.delete(id);
  }
}
