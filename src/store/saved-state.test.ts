import { getCrashReports } from '~/platform/crash-reports/reports';
import { storage } from '~/platform/storage';

import { persistedEntries } from './persistence';
import type { RootState } from './root-reducer';
import { isStorageRefused, readOwner, readSavedState, restoreState, startSaving } from './saved-state';
import { missingBarcodeRead, setAddNewItemInAFewStepsScreenSeen } from './slices/add-food-to-database';
import { appSlice, manualPurgeWithExceptions, setUserExperience, userJustLoggedIn } from './slices/app';
import { selectHasPlanStarted, selectHasTassoDevice } from './slices/auth-selectors';
import { draftChanged, selectUnsentMessages } from './slices/community-chat';
import { setTimelineContent, StoryVideoContentSelectors, TimelineContentSelectors } from './slices/content';
import {
  selectMealRewardsEarned,
  selectMindfulEatingStreak,
  setFoodSearchTerm,
  setImageSource,
  setIsMealLoading,
} from './slices/core-loop';
import { favouriteHintModalSeen } from './slices/diet-assessment';
import { FavFoodsSelectors } from './slices/favourites';
import {
  ParticipantEventSelectors,
  selectDayPredictionForViewingDate,
  selectDayScoreForViewingDate,
} from './slices/journal';
import { setRecordedNps } from './slices/nps';
import { letterSettled, letterWritten, selectLetter } from './slices/outbox';
import { selectActiveTask, setPatchUserProgramIsFetching, setProgram } from './slices/program';
import { setRecipe } from './slices/recipe';
import { setReferralBannerTappedAt, setReferralOffer } from './slices/referral';
import { setCelebrationScreen } from './slices/results-playback';
import { setCheckedItemAllView } from './slices/shopping-list';
import { setTrafficRoutingAPI, TrafficAPIEnum } from './slices/traffic-routing';
import { createAppStore } from './store';

async function startApp() {
  const store = createAppStore();
  restoreState(store, await readSavedState(persistedEntries));
  return { store, writer: startSaving(store, persistedEntries, await readOwner()) };
}

const savedKeys = async () => (await storage.getAllKeys()).filter((key) => key.startsWith('persist:')).sort();

// A second attempt would find the modules that the first one has loaded, and pass.
jest.retryTimes(0);

beforeEach(async () => storage.multiRemove(await storage.getAllKeys()));

it('restores the saved fields and no others', async () => {
  const first = await startApp();
  first.store.dispatch(setUserExperience('FREE'));
  first.store.dispatch(userJustLoggedIn(true));
  first.store.dispatch(setTrafficRoutingAPI(TrafficAPIEnum.API_KIV_COM));
  await first.writer.flush();

  const { store } = await startApp();
  expect(store.getState().app).toEqual({ ...appSlice.getInitialState(), userExperience: 'FREE' });
  expect(store.getState().trafficRouting.currentAPI).toBe('api_kiv_com');
});

it('neither re-renders nor saves content that is received again unchanged', async () => {
  const lesson = (id: string, name = id) => ({
    id,
    name,
    contentType: 'lesson' as const,
    eventType: { key: id },
    icon: { url: 'icon.png' },
  });
  const { store, writer } = await startApp();
  store.dispatch(setTimelineContent([lesson('9'), lesson('8')]));
  await writer.flush();
  const before = store.getState().content;
  await storage.removeItem('persist:content');
  store.dispatch(setTimelineContent([lesson('9'), lesson('8')]));
  await writer.flush();
  expect(store.getState().content).toBe(before);
  expect(await savedKeys()).not.toContain('persist:content');

  store.dispatch(setTimelineContent([lesson('9', 'new')]));
  const { entities } = store.getState().content.timelineItems;
  expect(entities['9']?.name).toBe('new');
  expect(entities['8']).toBe(before.timelineItems.entities['8']);
});

it('keeps the recipes that were viewed last, even if they were first seen long ago', async () => {
  const { store } = await startApp();
  const ids = ['stew', ...Array.from({ length: 99 }, (_, place) => `recipe-${place}`), 'stew', '7'];
  for (const id of ids) store.dispatch(setRecipe({ id }));
  const { entities } = store.getState().recipe;
  expect(['stew', '7', 'recipe-0'].map((id) => id in entities)).toEqual([true, true, false]);
});

