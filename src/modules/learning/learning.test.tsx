import { act, screen, waitFor } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { LearningContentScreen } from './screens';

const DAY_MS = 86_400_000;

test('a chapter that has opened meanwhile is open when the member comes back', async () => {
  const { store, control } = await startBackend('fiona');
  await openScreen({ store, name: 'LearningContent', screen: LearningContentScreen });
  await waitFor(() => expect(screen.getAllByText('Locked')).toHaveLength(3));

  await control({ time: new Date(Date.now() + 8 * DAY_MS).toISOString() });
  for (const value of ['hidden', 'visible']) {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    act(() => void document.dispatchEvent(new Event('visibilitychange')));
  }
  await waitFor(() => expect(screen.getAllByText('Locked')).toHaveLength(2));
});
