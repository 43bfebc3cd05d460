const atWork = new Set<string>();

/**
 * Runs `work`, unless other work for this `id` is still running. A second press is ignored, even on another
 * heart of the same item.
 */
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
