import type { ProgramStatus } from '~/domain/programs/program-types';

export const FOUNDATIONS = { internalId: 'kiv_foundations', version: '3.8' } as const;

interface UserProgram {
  status: ProgramStatus;
  program: { internal_id: string };
}

const isUnderWay = ({ status }: UserProgram) => status === 'IN_PROGRESS' || status === 'COMPLETED';

/**
 * Whether to invite the member to the Foundations programme. True if they have no programmes, or if they have
 * quit Foundations and haven't started another one.
 */
export function shouldInviteToFoundations(programs: readonly UserProgram[]): boolean {
  if (programs.length === 0) return true;
  const foundations = programs.find(({ program }) => program.internal_id === FOUNDATIONS.internalId);
  return !programs.some(isUnderWay) && foundations?.status === 'QUIT';
}
