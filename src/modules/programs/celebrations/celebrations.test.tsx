import { waitFor } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { navigationRef } from '~/utils/navigation';

import { ProgramLevelComplete } from './ProgramLevelComplete';

const nothing = () => undefined;
const Celebration = () => <ProgramLevelComplete onClose={nothing} onPress={nothing} />;

test('back from the overview, after a level, doesn’t lead into the task that ended it', async () => {
  const { store } = await startBackend('rosa');
  await openScreen({
    store,
    name: 'GenericForm',
    screen: Celebration,
    cameFrom: 'HomeTabs',
    leadsTo: ['HomeTabs', 'ProgramOverview'],
  });
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('ProgramOverview'));
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual([
    'HomeTabs',
    'ProgramOverview',
  ]);
});
