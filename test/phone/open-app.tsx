import { act, render, screen, userEvent } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { forgetPresses } from 'design-system/base/haste';

import { AppRoot } from '~/navigation/AppRoot';
import { identityKit } from '~/platform/identity/kit';

import '../updates-by-themselves';

/**
 * The password of all sample members. It is copied here, because the backend's code doesn't run in a phone's
 * JavaScript engine.
 */
export const PASSWORD = 'kiv-sample';

export const signInAs = (username: string) => identityKit.signInWithEmail(`${username}@kiv.test`, PASSWORD);

/** Renders the whole app, as it opens for the member who is signed in. */
export async function openApp() {
  await render(<AppRoot />);
  const user = userEvent.setup();
  return {
    async press(control: ReturnType<typeof screen.getByText>) {
      // In tests, all presses are in the same place. Without this, the app would ignore a quick press on
      // another control.
      forgetPresses();
      await user.press(control);
    },
    type: user.type,
    /** Presses the phone's own back button. */
    pressBack: () => act(async () => void DeviceEventEmitter.emit('hardwareBackPress')),
  };
}

/** The splash screen takes some time, especially on a busy computer. */
export const PATIENCE = { timeout: 30_000 };
