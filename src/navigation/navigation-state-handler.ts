import type { NavigationState } from '@react-navigation/native';

import { createScreenNavigationEvent } from '~/analytics/freemium/app-events';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { getAdditionalViewScreenEventProperties } from '~/analytics/screens/additional-properties';
import { getCurrentRoute, isFreemiumAppScreen } from '~/analytics/screens/routes';
import { closeScreen, viewScreen } from '~/analytics/screens/screen-session';
import { setBugReportMetadata } from '~/platform/bug-reports';
import { store } from '~/store/store';

/** Turns every change of the screen in view into the event of its edition. */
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