it('ignores values that an older app saved in another form', async () => {
  const state = { coreLoop: { isMealLoading: 'no', imageSource: 'camera' }, outbox: null };
  for (const [rootKey, fields] of Object.entries(state)) {
    await storage.setItem(`persist:${rootKey}`, JSON.stringify({ version: 0, state: { [rootKey]: fields } }));
  }
  const cache = { memberDirectoryApi: { queries: null, provided: null } };
  await storage.setItem('persist:memberDirectory', JSON.stringify({ version: 0, state: cache }));

  const { store } = await startApp();
  expect(store.getState().coreLoop).toMatchObject({ isMealLoading: false, imageSource: 'camera' });
  expect(store.getState().outbox).toEqual({});
});

it('drops damaged and incomplete records from a list', async () => {
  const event = (id: string) => ({
    id,
    event_type: 'APP_READY',
    measured_at: '2026-03-02T09:00:00Z',
    measured_at_tz: 'UTC',
    created_at: '2026-03-02T09:00:00Z',
  });
  const entities = { sound: event('sound'), none: null, part: { ...event('part'), created_at: null } };
  const participantEvents = { ids: [null, 'missing', ...Object.keys(entities)], entities };
  const state = { journal: { participantEvents } };
  await storage.setItem('persist:participantEvents', JSON.stringify({ version: 0, state }));
  const { store } = await startApp();
  expect(ParticipantEventSelectors.selectAll(store.getState())).toEqual([event('sound')]);
});

it('drops a lesson that would break the first screen, and keeps the others', async () => {
  const lesson = {
    name: 'Sleep',
    contentType: 'lesson',
    eventType: { key: 'SLEEP' },
    icon: { url: 'a.png' },
  };
  const entities = {
    plain: { ...lesson, id: 'plain', typeDescriptor: null },
    damaged: { ...lesson, id: 'damaged', typeDescriptor: 7 },
  };
  const content = { timelineItems: { ids: Object.keys(entities), entities } };
  await storage.setItem('persist:content', JSON.stringify({ version: 0, state: { content } }));
  const state = (await startApp()).store.getState();
  expect(TimelineContentSelectors.selectIds(state)).toEqual(['plain']);
});

it('doesn’t restore what was removed from the state', async () => {
  const first = await startApp();
  const letter = { subject: 'firstName', username: 'fiona', content: 'Fiona' };
  first.store.dispatch(letterWritten(letter));
  await first.writer.flush();
  first.store.dispatch(letterSettled(letter.subject));
  await first.writer.flush();

  const { store } = await startApp();
  expect(store.getState().outbox).toEqual({});
});

it('lets the member log a meal after the app was closed while a photo was being recognised', async () => {
  const first = await startApp();
  first.store.dispatch(setIsMealLoading(true));
  first.store.dispatch(setFoodSearchTerm('rice'));
  first.store.dispatch(setImageSource('camera'));
  await first.writer.flush();

  const { store } = await startApp();
  expect(store.getState().coreLoop).toMatchObject({
    foodSearchTerm: null,
    imageSource: 'camera',
    isMealLoading: false,
  });
});

it('keeps the saved fields of each feature, and ends running requests', async () => {
  const first = await startApp();
  const { dispatch } = first.store;
  dispatch(setProgram({ programId: 'foundations' }));
  dispatch(setPatchUserProgramIsFetching(true));
  dispatch(missingBarcodeRead('5000000000000'));
  dispatch(setAddNewItemInAFewStepsScreenSeen());
  dispatch(setReferralOffer({ situation: 'banner', offer: { url: 'https://kiv.test/refer' } }));
  dispatch(setReferralBannerTappedAt(new Date(0)));
  dispatch(setCelebrationScreen('metabolic'));
  dispatch(favouriteHintModalSeen());
  dispatch(setRecordedNps('MatureNps'));
  await first.writer.flush();

  const state = (await startApp()).store.getState();
  expect(state.program).toMatchObject({ programId: 'foundations', patchUserProgramIsFetching: false });
  expect(state.addFoodToDatabase).toMatchObject({
    missingBarcode: '',
    showAddNewItemInAFewStepsScreenSeen: true,
  });
  expect(state.referral).toEqual({ referralBannerTappedAt: '1970-01-01T00:00:00.000Z' });
  expect(state.resultsPlayback.celebrationScreen).toBeUndefined();
  expect(state.dietAssessment.showFavouriteHintModal).toBe(false);
  expect(state.nps).toMatchObject({ recordedMatureNps: true, recordedPostTestNPS: false });
});

