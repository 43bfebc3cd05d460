import { DSThemeProvider } from 'design-system/components/theme/DSThemeProvider';
import { Suspense, use, type ReactNode } from 'react';
import { Provider as StoreProvider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { AppModalProvider } from '~/shared/app-modal/AppModalProvider';
import { FirebaseAuthProvider } from '~/shared/identity/FirebaseAuthProvider';
import { ScreenHeightProvider } from '~/shared/screen-height/ScreenHeightProvider';
import { persistor, store } from '~/store/store';

/** Draws nothing until the saved state is back, so that no screen and no initialiser sees the initial one. */
function PersistenceGate({ children }: { children: ReactNode }) {
  use(persistor);
  return children;
}

export function Providers({ children }: { children: ReactNode }) {
  return (
    <StoreProvider store={store}>
      <Suspense fallback={null}>
        <PersistenceGate>
          <FirebaseAuthProvider>
            <SafeAreaProvider>
              <DSThemeProvider>
                <AppModalProvider>
                  <ScreenHeightProvider>{children}</ScreenHeightProvider>
                </AppModalProvider>
              </DSThemeProvider>
            </SafeAreaProvider>
          </FirebaseAuthProvider>
        </PersistenceGate>
      </Suspense>
    </StoreProvider>
  );
}
