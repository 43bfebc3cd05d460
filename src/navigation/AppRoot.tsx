import { useEffect } from 'react';
import { StatusBar, StyleSheet } from 'react-native';

import { initSentry } from '~/analytics/init-sentry';
import { startAdMeasurement } from '~/platform/ad-measurement';
import { TouchBoundary } from '~/platform/crash-reports/TouchBoundary';
import { quietDevelopmentLogs } from '~/platform/development-logs';
import { keepFocusInSight } from '~/platform/focus-ring';
import { GestureRoot } from '~/platform/gesture-root';
import { ignoreUnintendedKeyPresses } from '~/platform/hasty-keys';
import { resetInitialLink } from '~/platform/initial-link';
import { pressTouchedControl } from '~/platform/moved-controls';
import { keepSplash } from '~/platform/splash';

import { AppContent } from './AppContent';
import { AppErrorBoundary } from './error-boundary/AppErrorBoundary';
import { BelowIncidents } from './incidents/BelowIncidents';
import './journey-handle';
import { Providers } from './Providers';

keepSplash();
initSentry();
startAdMeasurement();
quietDevelopmentLogs();
keepFocusInSight();
ignoreUnintendedKeyPresses();
pressTouchedControl();

export function AppRoot() {
  useEffect(resetInitialLink, []);
  return (
    <GestureRoot style={styles.root}>
      {/* Default for screens that don't set it themselves. A white clock would be invisible on the light
          backgrounds. */}
      <StatusBar barStyle="dark-content" />
      <Providers>
        <TouchBoundary>
          <BelowIncidents>
            <AppErrorBoundary>
              <AppContent />
            </AppErrorBoundary>
          </BelowIncidents>
        </TouchBoundary>
      </Providers>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
