import { NavigationContainer } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { useState, type FunctionComponent } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';

import { AppModalProvider } from '~/shared/app-modal/AppModalProvider';
import { FirebaseAuthProvider } from '~/shared/identity/FirebaseAuthProvider';
import { lazyScreen } from '~/shared/navigation/lazy-screen';
import { RootStack } from '~/shared/navigation/root-stack';
import { ScreenFrame } from '~/shared/navigation/ScreenFrame';
import { createStore } from '~/store/store';
import type { AppRoutes } from '~/utils/navigation';

interface Props {
  name: keyof AppRoutes;
  screen: () => Promise<FunctionComponent>;
  params?: object;
  /** Actions that are dispatched before the screen opens. */
  before?: UnknownAction[];
}

/** Shows one screen of the app in the gallery, with its own store. Links to other screens do nothing. */
export function ScreenStage({ name, screen, params, before = [] }: Props) {
  const [Screen] = useState(() => lazyScreen(screen));
  const [store] = useState(() => {
    const created = createStore();
    before.forEach((action) => created.dispatch(action));
    return created;
  });
  return (
    <Provider store={store}>
      <FirebaseAuthProvider>
        <AppModalProvider>
          <View style={styles.stage}>
            <NavigationContainer onUnhandledAction={() => undefined} documentTitle={{ enabled: false }}>
              <RootStack.Navigator
                screenLayout={({ children }) => <ScreenFrame>{children}</ScreenFrame>}
                screenOptions={{ headerShown: false, cardStyle: styles.stage }}
              >
                <RootStack.Screen name={name} component={Screen} initialParams={params} />
              </RootStack.Navigator>
            </NavigationContainer>
          </View>
        </AppModalProvider>
      </FirebaseAuthProvider>
    </Provider>
  );
}

const styles = StyleSheet.create({ stage: { height: '100vh' as '100%', minHeight: 0, overflow: 'hidden' } });
