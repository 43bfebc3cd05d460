import { startTestBackend } from '../test-backend.ts';

const MONOLITH = '/monolith/api/kiv_app/v3';
const PROGRAMS = '/gateway/program-service/public';

// The app also reports these actions in a second request, but may be closed before it can.

test('a saved recipe and a logged meal count for their challenges once, even if the app doesn’t report them', async () => {
  const { call } = await startTestBackend();
  const [{ id: programId }] = (await call('rosa', 'GET', `${PROGRAMS}/user-programs`)).body;
  const begin = async (level: number, name: string) => {
    for (let task = 1; ; task += 1) {
      const path = `${PROGRAMS}/user-program/fast-forward-until/${programId}?level=${level}&task=${task}`;
      const { levels } = (await call('rosa', 'POST', path)).body;
      const tasks = levels.flatMap((one: { tasks: object[] }) => one.tasks);
      const active = tasks.find(({ status }: { status: string }) => status === 'IN_PROGRESS');
      if (active.task.name === name) return active.id as string;
    }
  };
  const countedFor = async (taskId: string) => {
    const { levels } = (await call('rosa', 'GET', `${PROGRAMS}/user-program/${programId}`)).body;
    const tasks = levels.flatMap((one: { tasks: object[] }) => one.tasks);
    return tasks.find(({ id }: { id: string }) => id === taskId).progress.current;
  };
  const tell = (user_task_id: string, item_id: string) =>
    call('rosa', 'PATCH', `${PROGRAMS}/user-program/${programId}`, {
      user_task_completion: { user_task_id, item_id, timestamp: new Date().toISOString() },
    });

  const logging = await begin(1, 'Log your meals for a week');
  const servings = [{ food: { id: 'kale' }, quantity: 100, unit: 'g' }];
  await call('rosa', 'POST', `${MONOLITH}/meals`, {
    id: 'lunch',
    meal_type: 'Lunch',
    start_at: new Date().toISOString(),
    start_at_tz: 'UTC',
    dishes: [{ id: 'dish', serves: 1, serves_eaten: 1, servings }],
  });
  expect(await countedFor(logging)).toBe(1);
  expect((await tell(logging, 'lunch')).status).toBe(200);
  expect(await countedFor(logging)).toBe(1);

  const saving = await begin(2, 'Save a colourful recipe');
  const path = '/gateway/recipe-service/public/recipes/three-bean-chilli/favourite';
  const { id } = (await call('rosa', 'POST', path)).body;
  expect(await countedFor(saving)).toBe(1);
  expect((await tell(saving, id)).status).toBe(200);
});

test('choosing a start date creates one event, whether or not the app reports it, too', async () => {
  const { call } = await startTestBackend();
  const choose = (start_date: string) =>
    call('petra', 'POST', `${MONOLITH}/users/test_start_date`, { start_date });
  const choices = async () =>
    (await call('petra', 'GET', `${MONOLITH}/participant-events`)).body.results.filter(
      ({ event_type }: { event_type: string }) => event_type === 'SELECT_START_DATE',
    );
  expect(await choices()).toEqual([]);
  expect((await choose('2027-03-01')).status).toBe(200);
  const [choice] = await choices();

  const measured_at = '2027-02-20T10:00:00Z';
  const told = { id: 'told', event_type: 'SELECT_START_DATE', measured_at, measured_at_tz: 'Europe/London' };
  const stored = (await call('petra', 'POST', `${MONOLITH}/participant-events`, told)).body;
  expect(stored).toMatchObject({ id: choice.id, measured_at });
  await choose('2027-03-02');
  expect(await choices()).toEqual([stored]);
});
