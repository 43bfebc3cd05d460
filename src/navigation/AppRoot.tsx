import { StyleSheet } from 'react-native';

import { GestureRoot } from '~/platform/gesture-root';
import { keepSplash } from '~/platform/splash';

import { AppContent } from './AppContent';
import './journey-handle';
import { Providers } from './Providers';

keepSplash();

export function AppRoot() {
  return (
    <GestureRoot style={styles.root}>
      <Providers>
        <AppContent />
      </Providers>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
