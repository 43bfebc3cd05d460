import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { foodSearchApi } from '~/services/monolith/foods';
import { createStore } from '~/store/store';

import { openApp, PATIENCE, signInAs } from './open-app';

const SCROLLED = {
  nativeEvent: {
    contentOffset: { x: 0, y: 300 },
    contentSize: { width: 390, height: 3000 },
    layoutMeasurement: { width: 390, height: 700 },
  },
};

test('a phone gets texts in its own variety of English', async () => {
  await signInAs('frank');
  const { getFoodsBatch } = foodSearchApi.endpoints;
  const batch = { body: { food_ids: ['courgette'] }, country: 'US' };
  const foods = await dispatchQuery(createStore().dispatch, getFoodsBatch.initiate(batch));
  expect(foods.map(({ name }) => name)).toEqual(['Zucchini']);
});

test.each([
  { who: 'rosa', tabs: ['Food', 'Diary', 'Improve', 'Community', 'Home'] },
  { who: 'frank', tabs: ['Home tab', 'Insights tab'] },
])('on a phone every tab of $who opens and scrolls', async ({ who, tabs }) => {
  const faults = jest.spyOn(console, 'error');
  await signInAs(who);
  const { press } = await openApp();
  for (const name of tabs) {
    const tab = await screen.findByLabelText(name, {}, PATIENCE);
    await press(tab);
    await waitFor(() => expect(tab).toBeSelected());
    const lists = screen.root?.queryAll(({ type, props }) => type === 'RCTScrollView' && props.onScroll);
    for (const list of lists ?? []) await fireEvent.scroll(list, SCROLLED);
  }
  expect(faults.mock.calls.map(([message]) => String(message))).toEqual([]);
});
