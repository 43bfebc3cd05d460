import type { ServerProgram } from '~/services/programs/types';

export function getPhaseColor(phase: string | undefined) {
  if (phase === 'DELETED') return 'textFailure';
  return phase === 'LIVE' ? 'textSuccess' : 'textPrimary';
}

/**
 * Sorts programmes by phase. Those without a phase come next, deleted ones last. Programmes with the same
 * phase keep their order.
 */
export const sortByPhase = (programs: readonly ServerProgram[]): ServerProgram[] =>
  [...programs].sort(
    (one, other) => groupOf(one) - groupOf(other) || (one.phase ?? '').localeCompare(other.phase ?? ''),
  );

function groupOf({ phase }: ServerProgram): number {
  if (phase === 'DELETED') return 2;
  return phase ? 0 : 1;
}
