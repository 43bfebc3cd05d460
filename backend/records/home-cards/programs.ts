import { userPrograms } from '../../kept/own-programs.ts';
import { programStatus } from '../../rules/progress/program-progress.ts';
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

const findWith = (c: CardContext, kind: Kind, ...wanted: ReturnType<typeof statusOf>[]) =>
  programs.find((one) => kindOf(one) === kind && wanted.includes(statusOf(c, one)));

/** Whether the member is in the programme or has finished it, maybe in another version. */
const hasBegun = (c: CardContext, { internalId }: Program) =>
  programs.some(
    (one) =>
      one.internalId === internalId &&
      ['IN_PROGRESS', 'COMPLETED'].includes(statusOf(c, one) ?? 'NOT_STARTED'),
  );

/**
 * Returns the programme that the member was invited to, otherwise the first one that they haven’t begun or
 * have quit.
 */
const findNext = (c: CardContext, kind: Kind) =>
  findWith(c, kind, 'NOT_STARTED') ?? programs.find((one) => kindOf(one) === kind && !hasBegun(c, one));

/** Returns the programme that the member is in, otherwise one that they have finished. */
const findBegun = (c: CardContext, kind: Kind) =>
  findWith(c, kind, 'IN_PROGRESS') ?? findWith(c, kind, 'COMPLETED');

export const invitationCard =
  (kind: Kind) =>
  (c: CardContext): CardContent => {
    const program = findNext(c, kind);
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
    const program = findBegun(c, kind);
    return { payload: { userProgramId: program && ownOf(c, program)?.id } };
  };

/**
 * Returns the names of the cards for the programmes that the member has begun or is invited to. After the
 * foundations programme, offers the next one without an invitation.
 */
export function programCardNames(c: CardContext): string[] {
  const names = [];
  if (findWith(c, 'foundations', 'NOT_STARTED')) names.push('KIV_FOUNDATIONS_PROGRAM_NOT_STARTED');
  if (findBegun(c, 'foundations')) names.push('KIV_FOUNDATIONS_PROGRAM_STARTED');

  const mayGoOn = findWith(c, 'foundations', 'COMPLETED') ?? findWith(c, 'others', 'NOT_STARTED');
  if (mayGoOn && findNext(c, 'others') && !findWith(c, 'others', 'IN_PROGRESS'))
    names.push('GUT_HEALTH_PROGRAM_NOT_STARTED_V2');
  else if (findBegun(c, 'others')) names.push('GUT_HEALTH_PROGRAM_STARTED');
  return names;
}
