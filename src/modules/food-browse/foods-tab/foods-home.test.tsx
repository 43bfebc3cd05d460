import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { reloadTestingHistory } from '~/shared/member/reload-testing-history';
import { navigationRef } from '~/utils/navigation';

import { FoodsHomeScreen } from './FoodsHomeScreen';

async function openTab(controls: Record<string, string> = {}) {
  const { store, control } = await startBackend('rosa');
  await control(controls);
  await reloadTestingHistory(store.dispatch);
  const leadsTo = ['SearchStack', 'EdiblesSearch'] as const;
  await openScreen({ store, name: 'FoodsHomeScreen', screen: FoodsHomeScreen, leadsTo: [...leadsTo] });
  return store;
}

test.each([
  [
    'Sides & appetisers',
    'EdiblesSearch',
    { searchRequest: { filters: { mealTypes: ['SIDES_APPETIZERS'] } } },
  ],
  ['All meals', 'SearchStack', { screen: 'FoodBrowse', params: { type: 'recipes' }, flow: 'browse' }],
  ['Gut boosters', 'SearchStack', { screen: 'FoodBrowse', params: { type: 'foods' }, flow: 'browse' }],
])('%s opens %s', async (card, name, params) => {
  await openTab();
  await userEvent.click(await screen.findByText(card));
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name, params });
});

test('gut boosters stay locked until the member has gut results', async () => {
  const store = await openTab({ member: 'rosa', study_day: '20' });
  await userEvent.click(await screen.findByText('Gut boosters'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('FoodsHomeScreen');
  expect(JSON.stringify(store.getState().notifications)).toContain('Unlock your gut boosters');
});

test('the heart on a recipe card saves the recipe', async () => {
  await openTab();
  const name = 'Add Mushroom ramen with tofu to my recipes';
  await userEvent.click((await screen.findAllByLabelText(name))[0]!);
  await waitFor(() => expect(screen.queryByLabelText(name)).toBeNull());
});
