import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { addAnalyticsEvent, clearAnalyticsEvents, toggleAnalyticsPanel } from '~/store/slices/dev';

import { DevOverlay } from './DevOverlay';

test('the panel lists the newest events first, and stays minimised when it is switched off and on again', async () => {
  const { store } = await startBackend('frank');
  const toggle = () => act(async () => void store.dispatch(toggleAnalyticsPanel()));
  await openScreen({ store, name: 'DevMenu', screen: DevOverlay });
  await act(async () => {
    store.dispatch(clearAnalyticsEvents());
    const properties = { count: 2, foods: [{ id: 'egg' }], source: undefined };
    for (const name of ['Opened', 'Closed']) {
      store.dispatch(addAnalyticsEvent({ name, timestamp: '2026-12-24T08:00:00.000Z', properties }));
    }
  });
  expect(screen.queryByText('Opened')).toBeNull();

  await toggle();
  expect(screen.getAllByText(/^(Opened|Closed)$/).map((name) => name.textContent)).toEqual([
    'Closed',
    'Opened',
  ]);
  expect(screen.getAllByText('foods:')[0]!.parentElement!.textContent).toBe('foods:[{"id":"egg"}]');
  expect(screen.getAllByText('source:')[0]!.parentElement!.textContent).toBe('source:');

  await userEvent.click(screen.getByRole('button', { name: 'Hide events' }));
  await toggle();
  await toggle();
  await userEvent.click(screen.getByRole('button', { name: 'Show events' }));
  await userEvent.click(screen.getByRole('button', { name: 'Clear events' }));
  screen.getByText('No events recorded yet');
});
