import { NavigationContainer } from '@react-navigation/native';
import { act, configure, render } from '@testing-library/react';
import type { FunctionComponent } from 'react';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { AppModalProvider } from '~/shared/app-modal/AppModalProvider';
import { FirebaseAuthProvider } from '~/shared/identity/FirebaseAuthProvider';
import { PlaceholderScreen } from '~/shared/navigation/PlaceholderScreen';
import { RootStack } from '~/shared/navigation/root-stack';
import { ScreenFrame } from '~/shared/navigation/ScreenFrame';
import type { createStore } from '~/store/store';
import { navigationRef, type AppRoutes } from '~/utils/navigation';

interface Options {
  store: ReturnType<typeof createStore>;
  name: keyof AppRoutes;
  screen: FunctionComponent;
  params?: object;
  /** Routes that the screen opens: each shows its name. */
  leadsTo?: (keyof AppRoutes)[];
}

/** Opens a screen as a member sees it, with the store of `startBackend`. */
export async function openScreen({ store, name, screen, params, leadsTo = [] }: Options) {
  const content = (
    <Provider store={store}>
      <FirebaseAuthProvider>
        <SafeAreaProvider initialMetrics={PHONE}>
          <AppModalProvider>
            <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
              <RootStack.Navigator
                screenLayout={({ children }) => <ScreenFrame>{children}</ScreenFrame>}
                screenOptions={{ animation: 'none', headerShown: false }}
              >
                <RootStack.Screen name={name} component={screen} initialParams={params} />
                {leadsTo.map((route) => (
                  <RootStack.Screen key={route} name={route} component={PlaceholderScreen} />
                ))}
              </RootStack.Navigator>
            </NavigationContainer>
          </AppModalProvider>
        </SafeAreaProvider>
      </FirebaseAuthProvider>
    </Provider>
  );
  // Its code is loaded while it is drawn.
  return act(async () => render(content));
}

// A busy machine is no fault.
configure({ asyncUtilTimeout: 10_000 });

const PHONE = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
