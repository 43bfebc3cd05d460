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

const statusOf = (c: CardContext, program: Program) => {
  const own = ownOf(c, program);
  return own && programStatus(program, own);
};

/** Whoever was invited to none of the kind is offered its first. */
export const invitationCard =
  (kind: Kind) =>
  (c: CardContext): CardContent => {
    const ofKind = programs.filter((one) => kindOf(one) === kind);
    const program = ofKind.find((one) => statusOf(c, one) === 'NOT_STARTED') ?? ofKind[0];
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
  const statuses = (kind: Kind) =>
    programs.filter((one) => kindOf(one) === kind).map((one) => statusOf(c, one));
  const [foundations] = statuses('foundations');
  const others = statuses('others');
  const hasBegunAnother = others.some((one) => one === 'IN_PROGRESS' || one === 'COMPLETED');
  return [
    ...(foundations === 'NOT_STARTED' ? ['KIV_FOUNDATIONS_PROGRAM_NOT_STARTED'] : []),
    ...(foundations === 'IN_PROGRESS' || foundations === 'COMPLETED'
      ? ['KIV_FOUNDATIONS_PROGRAM_STARTED']
      : []),
    ...(hasBegunAnother ? ['GUT_HEALTH_PROGRAM_STARTED'] : []),
    ...(foundations === 'COMPLETED' || others.includes('NOT_STARTED')
      ? ['GUT_HEALTH_PROGRAM_NOT_STARTED_V2']
      : []),
  ];
}
