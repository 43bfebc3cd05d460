import { startTestBackend } from '../test-backend.ts';

const PROGRAMS = '/gateway/program-service/public';

/** Adds a new version of a programme. Members who finish it must not be offered the older one. */
jest.mock('../tables/programs.ts', () => {
  const { programs } = jest.requireActual<typeof import('../tables/programs.ts')>('../tables/programs.ts');
  const happyGut = programs.find(({ internalId }) => internalId === 'kiv_happy_gut');
  return { programs: [{ ...happyGut, id: 'happy-gut-9', version: '9' }, ...programs] };
});

test('after each programme, the home tab offers the next one that the member hasn’t begun', async () => {
  const { call } = await startTestBackend();
  const offered = async () => {
    const { components } = (await call('rosa', 'GET', '/gateway/companiontab-service/public/tab')).body;
    const cards: { name: string; payload: Record<string, string> }[] = components;
    return cards.flatMap(({ name, payload }) =>
      name.startsWith('GUT_HEALTH_PROGRAM') ? [payload.programInternalId ?? payload.userProgramId] : [],
    );
  };
  const begin = async (internalId: string): Promise<string> =>
    (await call('rosa', 'PATCH', `${PROGRAMS}/program/internalId/${internalId}/enroll`)).body.id;
  const finish = (id: string) =>
    call('rosa', 'POST', `${PROGRAMS}/user-program/fast-forward-until/${id}?level=9&task=1`);

  expect(await offered()).toEqual([]);
  await finish(await begin('kiv_foundations'));
  expect(await offered()).toEqual(['kiv_happy_gut']);
  const happyGut = await begin('kiv_happy_gut');
  expect(await offered()).toEqual([happyGut]);
  await finish(happyGut);
  expect(await offered()).toEqual(['kiv_your_results']);
  const yourResults = await begin('kiv_your_results');
  expect(await offered()).toEqual([yourResults]);
});
