import { act } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { resetTo } from '~/shared/deep-links/open-screens';
import { SearchStack } from '~/shared/navigation/root-stack';
import { useUnsavedWork } from '~/shared/navigation/work-in-hand';
import { navigationRef, useAppRoute } from '~/utils/navigation';

import { ProgramLevelComplete } from './ProgramLevelComplete';

const nothing = () => undefined;
function Celebration() {
  const { name } = useAppRoute();
  useUnsavedWork(() => name === 'Community.PostEditor');
  return <ProgramLevelComplete onClose={nothing} onPress={nothing} />;
}

const RecipeEditor = () => (
  <SearchStack.Navigator>
    <SearchStack.Screen name="UpdatedCustomRecipeEdit" component={Celebration} />
  </SearchStack.Navigator>
);

const home = { name: 'HomeTabs' };
const meal = { name: 'SearchStack', params: { flow: 'meal-logging' } };
const ingredient = { name: 'SearchStack', params: { flow: 'recipe-editing' } };

test.each([
  { from: 'GenericForm', over: [home], open: ['HomeTabs', 'ProgramOverview'] },
  { from: 'GenericForm', over: [home, meal], open: ['HomeTabs', 'SearchStack', 'ProgramOverview'] },
  { from: 'GenericForm', over: [home, ingredient], open: ['HomeTabs', 'SearchStack', 'ProgramOverview'] },
  { from: 'Community.PostEditor', over: [home], open: ['HomeTabs', 'Community.PostEditor'] },
  { from: 'SearchStack', over: [home], open: ['HomeTabs', 'SearchStack'] },
] as const)(
  'a celebration closes the task, but no meal, recipe or post in progress: $open stay open',
  async (stage) => {
    const { from, over, open } = stage;
    const { store } = await startBackend('rosa');
    const isRecipe = from === 'SearchStack';
    const leadsTo = ['HomeTabs', 'ProgramOverview', ...(isRecipe ? [] : ['SearchStack' as const])] as const;
    await openScreen({
      store,
      name: from,
      screen: isRecipe ? RecipeEditor : Celebration,
      leadsTo: [...leadsTo],
    });
    jest.useFakeTimers({ advanceTimers: true });
    act(() => resetTo([...over, { name: from }]));
    await act(() => jest.advanceTimersByTimeAsync(3000));
    jest.useRealTimers();
    expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(open);
  },
);
