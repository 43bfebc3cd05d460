import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startOfYesterday } from 'date-fns';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { MicrobiomeRetestSelectDateScreen } from './MicrobiomeRetestSelectDateScreen';

it('begins no retest on a day that went by before it was confirmed', async () => {
  const { store } = await startBackend('ruth');
  const params = { testConfigId: 'ruth-test-2', startDate: startOfYesterday().toISOString() };
  await openScreen({
    store,
    name: 'MicrobiomeRetestSelectDate',
    screen: MicrobiomeRetestSelectDateScreen,
    params,
  });
  await userEvent.click(screen.getByRole('button', { name: /^Start on/ }));
  expect(store.getState().notifications.notification?.message.body).toMatch('within the next 6 months');
  expect(screen.queryByRole('button', { name: /^Start on/ })).toBeNull();
});
