import { StyleSheet } from 'react-native';

import { initSentry } from '~/analytics/init-sentry';
import { GestureRoot } from '~/platform/gesture-root';
import { keepSplash } from '~/platform/splash';

import { AppContent } from './AppContent';
import { AppErrorBoundary } from './error-boundary/AppErrorBoundary';
import { AppIncidentBanner } from './incidents/AppIncidentBanner';
import './journey-handle';
import { Providers } from './Providers';

keepSplash();
initSentry();

export function AppRoot() {
  return (
    <GestureRoot style={styles.root}>
      <Providers>
        <AppErrorBoundary>
          <AppContent />
        </AppErrorBoundary>
        <AppIncidentBanner />
      </Providers>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
