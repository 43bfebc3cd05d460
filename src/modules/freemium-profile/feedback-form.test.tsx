import { act, fireEvent, screen } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import * as dialogs from '~/platform/dialogs';
import { settings } from '~/platform/settings';
import { navigationRef } from '~/utils/navigation';

import { FeedbackFormScreen } from './FeedbackFormScreen';

test('a form that is submitted while the app asks whether to leave it closes only once', async () => {
  const ask = jest.spyOn(dialogs, 'showAlert').mockReturnValue(1);
  const { store } = await startBackend('frank');
  await openScreen({
    store,
    name: 'FeedbackForm',
    screen: FeedbackFormScreen,
    params: { typeformUrl: 'about:blank' },
    cameFrom: 'FreemiumProfile',
    leadsTo: ['FreemiumProfile', 'Legals'],
  });
  fireEvent.click(screen.getByLabelText('Go back'));
  const form = screen.getByTitle<HTMLIFrameElement>('Give feedback');
  form.contentWindow!.location.hash = settings.formEndMarker;
  fireEvent.load(form);
  await screen.findByText('FreemiumProfile');

  act(() => navigationRef.navigate('Legals'));
  act(() => ask.mock.lastCall?.[0].buttons?.[0]?.onPress?.());
  expect(navigationRef.getCurrentRoute()?.name).toBe('Legals');
});
