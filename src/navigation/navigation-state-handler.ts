import type { NavigationState } from '@react-navigation/native';

import { createScreenNavigationEvent } from '~/analytics/freemium/app-events';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { getAdditionalViewScreenEventProperties } from '~/analytics/screens/additional-properties';
import { getCurrentRoute, isFreemiumAppScreen } from '~/analytics/screens/routes';
import { closeScreen, viewScreen } from '~/analytics/screens/screen-session';
import { setBugReportMetadata } from '~/platform/bug-reports';
import { store } from '~/store/store';

/**
 * Returns a handler that sends an analytics event whenever another screen opens. Each edition has its own
 * events.
 */
export function createNavigationStateHandler() {
  let lastScreen = '';
  return {
    async onStateChange(state: NavigationState | undefined) {
      const route = state && getCurrentRoute(state);
      if (!route?.name || route.name === lastScreen) return;
      const screen = route.name;
      const origin = lastScreen;
      if (isFreemiumAppScreen(screen)) {
        setBugReportMetadata('currentScreen', screen);
        freemiumAnalyticsService.track(createScreenNavigationEvent({ name: screen, origin }));
      } else {
        const { dispatch } = store.present;
        await dispatch(closeScreen());
        const additionalProperties = getAdditionalViewScreenEventProperties(route);
        void dispatch(viewScreen({ screen, additionalProperties, origin }));
      }
      lastScreen = screen;
    },
  };
}
