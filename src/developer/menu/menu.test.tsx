import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { DialogHost } from '~/shared/dialogs/DialogHost';
import { navigationRef } from '~/utils/navigation';

import { DevMenuScreen } from './DevMenuScreen';

test('the switches show the current settings, and a press changes them', async () => {
  const { store } = await startBackend('rosa');
  await openScreen({ store, name: 'DevMenu', screen: DevMenuScreen, leadsTo: ['UserRequestLogs'] });
  expect(screen.queryByText('UserRequestLogs')).toBeNull();
  for (const section of ['Dev Tools', 'DatoCMS target', 'Traffic Routing', 'Logs']) {
    await userEvent.click(screen.getByText(section));
  }

  const switches = [
    ['Toggle analytics viewer (disabled)', 'Toggle analytics viewer (enabled)'],
    ['Switch to Mock', 'Switch to Mock (active)'],
    ['Switch to api_kiv_com API', 'Switch to api_kiv_com (active) API'],
  ] as const;
  for (const [before, after] of switches) {
    await userEvent.click(screen.getByText(before));
    screen.getByText(after);
  }
  expect(store.getState()).toMatchObject({
    content: { targetCMS: 'Mock' },
    trafficRouting: { currentAPI: 'api_kiv_com' },
  });

  await userEvent.click(screen.getByText('UserRequestLogs'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('UserRequestLogs');
});

test('only Classic members see the flows of their edition', async () => {
  const { store } = await startBackend('frank');
  const { unmount } = await openScreen({ store, name: 'DevMenu', screen: DevMenuScreen });
  await screen.findByText('Freemium flows');
  expect(screen.queryByText('Program Flows')).toBeNull();
  unmount();

  const { store: classicStore } = await startBackend('wanda');
  await openScreen({
    store: classicStore,
    name: 'DevMenu',
    screen: DevMenuScreen,
    leadsTo: ['SetMealStart'],
  });
  await userEvent.click(await screen.findByText('Modify setup'));
  await userEvent.click(screen.getByText('Update study date'));
  expect(classicStore.getState().notifications.notification?.message).toEqual({
    body: "Missing primary study profile, can't update start date",
  });
  await userEvent.click(screen.getByText('End-to-end test flows'));
  await userEvent.click(screen.getByText('Eat lunch cookies'));
  expect(classicStore.getState().task.setMealType).toBe('Lunch');
  expect(navigationRef.getCurrentRoute()?.name).toBe('SetMealStart');
});

test("a test notification shows an alert if notifications aren't allowed", async () => {
  const { store } = await startBackend('rosa');
  const Menu = () => (
    <>
      <DevMenuScreen />
      <DialogHost />
    </>
  );
  await openScreen({ store, name: 'DevMenu', screen: Menu });
  await userEvent.click(await screen.findByText('Trigger notifications'));
  await userEvent.click(screen.getByText('Trigger journal notification'));
  await screen.findByText('Notifications are not allowed.');
});
