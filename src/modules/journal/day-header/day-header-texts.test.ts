import { addDays, startOfToday } from 'date-fns';

import type { BlockAndDay } from '~/domain/test-programme/block-days';
import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import { findTestsOfDay } from '~/domain/test-programme/retests';
import type { Cohort } from '~/domain/test-programme/study';
import { getLocalDateFromDate } from '~/utils/dates';

import { describeDay, describeProgress, describeRetest } from './day-header-texts';

const today = startOfToday();
const place = (contentBlock: BlockAndDay['contentBlock'], dayInBlock: number | null): BlockAndDay => ({
  contentBlock,
  dayInBlock,
});

const beforeResults = { isSensorOn: true, hasSamples: true, hasPlan: false, hasResults: false };

test.each([
  [place('pre_test', null), 'LL', 'While you wait', 'Learn something new about food'],
  [place('test_day', null), 'LL', 'Next phase of your journey', 'Let’s get you set up'],
  [place('test_day', -3), 'LL', '3 days before your tests', 'Your test day is coming up'],
  [place('test_day', -1), 'NS', '1 day before your tests', 'Your test day is coming up'],
  [place('test_day', 1), 'LL', 'KIV TEST', 'Let’s do your tests'],
  [place('102', 5), 'LL', 'Today', 'Log your meals and track your blood sugar'],
  [place('102', 5), 'NS', 'Today', 'We’re analyzing your results'],
  [place('103', 30), 'UJ', 'Today', 'We’re analyzing your results'],
] as const)('the header shows the member’s progress: %j, %s', (where, cohort, title, status) => {
  expect(describeDay(where, today)).toBe(title);
  expect(describeProgress(where, { ...beforeResults, cohort })).toBe(status);
});

test('the header doesn’t mention a sensor that isn’t on, or the analysis of samples that weren’t sent', () => {
  const said = (block: BlockAndDay['contentBlock'], cohort: Cohort, known: object) =>
    describeProgress(place(block, 5), { ...beforeResults, cohort, ...known });
  expect(said('102', 'LL', { isSensorOn: false })).toBe('We’re analyzing your results');
  expect(said('102', 'LL', { isSensorOn: false, hasSamples: false })).toBe('We’re waiting for your samples');
  expect(said('102', 'NS', { hasSamples: false })).toBe('We’re waiting for your samples');
  expect(said('103', 'LL', { hasSamples: false })).toBe('We’re waiting for your samples');
});

test('the status depends on results and plan before the day, and is missing for members without a study', () => {
  const day = place('201', -2);
  expect(describeDay(day, today)).toBe('2 days until your plan');
  expect(describeProgress(day, { ...beforeResults, cohort: 'LL', hasResults: true })).toBe(
    'Your results are ready',
  );
  expect(describeProgress(day, { ...beforeResults, cohort: 'LL', hasPlan: true, hasResults: true })).toMatch(
    /day score/,
  );
  expect(describeProgress(day, beforeResults)).toBeUndefined();
});

const done = (event_type: string): ParticipantEvent => ({
  id: event_type,
  event_type,
  level: 0,
  measured_at: today.toISOString(),
  measured_at_tz: 'UTC',
  test_configuration_id: 'retest',
  created_at: today.toISOString(),
});
const surveys = [done('RETEST_CURRENT_DIET_SURVEY'), done('RETEST_HEALTH_ASSESSMENT_SURVEY')];

test('a retest of the blood alone isn’t called a gut retest', () => {
  const retest = {
    test_config_id: 'retest',
    testing_cycle: 2,
    test_start_date: getLocalDateFromDate(today),
    test_configuration_type: 'EFFICACY_GUT_RETEST_KIT_NIGHTINGALE_ONLY',
  };
  const tests = findTestsOfDay([retest], [], today);
  const texts = describeRetest({ tests, events: [], date: today, hasUnseenResults: false });
  expect(texts?.title).toBe('Day 1 · Blood retest');
});

test.each([
  ['far ahead', -7, [], 'Retest starting soon', /starts on/],
  ['tomorrow', -1, [], 'Retest starting soon', /tomorrow/],
  ['in its first days', 2, [], 'Day 2 · Gut health retest', /answers/],
  ['with the answers given', 2, surveys, 'Day 2 · Gut health retest', /^Keep logging/],
  ['on the day of the sample', 4, surveys, 'Day 4 · Gut health retest', /time for/],
  ['over', 5, surveys, undefined, undefined],
  ['without a date', undefined, [], 'Retest starting soon', /on its way/],
  ['without a date, scanned', undefined, [done('RETEST_SCANNED')], 'Ready to start?', /Choose/],
])('the header describes a retest %s', (_case, day, events, title, status) => {
  const start = day === undefined ? null : getLocalDateFromDate(addDays(today, day > 0 ? 1 - day : -day));
  const retest = {
    test_config_id: 'retest',
    testing_cycle: 2,
    test_start_date: start,
    test_configuration_type: 'GUT_RETEST_KIT',
  };
  const tests = findTestsOfDay([retest], [{ testing_cycle: 1, results: { microbiome: {} } }], today);
  const texts = describeRetest({ tests, events, date: today, hasUnseenResults: false });
  expect(texts?.title).toBe(title);
  if (status) expect(texts?.status).toMatch(status);
  expect(describeRetest({ tests, events, date: today, hasUnseenResults: true })?.title).toBe(
    'Gut health retest',
  );
});
