import { canChangeMicrobiomeRetestStartDate } from '~/domain/test-programme/task-edit-rules';
import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import type { Membership } from '~/services/membership/types';

import { getEditDaysLeft } from './days-left';
import { describeMembershipStatus } from './membership-status';

test.each([
  [5, -5, 15],
  [0, 1, 10],
  [-9, 10, 1],
  [-10, 11, undefined],
  [-30, 31, undefined],
  [-1, null, undefined],
])('%i days before the test (study day %s) leave %s days to change answers', (until, studyDay, left) => {
  expect(getEditDaysLeft(until, studyDay)).toBe(left);
});

test.each([
  [{ status: 'active' }, 'Active', false],
  [{ status: 'active', cancellation_date: '2025-03-05' }, 'Ends on 5 Mar 2025', true],
  [{ status: 'unpaid' }, 'Payment issue', true],
  [{ status: 'ended' }, undefined, false],
])('the membership %j is described as %s', (membership, statusKey, textAlertStatus) => {
  expect(describeMembershipStatus(membership as Membership)).toEqual({ statusKey, textAlertStatus });
});

test.each([
  ['GUT_RETEST_KIT', 'SETUP_STOOL_SAMPLE', false],
  ['GUT_RETEST_KIT', 'DO_BLOOD_TEST_RESEARCH', true],
  ['EFFICACY_GUT_RETEST_KIT', 'DO_BLOOD_TEST_RESEARCH', false],
  ['EFFICACY_GUT_RETEST_KIT_NIGHTINGALE_ONLY', 'SETUP_STOOL_SAMPLE', true],
  ['FIRST_TEST', 'NOTHING', false],
])('the start of a %s after %s can be changed: %s', (test_configuration_type, event_type, canMove) => {
  const retest = { test_config_id: 'second', test_configuration_type };
  const events = [
    { event_type: 'SETUP_STOOL_SAMPLE', test_configuration_id: null },
    { event_type, test_configuration_id: 'second' },
  ] as ParticipantEvent[];
  expect(canChangeMicrobiomeRetestStartDate(events, retest)).toBe(canMove);
});
