import { useSecondChance } from 'design-system/base/second-chance';
import { useEffect, useState } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { setupNotificationBehaviour } from '~/notifications/setup-notification-behaviour';
import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { kameleeonClient } from '~/platform/feature-flags';
import { laterComponent } from '~/shared/navigation/later-component';
import { isStorageRefused } from '~/store/saved-state';
import { setAnalyticsReady, setKameleoonInitialised } from '~/store/slices/app';
import { selectUnansweredMeals } from '~/store/slices/outbox';
import { persistor, store } from '~/store/store';
import { within } from '~/utils/within';

import { useRetries } from './use-retries';

const StorageRefusedNotice = laterComponent(
  async () => (await import('./StorageRefusedNotice')).StorageRefusedNotice,
);

const UnconfirmedMeals = laterComponent(async () => (await import('./UnconfirmedMeals')).UnconfirmedMeals);

const LONGEST_WAIT_MS = 15_000;

async function initialiseFlags(): Promise<boolean> {
  const answer = kameleeonClient.initialize().catch((cause: unknown) => {
    sentryService.captureException({
      title: 'Kameleoon Error',
      message: 'Failed to initialize Kameleoon client',
      cause,
    });
    return false;
  });
  const isInitialised = (await within(LONGEST_WAIT_MS, answer)) ?? false;
  store.dispatch(setKameleoonInitialised(isInitialised));
  return isInitialised;
}

/**
 * Loads the feature flags, and tries again if that fails. Without them, new members can't sign up by email,
 * for example.
 */
function useFlags() {
  const [hasFailed, setHasFailed] = useState(false);
  const load = () => void initialiseFlags().then((isInitialised) => setHasFailed(!isInitialised));
  useEffect(load, []);
  useSecondChance(hasFailed, load);
}

/**
 * Starts the services that all members need, once and independently of each other. Nobody has to wait for a
 * service that is down.
 */
export function AppAsyncInitialiser() {
  useRetries();
  // Saves the state now, because the phone can close the app while it is in the background.
  useAppStateEffect({ onBackground: () => void persistor.then(({ flush }) => flush()) });

  useFlags();

  useEffect(() => {
    void setupNotificationBehaviour();
    Promise.all([analyticsService.setup(), freemiumAnalyticsService.setup()])
      .catch(() => undefined)
      .then(() => store.dispatch(setAnalyticsReady(true)));
  }, []);

  // Only reads the meals from before this start of the app. Screens handle the responses for later ones.
  const [unanswered] = useState(() => selectUnansweredMeals(store.getState()));
  return (
    <>
      {isStorageRefused.useValue() ? <StorageRefusedNotice /> : null}
      {unanswered.length > 0 ? <UnconfirmedMeals meals={unanswered} /> : null}
    </>
  );
}
