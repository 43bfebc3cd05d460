import type { ProgramStatus } from '~/domain/programs/program-types';

export const FOUNDATIONS = { internalId: 'kiv_foundations', version: '3.8' } as const;

interface UserProgram {
  status: ProgramStatus;
  program: { internal_id: string };
}

const isUnderWay = ({ status }: UserProgram) => status === 'IN_PROGRESS' || status === 'COMPLETED';

/** The programme is for those who are in no other one, and new to it or back after they quit. */
export function shouldInviteToFoundations(programs: readonly UserProgram[]): boolean {
  if (programs.length === 0) return true;
  const foundations = programs.find(({ program }) => program.internal_id === FOUNDATIONS.internalId);
  return !programs.some(isUnderWay) && foundations?.status === 'QUIT';
}
