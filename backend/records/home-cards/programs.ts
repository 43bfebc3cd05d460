import { userPrograms } from '../../kept/own-programs.ts';
import { programStatus } from '../../rules/program-progress.ts';
import { programs, type Program } from '../../tables/programs.ts';
import type { CardContent, CardContext } from './index.ts';

type Kind = 'foundations' | 'others';

const kindOf = ({ internalId }: Program): Kind =>
  internalId === 'kiv_foundations' ? 'foundations' : 'others';

const ownOf = ({ var: { database, member } }: CardContext, { id: programId }: Program) =>
  userPrograms(database)
    .all({ username: member.id })
    .find((one) => one.programId === programId);

export const invitationCard = (kind: Kind) => (): CardContent => {
  const program = programs.find((one) => kindOf(one) === kind);
  return {
    payload: {
      programId: program?.id,
      programInternalId: program?.internalId,
      programVersion: program?.version,
    },
  };
};

export const startedCard =
  (kind: Kind) =>
  (c: CardContext): CardContent => {
    const own = programs.filter((one) => kindOf(one) === kind).flatMap((one) => ownOf(c, one) ?? []);
    return { payload: { userProgramId: own.find(({ startedAt }) => startedAt)?.id } };
  };

/** The programme that the member is in, or invited to. Who has finished the foundations is offered the next one. */
export function programCardNames(c: CardContext): string[] {
  const statusOf = (program: Program) => {
    const own = ownOf(c, program);
    return own && programStatus(program, own);
  };
  const statuses = (kind: Kind) => programs.filter((one) => kindOf(one) === kind).map(statusOf);
  const [foundations] = statuses('foundations');
  const hasBegunAnother = statuses('others').some((one) => one === 'IN_PROGRESS' || one === 'COMPLETED');
  return [
    ...(foundations === 'NOT_STARTED' ? ['KIV_FOUNDATIONS_PROGRAM_NOT_STARTED'] : []),
    ...(foundations === 'IN_PROGRESS' || foundations === 'COMPLETED'
      ? ['KIV_FOUNDATIONS_PROGRAM_STARTED']
      : []),
    ...(hasBegunAnother ? ['GUT_HEALTH_PROGRAM_STARTED'] : []),
    ...(foundations === 'COMPLETED' ? ['GUT_HEALTH_PROGRAM_NOT_STARTED_V2'] : []),
  ];
}
