import { useMemo } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { createLoginScreenTappedEvent } from '~/analytics/freemium/app-events';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { selectUserExperience } from '~/store/slices/app';
import { useAppSelector } from '~/store/store';

type TapLocation = 'back_button' | 'google' | 'email' | 'get_started' | 'website';

/** Reports taps during the login to the analytics of the edition in `userExperience`. */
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
