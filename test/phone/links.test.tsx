import { cleanup, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { navigationRef } from '~/utils/navigation';

import { openApp, PATIENCE, signInAs } from './open-app';

test('whoever leaves the app and taps another link gets to its place, too', async () => {
  await signInAs('frank');
  for (const name of ['StreakHistory', 'PlantsCounter']) {
    jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(`kiv://open-screen?screen_name=${name}`);
    await openApp();
    await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(name), PATIENCE);
    await cleanup();
  }
});
