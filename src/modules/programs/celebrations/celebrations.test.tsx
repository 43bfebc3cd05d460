import { act } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { resetTo } from '~/shared/deep-links/open-screens';
import { navigationRef } from '~/utils/navigation';

import { ProgramLevelComplete } from './ProgramLevelComplete';

const nothing = () => undefined;
const Celebration = () => <ProgramLevelComplete onClose={nothing} onPress={nothing} />;

const home = { name: 'HomeTabs' };
const meal = { name: 'SearchStack', params: { flow: 'meal-logging' } };

test.each([
  { from: 'GenericForm', over: [home], open: ['HomeTabs', 'ProgramOverview'] },
  { from: 'GenericForm', over: [home, meal], open: ['HomeTabs', 'SearchStack', 'ProgramOverview'] },
  { from: 'Community.PostEditor', over: [home], open: ['HomeTabs', 'Community.PostEditor'] },
] as const)('a celebration leaves $open open: the task closes, no meal or post does', async (stage) => {
  const { from, over, open } = stage;
  const { store } = await startBackend('rosa');
  const leadsTo = ['HomeTabs', 'SearchStack', 'ProgramOverview'] as const;
  await openScreen({ store, name: from, screen: Celebration, leadsTo: [...leadsTo] });
  jest.useFakeTimers({ advanceTimers: true });
  act(() => resetTo([...over, { name: from }]));
  await act(() => jest.advanceTimersByTimeAsync(3000));
  jest.useRealTimers();
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(open);
});
