import { NavigationContainer } from '@react-navigation/native';
import type { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';
import type { FunctionComponent } from 'react';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { AppModalProvider } from '~/shared/app-modal/AppModalProvider';
import { FirebaseAuthProvider } from '~/shared/identity/FirebaseAuthProvider';
import { RootStack } from '~/shared/navigation/root-stack';
import { ScreenFrame } from '~/shared/navigation/ScreenFrame';
import type { createStore } from '~/store/store';
import { navigationRef, type RootParams, type SearchParams } from '~/utils/navigation';

import { OpenedRoute } from './OpenedRoute';

type Route = keyof (RootParams & SearchParams);

interface Options {
  store: ReturnType<typeof createStore>;
  name: Route;
  screen: FunctionComponent;
  params?: object;
  /** Routes that the screen can open. Each one only shows its name. */
  leadsTo?: Route[];
  /** The route below the screen, to which the member can go back. Must be in `leadsTo`. */
  cameFrom?: Route;
}

// Tests also render screens of the search stack in this stack, so it needs the types of both.
const Stack = RootStack as unknown as ReturnType<typeof createStackNavigator<RootParams & SearchParams>>;

/** Renders a screen as in the app. `store` comes from `startBackend`. */
export async function openScreen({ store, name, screen: Screen, params, leadsTo = [], cameFrom }: Options) {
  const routes = cameFrom && [{ name: cameFrom }, { name, params }];
  const content = (
    <Provider store={store}>
      <FirebaseAuthProvider>
        <SafeAreaProvider initialMetrics={PHONE}>
          <AppModalProvider>
            <NavigationContainer
              ref={navigationRef}
              documentTitle={{ enabled: false }}
              initialState={routes && { routes }}
            >
              <Stack.Navigator
                screenLayout={({ children }) => <ScreenFrame>{children}</ScreenFrame>}
                screenOptions={{ animation: 'none', headerShown: false }}
              >
                <Stack.Screen name={name} initialParams={params}>
                  {() => <Screen />}
                </Stack.Screen>
                {leadsTo.map((route) => (
                  <Stack.Screen key={route} name={route} component={OpenedRoute} />
                ))}
              </Stack.Navigator>
            </NavigationContainer>
          </AppModalProvider>
        </SafeAreaProvider>
      </FirebaseAuthProvider>
    </Provider>
  );
  // Waits, because the screen loads some of its code while it is rendered.
  return act(async () => render(content));
}

const PHONE = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
