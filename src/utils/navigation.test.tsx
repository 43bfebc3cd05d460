import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';

import { navigationRef, useAppNavigation, type AppNavigation } from './navigation';

type Routes = Record<'First' | 'Second' | 'Third', undefined>;

const opened: AppNavigation<Routes>[] = [];

/** Each keeps what it would move with, as one does that waits for an answer. */
function Screen() {
  const navigation = useAppNavigation() as unknown as AppNavigation<Routes>;
  if (!opened.includes(navigation)) opened.push(navigation);
  return null;
}

const names = () => navigationRef.getRootState()?.routes.map(({ name }) => name as string);

test('only the screen in view leads on, and all that it asks for in one step counts', async () => {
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

  // The press that comes before the new screen covers the old one, or an answer that comes late.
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

  // What isn't open to go back to takes the place of the screen that is left.
  await act(async () => opened[2]!.popTo('Second'));
  expect(names()).toEqual(['First', 'Second']);
  await act(async () => opened[3]!.popTo('First'));
  expect(names()).toEqual(['First']);
});
