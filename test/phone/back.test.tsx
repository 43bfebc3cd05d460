import { act, screen, waitFor } from '@testing-library/react-native';

import { navigationRef } from '~/utils/navigation';

import { openApp, PATIENCE, signInAs } from './open-app';

test('the phone’s back button asks before it discards a form, and goes back one page at a time', async () => {
  await signInAs('frank');
  const { press, pressBack } = await openApp();
  await screen.findByTestId('log-button', {}, PATIENCE);
  await act(async () => navigationRef.navigate('FeedbackForm', { typeformUrl: 'https://forms.test/1' }));
  const placeNow = () => navigationRef.getCurrentRoute()?.name;
  await screen.findByLabelText('Go back', {}, PATIENCE);

  await pressBack();
  await press(await screen.findByText('Stay'));
  expect(placeNow()).toBe('FeedbackForm');
  await pressBack();
  await press(await screen.findByText('Leave'));
  await waitFor(() => expect(placeNow()).not.toBe('FeedbackForm'));

  await act(async () => navigationRef.navigate('ReadinessScoreOnboarding', { origin: 'HomeScreen' }));
  await press(await screen.findByText('Continue', {}, PATIENCE));
  await pressBack();
  expect(placeNow()).toBe('ReadinessScoreOnboarding');
  await pressBack();
  await waitFor(() => expect(placeNow()).not.toBe('ReadinessScoreOnboarding'));
});