it('removes the member’s entries at the logout, even if changes were still waiting to be saved', async () => {
  const { store, writer } = await startApp();
  store.dispatch(setTrafficRoutingAPI(TrafficAPIEnum.API_KIV_COM));
  void writer.flush();
  store.dispatch(setUserExperience('CLASSIC'));
  store.dispatch(setTrafficRoutingAPI(TrafficAPIEnum.SPLIT_API));

  const { present } = store;
  store.renew();
  await writer.forgetMember();
  present.dispatch(setTrafficRoutingAPI(TrafficAPIEnum.API_KIV_COM));
  await writer.flush();
  expect(await savedKeys()).toEqual(['persist:app']);
  expect(store.getState().app.userExperience).toBe('CLASSIC');

  await writer.belongTo(undefined);
  expect(store.getState().trafficRouting.currentAPI).toBe('split_api');
  store.dispatch(setTrafficRoutingAPI(TrafficAPIEnum.API_KIV_COM));
  await writer.flush();
  expect(await savedKeys()).toEqual(['persist:app', 'persist:trafficRouting']);
});

it.each([
  ['half-written', '{"version":0,"sta'],
  ['newer', JSON.stringify({ version: 7, state: { trafficRouting: { currentAPI: 'unheard-of' } } })],
])('opens with a %s entry, keeps a copy of it and restores the others', async (_case, text) => {
  await storage.setItem('persist:trafficRouting', text);
  await storage.setItem(
    'persist:app',
    JSON.stringify({ version: -1, state: { app: { userExperience: 'FREE' } } }),
  );

  const { store, writer } = await startApp();
  expect(store.getState().trafficRouting.currentAPI).toBe('split_api');
  expect(store.getState().app.userExperience).toBe('FREE');
  expect(await storage.getItem('persist:unreadable:trafficRouting')).toBe(text);
  expect(getCrashReports().at(-1)).toMatchObject({
    title: 'Persistence Error',
    tags: { entry: 'trafficRouting' },
  });

  await writer.forgetMember();
  expect(await savedKeys()).toEqual(['persist:app']);
});

it('reads state of an older version only if it is converted', async () => {
  const letter = { username: 'fiona', content: 'Fiona' };
  const saved = { version: 0, state: { outbox: { name: letter } } };
  await storage.setItem('persist:outbox', JSON.stringify(saved));
  const raised = { key: 'outbox', version: 1, kept: { outbox: 'whole' } } as const;
  expect(await readSavedState([{ ...raised, isDispensable: true }])).toEqual({});

  const convert = ({ outbox }: Record<string, Record<string, unknown>>) => ({
    outbox: { firstName: outbox?.name },
  });
  expect(await readSavedState([{ ...raised, convert }])).toEqual({ outbox: { firstName: letter } });
});

/** Values that the first screens read, but that are missing from the initial state. */
const BEGUN: Record<string, object> = {
  auth: { user: { username: 'rosa', studies: [{ study: 'PRODUCT1', blood_tests: [] }] } },
  coreLoop: { reward: { rewardBreakdown: [], streaks: { currentStreakLength: 1 } } },
  program: { levels: [{ status: 'IN_PROGRESS', tasks: [] }] },
};

function readAsFirstScreens(state: RootState) {
  selectHasTassoDevice(state);
  selectHasPlanStarted(state);
  selectActiveTask(state);
  selectMealRewardsEarned(state);
  selectMindfulEatingStreak(state);
  selectDayPredictionForViewingDate(state);
  selectDayScoreForViewingDate(state);
  ParticipantEventSelectors.selectAll(state);
  TimelineContentSelectors.selectAll(state);
  StoryVideoContentSelectors.selectAll(state);
  FavFoodsSelectors.selectAll(state);
  selectLetter('firstName')(state);
  selectUnsentMessages('spring-starters')(state);
}

