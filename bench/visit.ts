import type { Scope } from '../e2e/support/app.ts';

/** Lets a measurement go the ways of the journeys, and ends all that they start. */
export async function visit<Result>(measure: (scope: Scope) => Promise<Result>): Promise<Result> {
  const ends: (() => unknown)[] = [];
  try {
    return await measure({ after: (end) => ends.push(end), isMoving: true });
  } finally {
    for (const end of ends) await end();
  }
}
