import type { MembersOnly } from '../request.ts';
import { dayOf } from '../rules/days.ts';
import { testingCyclesOf, type TestingCycle } from '../rules/testing-cycles.ts';
import { retestStarts } from './retest-starts.ts';

/** The member’s test kits, the first one first. */
export const ownTestingCycles = ({ database, clock, member }: MembersOnly['Variables']): TestingCycle[] =>
  testingCyclesOf(member, (id) => retestStarts(database).get(id)?.startAt, dayOf(clock.now(), 'UTC'));
