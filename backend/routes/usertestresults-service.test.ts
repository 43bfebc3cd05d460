import { addDays } from '../rules/days.ts';
import { startTestBackend } from '../test-backend.ts';

test('a retest has no results as long as no sample was taken for it', async () => {
  const { call } = await startTestBackend();
  const testsWithResults = async (): Promise<number[]> => {
    const { body } = await call('olga', 'GET', '/gateway/usertestresults-service/public/results/me');
    return body.test_results.map(({ testing_cycle }: { testing_cycle: number }) => testing_cycle);
  };
  const daysAgo = (days: number) => addDays(new Date().toISOString().slice(0, 10), -days);
  const RETEST = '/gateway/testingcycle-service/public/config/me/olga-test-2';
  const begun = await call('olga', 'PATCH', RETEST, { test_start_date: daysAgo(40) });

  expect(begun.status).toBe(200);
  expect(await testsWithResults()).toEqual([1]);
  const sample = {
    id: 'sample',
    event_type: 'SETUP_STOOL_SAMPLE',
    measured_at: `${daysAgo(37)}T09:00:00.000Z`,
    measured_at_tz: 'UTC',
    test_configuration_id: 'olga-test-2',
  };
  const EVENTS = '/monolith/api/kiv_app/v3/participant-events/';
  expect((await call('olga', 'POST', EVENTS, sample)).status).toBe(201);
  expect(await testsWithResults()).toEqual([1, 2]);
});
