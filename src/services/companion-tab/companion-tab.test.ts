import { subDays } from 'date-fns';
import { startBackend } from 'test/backend';

import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { userDietPreferencesEndpoints } from '~/services/user-diet-preferences/endpoints';

import { companionTabEndpoints } from './endpoints';

const { getTab, hideIfExists } = companionTabEndpoints.endpoints;

test('the home tab depends on the day of the test, and leaves out hidden components', async () => {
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

/**
 * Returns the names of the components on the home tab on this day of the study. The member has only reported
 * `events`, all on the test day.
 */
async function cardsOf(studyDay: number, events: string[]): Promise<string[]> {
  const { store } = await startBackend({
    username: 'late',
    firstName: 'Lena',
    about: 'made to order',
    role: 'PREMIUM',
    studyDay,
    events: [],
    study: { type: 'PRODUCT1_P3', cohort: 'LL' },
  });
  const measured_at = subDays(new Date(), studyDay - 1).toISOString();
  for (const event_type of events)
    await store.dispatch(submitParticipantEvent({ event_type, measured_at })).unwrap();
  const tab = store.dispatch(getTab.initiate({ v: 'V10', 'X-Feature-Flags': '{}' }));
  return (await tab.unwrap()).components.map(({ name }) => name);
}

test('the home tab names the results that are ready, in whatever order they arrive', async () => {
  const samples = ['SETUP_GLUCOSE_MONITOR', 'RETURN_BLOOD_SAMPLES', 'RETURN_STOOL_SAMPLE'];
  expect(await cardsOf(20, samples)).toEqual(['METABOLIC_RESULTS_READY']);
  expect(await cardsOf(40, ['RETURN_STOOL_SAMPLE'])).toEqual(['MICROBIOME_RESULTS_READY']);
  expect(await cardsOf(40, [...samples, 'VIEW_YOUR_MICROBIOME_RESULTS'])).toEqual(['RESULTS_READY']);
});

test('only members who wear a sensor are offered experiments, and not on the test day', async () => {
  const applied = 'SETUP_GLUCOSE_MONITOR';
  expect(await cardsOf(5, [])).not.toContain('BLOOD_SUGAR_EXPERIMENTS');
  expect(await cardsOf(5, [applied])).toContain('BLOOD_SUGAR_EXPERIMENTS');
  expect(await cardsOf(1, [applied])).not.toContain('BLOOD_SUGAR_EXPERIMENTS');
  expect(await cardsOf(5, [applied, 'REMOVE_GLUCOSE_MONITOR'])).not.toContain('BLOOD_SUGAR_EXPERIMENTS');
});

test('the home tab only shows recipes that fit the member’s diet', async () => {
  const { store, control } = await startBackend('rosa');
  const home_cards = 'BREAKFAST_RECIPES,PERSONALISED_RECIPES:UPF,HIGH_GUT_BOOSTER_RECIPES,RECIPE_VIDEOS';
  await control({ home_cards });
  const recipesOfTab = async () => {
    const request = getTab.initiate({ v: 'V10', 'X-Feature-Flags': '{}' }, { forceRefetch: true });
    const { components } = await store.dispatch(request).unwrap();
    return components
      .flatMap(({ payload }) => [...payload!.recipes!, ...(payload!.extra_recipes ?? [])])
      .map((recipe) => recipe.full_name);
  };
  const others = /salmon|egg|chicken|beef|prawn|yoghurt|feta/i;
  expect((await recipesOfTab()).filter((name) => others.test(name))).not.toEqual([]);

  const { updatePreferences } = userDietPreferencesEndpoints.endpoints;
  await store.dispatch(updatePreferences.initiate({ diet: 'vegan' })).unwrap();
  const recipes = await recipesOfTab();
  expect(recipes).toContain('Scrambled tofu on rye');
  expect(recipes.filter((name) => others.test(name))).toEqual([]);
});
