import { useMemo } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { createLoginScreenTappedEvent } from '~/analytics/freemium/app-events';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { selectUserExperience } from '~/store/slices/app';
import { useAppSelector } from '~/store/store';

type TapLocation = 'back_button' | 'google' | 'email' | 'get_started' | 'website';

/** Signing in is told to the analytics of the edition that the member is expected to have. */
export function useSignInEvents() {
  const isFreemium = useAppSelector(selectUserExperience) === 'FREE';
  return useMemo(
    () => ({
      isFreemium,
      trackTap: (location: TapLocation) => {
        if (isFreemium) freemiumAnalyticsService.track(createLoginScreenTappedEvent(location));
        else analyticsService.track({ type: 'login_screen_tapped', tap_location: location });
      },
    }),
    [isFreemium],
  );
}
