import { act } from '@testing-library/react';
import { useState } from 'react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { navigationRef, useAppNavigation } from '~/utils/navigation';

import { useCallWhenInView } from './use-call-when-in-view';

test('a covered screen only continues when the member returns to it', async () => {
  let itIsTime = () => undefined as void;
  function Waiting() {
    const navigation = useAppNavigation();
    const [isTime, setIsTime] = useState(false);
    itIsTime = () => setIsTime(true);
    useCallWhenInView(isTime, () => navigation.replace('HomeTabs'));
    return null;
  }
  const { store } = await startBackend('rosa');
  await openScreen({
    store,
    name: 'AccessDenied',
    screen: Waiting,
    leadsTo: ['KivHeroAssemblyVideo', 'HomeTabs'],
  });
  const screens = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

  await act(async () => navigationRef.navigate('KivHeroAssemblyVideo'));
  await act(async () => itIsTime());
  expect(screens()).toEqual(['AccessDenied', 'KivHeroAssemblyVideo']);
  await act(async () => navigationRef.goBack());
  expect(screens()).toEqual(['HomeTabs']);
});