it.each(persistedEntries)('opens even if the entry $key is damaged', async ({ key, version, kept }) => {
  const initial: Record<string, object> = createAppStore().getState();
  const state = Object.fromEntries(
    Object.keys(kept).map((rootKey) => [rootKey, { ...initial[rootKey], ...BEGUN[rootKey] }]),
  );
  const ofOtherKinds = [null, 'text', 7, [null], { other: null }];
  const states = Object.entries(state).flatMap(([rootKey, slice]) =>
    ofOtherKinds.flatMap((other) => [
      { ...state, [rootKey]: other },
      ...Object.keys(slice).map((field) => ({ ...state, [rootKey]: { ...slice, [field]: other } })),
    ]),
  );
  const texts = [
    JSON.stringify({ version, state }).slice(0, -20),
    ...ofOtherKinds.map((other) => JSON.stringify(other)),
    ...[...ofOtherKinds, ...states].map((other) => JSON.stringify({ version, state: other })),
  ];
  for (const text of texts) {
    await storage.setItem(`persist:${key}`, text);
    const { store } = await startApp();
    expect(() => readAsFirstScreens(store.getState())).not.toThrow();
  }
});

it('keeps the saved responses of a service until its code is loaded, and saves nothing for a service without any', async () => {
  const query = { endpointName: 'getRewardsSummary', data: { wallet: 5 }, status: 'fulfilled' };
  const cache = { queries: { summary: query }, provided: { tags: {}, keys: {} } };
  const saved = JSON.stringify({ version: 0, state: { rewardsServiceApi: cache } });
  await storage.setItem('persist:rewards', saved);
  const { store, writer } = await startApp();

  await import('~/services/rewards/client');
  await import('~/services/member-directory/client');
  expect(store.getState().rewardsServiceApi).toMatchObject({ ...cache, subscriptions: {} });
  await writer.flush();
  expect(await storage.getItem('persist:rewards')).toBe(saved);
  expect(await savedKeys()).toEqual(['persist:rewards']);

  store.dispatch(manualPurgeWithExceptions());
  expect(store.getState().rewardsServiceApi.queries).toEqual({});
});

it('skips only the part that can’t be restored', async () => {
  await import('~/services/member-directory/client');
  const provided = { tags: { Member: { one: null } }, keys: {} };
  const cache = { memberDirectoryApi: { queries: {}, provided } };
  await storage.setItem('persist:memberDirectory', JSON.stringify({ version: 0, state: cache }));
  const letter = { username: 'fiona', content: 'Fiona' };
  const outbox = { outbox: { firstName: letter } };
  await storage.setItem('persist:outbox', JSON.stringify({ version: 0, state: outbox }));

  expect((await startApp()).store.getState().outbox).toEqual({ firstName: letter });
  expect(getCrashReports().at(-1)).toMatchObject({ tags: { rootKey: 'memberDirectoryApi' } });
});

