import { renderHook } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { useHardwareBack } from './use-hardware-back';

const popState = () => new Promise((resolve) => addEventListener('popstate', resolve, { once: true }));

/** Presses the browser's back button. Waits for two events: going back, and the app going forward again. */
async function pressBack() {
  const taken = popState();
  history.back();
  await taken;
  await popState();
}

it('the back button keeps the page open and calls the newest listener first', async () => {
  history.replaceState('page', '');
  const asked: string[] = [];
  const listen = (name: string, isHandled: boolean) =>
    renderHook(() =>
      useHardwareBack(() => {
        asked.push(name);
        return isHandled;
      }),
    );
  listen('screens', true);
  const modal = listen('modal', true);
  listen('field', false);
  await userEvent.click(document.body);

  await pressBack();
  expect(asked.splice(0)).toEqual(['field', 'modal']);
  modal.unmount();
  await pressBack();
  expect(asked).toEqual(['field', 'screens']);
  expect(history.state).not.toBe('page');
});
