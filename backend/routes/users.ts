import { z } from 'zod';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import type { Study as StudyRecord } from '~/domain/test-programme/study';
import type { usersApi } from '~/services/monolith/users';

import type { AnswerTo } from '../answers.ts';
import { proofForSupportChat } from '../identity/tokens.ts';
import { transaction } from '../kept/database.ts';
import { members, type Member } from '../kept/members.ts';
import { mayEnter } from '../kept/memberships.ts';
import { recordChoice } from '../kept/participant-events.ts';
import { ownKitDelivery, ownResultsDay } from '../kept/testing-cycles.ts';
import { checkTestCanMove } from '../kept/what-stays.ts';
import { refuse } from '../refusals.ts';
import { createService, readBody } from '../request.ts';
import { addDays } from '../rules/days.ts';
import { testDayOf, type Study } from '../rules/test-programme/study.ts';
import { boxBarcodeOf, kitOf } from '../rules/test-programme/testing-cycles.ts';
import { day } from '../times.ts';

/** The Classic member's profile and study. */
export const usersService = createService();

usersService.get('/me', (c): AnswerTo<typeof usersApi, 'getProfile'> => {
  const { database, member } = c.var;
  return c.json({
    ...profileOf(member, ownResultsDay(c.var)),
    app_access_status: mayEnter(c.var) ? 'Allow' : 'Deny',
    intercom_user_hash_android: proofForSupportChat(database, member.id),
  });
});

usersService.get('/libre', (c): AnswerTo<typeof usersApi, 'userLibreLinkInfo'> =>
  c.json(c.var.member.study?.sensorAccount ?? null),
);

usersService.post('/test_start_date', async (c): Promise<AnswerTo<typeof usersApi, 'updateUserTestDate'>> => {
  const { start_date: startAt } = await readBody(c, z.object({ start_date: day }));
  const { database, member } = c.var;
  if (!member.study) return refuse(409, 'Only members taking the test can choose a test day.');
  if (!ownKitDelivery(c.var).deliveredAt)
    return refuse(400, 'You can’t start a test before your kit arrives.');
  checkTestCanMove(c.var);
  const study = { ...member.study, startAt };
  transaction(database, () => {
    members(database).update(member.id, { study });
    // Members scan their kit before they choose a day, so the scan is recorded, too.
    for (const event_type of [ParticipantEventKey.BoxScanned, ParticipantEventKey.TaskSelectStartDate])
      recordChoice(c.var, { event_type, test_configuration_id: null });
  });
  return c.json(studyRecordOf(member.id, study));
});

const USER_TYPES = { ANON: 'free_user', FREE: 'free_user', PREMIUM: 'product', STAFF: 'tester' } as const;

const SEX_CODES = { male: 'M', female: 'F' };

function profileOf(member: Member, resultsDay: string | undefined) {
  return {
    username: member.id,
    first_name: member.firstName,
    last_name: member.lastName,
    email: member.email,
    user_type: USER_TYPES[member.role],
    sex: member.sex && SEX_CODES[member.sex],
    date_of_birth: member.dateOfBirth,
    results_shipped_at: resultsDay,
    plans: resultsDay ? [{ start_date: resultsDay }] : [],
    studies: member.study ? [studyRecordOf(member.id, member.study)] : [],
    tags: [],
  };
}

function studyRecordOf(username: string, study: Study): StudyRecord {
  const date = testDayOf(study);
  return {
    study: study.type,
    cohort: study.cohort,
    country: study.country,
    start_at: study.startAt,
    end_at: addDays(date, 13),
    set_meal_type: study.setMealType,
    cgm_sensor_type: study.sensor,
    barcode: boxBarcodeOf(kitOf(username, 1)),
    breakfast_time: '08:00:00',
    // Members eat breakfast, fast for four hours, eat lunch, fast for two more hours, and then take the blood
    // test. Only the research test (`NIGHTINGALE`) is taken on an empty stomach.
    set_meals: [
      { date, set_meal_type: 'b', set_meal_context_type: 'BREAKFAST_0', fasting_period: 240 },
      { date, set_meal_type: 'l', set_meal_context_type: 'LUNCH_240_POST_BREAKFAST', fasting_period: 120 },
    ],
    blood_tests: study.bloodTests.map((type) => ({
      date,
      time_after_breakfast: type === 'NIGHTINGALE' ? 0 : 360,
      blood_test_type: type,
    })),
  };
}
