import { z } from 'zod';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import type { testingCycleEndpoints } from '~/services/testing-cycle/endpoints';

import type { AnswerTo } from '../answers.ts';
import { transaction } from '../kept/database.ts';
import { timeZoneOfMember } from '../kept/member-days.ts';
import { recordChoice } from '../kept/participant-events.ts';
import { retestStarts } from '../kept/retest-starts.ts';
import { ownTestingCycles } from '../kept/testing-cycles.ts';
import { checkRetestCanMove } from '../kept/what-stays.ts';
import { found } from '../refusals.ts';
import { createService, readBody } from '../request.ts';
import { toLocalDay } from '../rules/days.ts';
import { boxBarcodeOf, hasStoolTube, type TestingCycle } from '../rules/test-programme/testing-cycles.ts';
import { day, instant } from '../times.ts';

/** The member's test kits, and the day on which each test begins. */
export const testingCycleService = createService();

const isRetest = ({ number }: TestingCycle) => number > 1;

const configurationRecord = ({ configId, number, startAt, kit, serial }: TestingCycle) => ({
  test_config_id: configId,
  testing_cycle: number,
  test_start_date: startAt ?? null,
  test_configuration_type: kit,
  barcode: boxBarcodeOf({ serial, number }),
  identifiers: {
    STOOL: hasStoolTube(kit) ? `${serial}-STOOL1` : undefined,
    BLOOD: number === 1 ? serial : undefined,
  },
});

/** Returns only the retests. The app finds the first test in the member’s profile. */
testingCycleService.get(
  '/public/config/me/latest',
  (c): AnswerTo<typeof testingCycleEndpoints, 'getLatestTestConfig'> =>
    c.json({ test_configurations: ownTestingCycles(c.var).filter(isRetest).map(configurationRecord) }),
);

testingCycleService.get(
  '/public/config/me',
  (c): AnswerTo<typeof testingCycleEndpoints, 'getFullTestConfigurations'> =>
    c.json({ test_configurations: ownTestingCycles(c.var).map(configurationRecord) }),
);

testingCycleService.patch(
  '/public/config/me/:id',
  async (c): Promise<AnswerTo<typeof testingCycleEndpoints, 'patchTestConfig'>> => {
    const change = await readBody(c, z.object({ test_start_date: z.union([instant, day]) }));
    const findRetest = () => {
      const retests = ownTestingCycles(c.var).filter(isRetest);
      return found(
        retests.find(({ configId }) => configId === c.req.param('id')),
        'retest',
      );
    };
    const retest = findRetest();
    checkRetestCanMove(c.var, retest);
    const { configId } = retest;
    const { database, member } = c.var;
    // Saves a date instead of a time, so that the day stays the same if the member travels.
    const startAt = toLocalDay(change.test_start_date, timeZoneOfMember(database, member.id));
    transaction(database, () => {
      retestStarts(database).save({ id: configId, username: member.id, startAt });
      recordChoice(c.var, {
        event_type: ParticipantEventKey.RetestMicrobiomeSelectStartDate,
        test_configuration_id: configId,
      });
    });
    return c.json(configurationRecord(findRetest()));
  },
);
