import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';

import { navigationRef, useAppNavigation, type AppNavigation } from './navigation';

type Routes = Record<'First' | 'Second' | 'Third', undefined>;

const opened: AppNavigation<Routes>[] = [];

/**
 * Keeps the `navigation` of each screen, so that the test can use it after the screen was covered or closed.
 */
function Screen() {
  const navigation = useAppNavigation() as unknown as AppNavigation<Routes>;
  if (!opened.includes(navigation)) opened.push(navigation);
  return null;
}

const names = () => navigationRef.getRootState()?.routes.map(({ name }) => name as string);

test('only the screen in view can navigate, and all its calls in one step count', async () => {
  const Stack = createStackNavigator<Routes>();
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="First" component={Screen} />
        <Stack.Screen name="Second" component={Screen} />
        <Stack.Screen name="Third" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const first = opened[0]!;
  await act(async () => first.push('Second'));
  const second = opened[1]!;

  // The first screen is covered now. A late tap or response there must not navigate.
  for (const move of [
    () => first.push('Second'),
    () => first.navigate('Third'),
    () => first.replace('Third'),
    () => first.popTo('Third'),
    () => first.goBack(),
    () => first.popToTop(),
    () => first.reset({ index: 0, routes: [{ name: 'Third' }] }),
  ]) {
    await act(async () => move());
    expect(names()).toEqual(['First', 'Second']);
  }

  await act(async () => {
    second.goBack();
    second.navigate('Third');
  });
  expect(names()).toEqual(['First', 'Third']);
  await act(async () => second.goBack());
  expect(names()).toEqual(['First', 'Third']);

  // If the target isn't open, `popTo` replaces the current screen with it.
  await act(async () => opened[2]!.popTo('Second'));
  expect(names()).toEqual(['First', 'Second']);
  await act(async () => opened[3]!.popTo('First'));
  expect(names()).toEqual(['First']);
});
