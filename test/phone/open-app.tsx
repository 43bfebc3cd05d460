import { act, render, screen, userEvent } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { endHaste } from 'design-system/base/haste';

import { AppRoot } from '~/navigation/AppRoot';
import { identityKit } from '~/platform/identity/kit';

/** Of every sample member. The backend’s own code would need more than a phone’s engine knows. */
export const PASSWORD = 'kiv-sample';

export const signInAs = (username: string) => identityKit.signInWithEmail(`${username}@kiv.test`, PASSWORD);

/** The whole app, as it opens for whoever is signed in. */
export async function openApp() {
  await render(<AppRoot />);
  const user = userEvent.setup();
  return {
    async press(control: ReturnType<typeof screen.getByText>) {
      // All that is pressed here stands in one place.
      endHaste();
      await user.press(control);
    },
    type: user.type,
    /** The phone's own back button. */
    pressBack: () => act(async () => void DeviceEventEmitter.emit('hardwareBackPress')),
  };
}

/** The splash takes its time, and so does a busy machine. */
export const PATIENCE = { timeout: 30_000 };