describe('two tabs of a browser', () => {
  async function openBoth() {
    const tabs = [await startApp(), await startApp()] as const;
    for (const { writer } of tabs) await writer.belongTo('anna');
    tabs[0].store.dispatch(setProgram({ programId: 'annas' }));
    await tabs[0].writer.flush();
    return tabs;
  }
  const programIn = ({ store }: Awaited<ReturnType<typeof startApp>>) => store.getState().program.programId;

  it('after a logout in one tab, the other saves nothing more for that member', async () => {
    const [one, other] = await openBoth();
    await one.writer.forgetMember();
    other.store.dispatch(setProgram({ programId: 'annas' }));
    await other.writer.flush();
    expect(await savedKeys()).toEqual([]);
    await other.writer.belongTo(undefined);
    expect(programIn(other)).toBeUndefined();
  });

  it('an entry that one tab saves during a logout in the other is removed, too', async () => {
    const [one, other] = await openBoth();
    other.store.dispatch(setProgram({ programId: 'new' }));
    const save = storage.setItem;
    jest.spyOn(storage, 'setItem').mockImplementationOnce(async (...entry) => {
      await one.writer.forgetMember();
      await save(...entry);
    });
    await other.writer.flush();
    await other.writer.belongTo(undefined);
    expect(await savedKeys()).toEqual([]);
    expect(programIn(other)).toBeUndefined();
  });

  it('the next member doesn’t get what a tab saves while it logs out', async () => {
    const [one, other] = await openBoth();
    await one.writer.forgetMember();
    other.store.dispatch(setProgram({ programId: 'new' }));
    const read = storage.getItem;
    const reading = jest.spyOn(storage, 'getItem').mockImplementation((key) => {
      if (key === 'persist:program') void other.writer.flush();
      return read(key);
    });
    await other.writer.belongTo(undefined);
    reading.mockRestore();
    await other.writer.flush();
    const { program } = (await startApp()).store.getState();
    expect(program.programId).toBeUndefined();
  });

  it('keep ticks and drafts from both, and don’t restore a deleted draft', async () => {
    const [one, other] = await openBoth();
    const save = async ({ writer }: typeof one) => {
      await writer.flush();
      for (const key of await savedKeys()) window.dispatchEvent(new StorageEvent('storage', { key }));
    };
    const tick = ({ store }: typeof one, key: string) =>
      store.dispatch(setCheckedItemAllView({ key, checked: true }));
    const draft = ({ store }: typeof one, channelId: string, text: string) =>
      store.dispatch(draftChanged({ channelId, text }));
    tick(one, 'kale');
    draft(one, 'spring', 'Hello');
    await save(one);
    tick(other, 'rice');
    draft(other, 'winter', 'Brr');
    await save(other);
    tick(other, 'oats');
    await save(other);
    draft(one, 'spring', '');
    await save(one);

    const { shoppingList, communityChat } = (await startApp()).store.getState();
    expect(shoppingList.checkedItemsAllView).toEqual({ kale: true, rice: true, oats: true });
    expect(communityChat.drafts).toEqual({ winter: 'Brr' });
  });

  it('both show the state of the next member', async () => {
    const [one, other] = await openBoth();
    await one.writer.belongTo(undefined);
    await one.writer.belongTo('bert');
    one.store.dispatch(setProgram({ programId: 'berts' }));
    await one.writer.flush();
    other.store.dispatch(setProgram({ programId: 'annas' }));
    await other.writer.flush();
    await other.writer.belongTo('bert');
    expect([programIn(one), programIn(other), programIn(await startApp())]).toEqual([
      'berts',
      'berts',
      'berts',
    ]);
  });
});

it('notices that the storage is full, and saves the changes once there is space', async () => {
  const { store, writer } = await startApp();
  const full = jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('full'));
  store.dispatch(setProgram({ programId: 'had again' }));
  await writer.flush();
  expect(isStorageRefused.get()).toBe(false);
  store.dispatch(draftChanged({ channelId: 'spring', text: 'Hello' }));
  await writer.flush();
  expect(isStorageRefused.get()).toBe(true);

  full.mockRestore();
  await writer.flush();
  expect(isStorageRefused.get()).toBe(false);
  expect((await startApp()).store.getState().communityChat.drafts).toEqual({ spring: 'Hello' });
});

it('never gives a member’s entries to the next one, even if they can’t be removed', async () => {
  const { store, writer } = await startApp();
  await writer.belongTo('anna');
  store.dispatch(setProgram({ programId: 'annas' }));
  await writer.flush();
  const broken = jest.spyOn(storage, 'multiRemove').mockRejectedValue(new Error('busy'));
  await expect(writer.belongTo('bert')).rejects.toThrow('busy');
  expect(store.getState().program.programId).toBeUndefined();
  store.dispatch(setProgram({ programId: 'berts' }));
  await writer.flush();
  expect(await readOwner()).toBe('anna');

  broken.mockRestore();
  await writer.flush();
  expect(await readOwner()).toBe('bert');
  expect((await startApp()).store.getState().program.programId).toBe('berts');
});

it('restores a member who returns before their entries could be removed', async () => {
  const { store, writer } = await startApp();
  await writer.belongTo('anna');
  store.dispatch(setProgram({ programId: 'annas' }));
  await writer.flush();
  jest.spyOn(storage, 'multiRemove').mockRejectedValueOnce(new Error('busy'));
  await expect(writer.belongTo('bert')).rejects.toThrow('busy');
  await writer.belongTo('anna');
  expect(store.getState().program.programId).toBe('annas');
  expect((await startApp()).store.getState().program.programId).toBe('annas');
});

it('keeps changes from before the login, and removes the member’s entries when the session ends', async () => {
  const { store, writer } = await startApp();
  store.dispatch(setProgram({ programId: 'chosen before' }));
  await writer.belongTo('anna');
  await writer.flush();
  const later = await startApp();
  expect(later.store.getState().program.programId).toBe('chosen before');
  await later.writer.belongTo(undefined);
  expect(later.store.getState().program.programId).toBeUndefined();
  expect(await savedKeys()).toEqual([]);
});
