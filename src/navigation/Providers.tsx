import { DSThemeProvider } from 'design-system/themed/theme/DSThemeProvider';
import { useEffect, useState, type ReactNode } from 'react';
import { Provider as StoreProvider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { AppModalProvider } from '~/shared/app-modal/AppModalProvider';
import { FirebaseAuthProvider, useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { lastMember } from '~/shared/identity/last-member';
import { laterComponent } from '~/shared/navigation/later-component';
import { ScreenHeightProvider } from '~/shared/navigation/ScreenHeightProvider';
import { persistor } from '~/store/store';

import { PerMember } from './PerMember';

/** Provides nothing to the screens. It only tells the experiments service who the member is. */
const Experiments = laterComponent(
  async () => (await import('~/shared/feature-flags/KameleoonProvider')).KameleoonProvider,
);

const savedState = Promise.all([persistor, lastMember]);

/** Renders nothing until the saved state is restored, so that no component sees the initial state. */
function PersistenceGate({ children }: { children: ReactNode }) {
  // Doesn't use `Suspense`, because React would delay the first screen by another 300 ms.
  const [isRestored, setIsRestored] = useState(false);
  useEffect(() => void savedState.then(() => setIsRestored(true)), []);
  return isRestored ? children : null;
}

function MemberStoreProvider({ children }: { children: ReactNode }) {
  return <StoreProvider store={useFirebaseAuthContext().store}>{children}</StoreProvider>;
}

export function Providers({ children }: { children: ReactNode }) {
  return (
    <PersistenceGate>
      <FirebaseAuthProvider>
        <MemberStoreProvider>
          <PerMember>
            <Experiments />
          </PerMember>
          <SafeAreaProvider>
            <DSThemeProvider>
              <AppModalProvider>
                <ScreenHeightProvider>{children}</ScreenHeightProvider>
              </AppModalProvider>
            </DSThemeProvider>
          </SafeAreaProvider>
        </MemberStoreProvider>
      </FirebaseAuthProvider>
    </PersistenceGate>
  );
}
