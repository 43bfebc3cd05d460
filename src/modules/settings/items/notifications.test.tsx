import { act, screen } from '@testing-library/react';
import { AppState } from 'react-native';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import * as permission from '~/platform/notifications/permission';

import { UserSettingsScreen } from '../UserSettingsScreen';

test('changes in the phone’s settings are shown when the member returns to the app', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const areAllowed = jest.spyOn(permission, 'allowsNotificationsAsync').mockResolvedValue(true);
  const { store } = await startBackend('rosa');
  await openScreen({ store, name: 'UserSettings', screen: UserSettingsScreen });
  await screen.findByLabelText('Notifications, On');

  areAllowed.mockResolvedValue(false);
  await act(async () => {
    for (const state of ['background', 'active'] as const)
      for (const [, change] of listen.mock.calls) change(state);
  });
  await screen.findByLabelText('Notifications, Off');
});
