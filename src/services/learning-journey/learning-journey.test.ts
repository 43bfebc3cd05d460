import { startBackend } from 'test/backend';

import { formsEndpoints } from '~/services/forms/endpoints';
import { rewardsEndpoints } from '~/services/rewards/endpoints';

import { learningJourneyEndpoints } from './endpoints';
import { transformContentResponse } from './transforms';

const { getUserContent, markContentAsCompleted, purchaseContent } = learningJourneyEndpoints.endpoints;
const { getAccountByCurrency } = rewardsEndpoints.endpoints;

/**
 * Starts the store of a member, and loads the top level of the lessons and the avocado balance, as an open
 * screen does.
 */
async function openLessons(username: string) {
  const backend = await startBackend(username);
  const { store } = backend;
  await store.dispatch(getUserContent.initiate({}));
  await store.dispatch(getAccountByCurrency.initiate({ currency: 'AVOCADO' }));
  const settle = () =>
    Promise.all([
      ...store.dispatch(learningJourneyEndpoints.util.getRunningQueriesThunk()),
      ...store.dispatch(rewardsEndpoints.util.getRunningQueriesThunk()),
    ]);
  return {
    ...backend,
    chapters: () => getUserContent.select({})(store.getState()).data!,
    lessonsOf: async (parentId: string) => store.dispatch(getUserContent.initiate({ parentId })).unwrap(),
    avocados: () => getAccountByCurrency.select({ currency: 'AVOCADO' })(store.getState()).data?.balance,
    buy: async (contentLinkId: string) => {
      const { error } = await store.dispatch(purchaseContent.initiate({ contentLinkId }));
      await settle();
      return error;
    },
    finish: async (content_id: string, version_id: string) => {
      await store.dispatch(markContentAsCompleted.initiate({ contentStatusDto: { content_id, version_id } }));
      await settle();
    },
  };
}

test('lessons unlock one after the other, and each is a quiz with one correct answer', async () => {
  const { store, chapters, lessonsOf, finish, log } = await openLessons('fiona');
  const [first] = chapters();
  const [lesson, next] = await lessonsOf(first!.id);
  expect([lesson?.access?.unlockedIn, next?.access?.unlockedIn]).toEqual([0, undefined]);

  const formId = lesson?.schema?.type === 'QUIZ' ? lesson.schema.formId : '';
  const { getFormConfigV2 } = formsEndpoints.endpoints;
  const form = await store.dispatch(getFormConfigV2.initiate({ id: formId, locale: 'en' })).unwrap();
  const question = form.pages.at(-1)?.components.find(({ category }) => category === 'input');
  const choices = question && 'choices' in question ? question.choices : [];
  expect(choices.filter(({ validation }) => validation?.isCorrect)).toHaveLength(1);
  expect(choices.find(({ validation }) => !validation?.isCorrect)?.validation?.message?.body).toBeTruthy();

  await finish(lesson!.id, lesson!.versionId);
  expect((await lessonsOf(first!.id))[1]?.access?.unlockedIn).toBe(0);
  expect(chapters()[0]?.progress).toEqual({ status: 'IN_PROGRESS', completed: 1, total: 3 });
  expect(log).toEqual([]);
});

test('a chapter that is bought twice at the same time is unlocked and paid for once', async () => {
  const { chapters, avocados, buy } = await openLessons('frank');
  const before = avocados()!;
  const locked = chapters().find(({ access }) => access!.unlockedIn! > 0)!;
  const price = locked.access?.method === 'PURCHASE' ? locked.access.price : 0;
  await Promise.all([buy(locked.id), buy(locked.id)]);
  expect(chapters().find(({ id }) => id === locked.id)?.access?.unlockedIn).toBe(0);
  expect(avocados()).toBe(before - price);
});

test('the balance reloads after a failed purchase, unless the member had too little money', async () => {
  const { chapters, buy, control } = await openLessons('fiona');
  const asked = jest.spyOn(globalThis, 'fetch');
  const paths = () => asked.mock.calls.map(([input]) => new URL((input as Request).url).pathname);
  const { id } = chapters()[1]!;
  expect(await buy(id)).toMatchObject({ status: 402 });
  expect(paths().filter((path) => path.endsWith('/me/contents'))).toHaveLength(1);
  expect(paths().filter((path) => path.includes('wallet'))).toHaveLength(0);

  await control({ fault: '500', path: 'purchase', times: 1 });
  expect(await buy(id)).toMatchObject({ status: 500 });
  expect(paths().filter((path) => path.endsWith('/me/contents'))).toHaveLength(2);
  expect(paths().filter((path) => path.includes('wallet'))).toHaveLength(1);
});

test('contents are sorted, and unknown types are left out', () => {
  const content = (ordinal: number, method: string, schema: { type: string; form_id?: string }) => ({
    id: String(ordinal),
    version_id: '1',
    version: 1,
    ordinal,
    progress: { status: 'NOT_STARTED' as const, total: 1, completed: 0 },
    analytics: {},
    access: { method, unlocked_in: null, purchasable_in: null },
    schema: { title: 'Title', ...schema },
  });
  const contents = [
    content(2, 'BARTER', { type: 'GAME' }),
    content(1, 'PURCHASE', { type: 'QUIZ', form_id: 'a' }),
  ];
  const [first, second] = transformContentResponse({ contents });
  expect(first).toMatchObject({ ordinal: 1, access: { purchasableIn: undefined }, schema: { formId: 'a' } });
  expect(second).toMatchObject({ ordinal: 2, access: undefined, schema: undefined });
});
