import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationProp } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';

import { goBackOnce } from './go-back-once';

type Screens = { Home: undefined; Settings: undefined; Payments: undefined };
const Stack = createStackNavigator<Screens>();

test('two quick presses on "back" close one screen, and the next press the one below', () => {
  const root = createNavigationContainerRef<Screens>();
  const navigations: Partial<Record<keyof Screens, StackNavigationProp<Screens>>> = {};
  const screens = (['Home', 'Settings', 'Payments'] as const).map((name) => (
    <Stack.Screen key={name} name={name}>
      {({ navigation }) => {
        navigations[name] = navigation;
        return null;
      }}
    </Stack.Screen>
  ));
  render(
    <NavigationContainer ref={root}>
      <Stack.Navigator UNSTABLE_router={goBackOnce}>{screens}</Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => root.navigate('Settings'));
  act(() => root.navigate('Payments'));

  const leavePayments = navigations.Payments?.goBack;
  act(() => leavePayments?.());
  act(() => leavePayments?.());
  expect(root.getCurrentRoute()?.name).toBe('Settings');
  act(() => navigations.Settings?.goBack());
  expect(root.getCurrentRoute()?.name).toBe('Home');
});
