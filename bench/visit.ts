import type { Scope } from '../e2e/support/app.ts';

/**
 * Runs a measurement that uses the helpers of the journeys. Afterwards, closes everything that these have
 * opened.
 */
export async function visit<Result>(measure: (scope: Scope) => Promise<Result>): Promise<Result> {
  const ends: (() => unknown)[] = [];
  try {
    return await measure({ after: (end) => ends.push(end), isMoving: true });
  } finally {
    for (const end of ends) await end();
  }
}
