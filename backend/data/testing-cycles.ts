import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';

import type { MembersOnly } from '../request.ts';
import { dayOf } from '../rules/days.ts';
import { testingCyclesOf, type TestingCycle } from '../rules/testing-cycles.ts';
import { participantEvents } from './participant-events.ts';
import { retestStarts } from './retest-starts.ts';

/** The member’s test kits, the first one first. */
export function ownTestingCycles({ database, clock, member }: MembersOnly['Variables']): TestingCycle[] {
  const retestOf = (configId: string) => ({
    startAt: retestStarts(database).get(configId)?.startAt,
    hasStoolSample:
      participantEvents(database).count({
        username: member.id,
        event_type: ParticipantEventKey.TaskDoGutHealthTest,
        test_configuration_id: configId,
      }) > 0,
  });
  return testingCyclesOf(member, retestOf, dayOf(clock.now(), 'UTC'));
}
