import { startBackend } from 'test/backend';

import { companionTabEndpoints } from './endpoints';

const { getTab, hideIfExists } = companionTabEndpoints.endpoints;

test('the home tab follows the member’s place in the programme, and leaves out what they hid', async () => {
  const { store, control, log } = await startBackend('rosa');
  const flags = { 'X-Feature-Flags': '{}' };
  const askForTab = async () => {
    const tab = store.dispatch(getTab.initiate({ v: 'V10', ...flags }, { forceRefetch: true }));
    return (await tab.unwrap()).components;
  };
  const names = async () => (await askForTab()).map(({ name }) => name);
  expect(await names()).toEqual(expect.arrayContaining(['DAY_SCORE', 'COMMUNITY_GROUPS_BANNER']));

  const hidden = { component_name: 'COMMUNITY_GROUPS_BANNER', v: 'V10' };
  await store.dispatch(hideIfExists.initiate({ publicHiddenComponentCreateRequest: hidden, ...flags }));
  expect(await names()).not.toContain('COMMUNITY_GROUPS_BANNER');

  await control({ member: 'rosa', study_day: 9 });
  expect(await names()).toEqual(['TASK', 'LESSONS', 'ACADEMY_ARTICLES', 'KIV_PODCASTS']);
  expect((await askForTab())[2]?.payload).toMatchObject({
    articles: [{ articleUrl: expect.stringContaining('/website/learn/app/') }, {}, {}],
  });

  await control({ home_cards: 'PERSONALISED_RECIPES:UPF,TASK' });
  expect(await askForTab()).toEqual([
    { name: 'PERSONALISED_RECIPES', variant: 'UPF', payload: expect.objectContaining({}) },
    { name: 'TASK' },
  ]);
  expect(log).toEqual([]);
});
