import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Button } from 'react-native';

import { navigationRef, useAppNavigation } from './navigation';

function First() {
  const navigation = useAppNavigation();
  return <Button title="Open" onPress={() => navigation.push('Second' as 'Legals')} />;
}

test('opens a screen once when it is asked for twice before it shows', () => {
  const Stack = createStackNavigator();
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="First" component={First} />
        <Stack.Screen name="Second" component={First} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const openButton = screen.getByRole('button', { name: 'Open' });
  act(() => {
    fireEvent.click(openButton);
    fireEvent.click(openButton);
  });
  const names = () => navigationRef.getRootState()?.routes.map(({ name }) => name as string);
  expect(names()).toEqual(['First', 'Second']);

  // The same screen may still open another of its kind.
  fireEvent.click(screen.getAllByRole('button', { name: 'Open' }).at(-1)!);
  expect(names()).toEqual(['First', 'Second', 'Second']);
});
