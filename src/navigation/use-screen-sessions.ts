import { analyticsService } from '~/analytics/classic/analytics-service';
import { appBackgroundedEvent } from '~/analytics/freemium/app-events';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { closeScreen, viewScreen } from '~/analytics/screens/screen-session';
import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { useAppDispatch } from '~/store/store';

import type { Edition } from './use-edition';

/**
 * Tells analytics when the member leaves the app. Except in the Freemium edition, also reports when they
 * return.
 */
export function useScreenSessions(edition: Edition) {
  const dispatch = useAppDispatch();
  useAppStateEffect({
    onForeground: () => {
      if (edition !== 'freemium') void dispatch(viewScreen());
    },
    onBackground: () => {
      if (edition === 'freemium') return freemiumAnalyticsService.track(appBackgroundedEvent);
      void dispatch(closeScreen());
      analyticsService.track({ type: 'app_state_set_to_background' });
    },
  });
}
