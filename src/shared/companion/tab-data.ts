import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';

import { sentryService } from '~/platform/crash-reports/sentry-service';
import { kameleeonClient } from '~/platform/feature-flags';
import { useGetTabQuery } from '~/services/companion-tab/endpoints';
import type { CompanionPayload } from '~/services/companion-tab/payload';
import { useKameleoonFlag } from '~/shared/feature-flags/use-kameleoon-flag';
import { useEnableCompanionHomepage } from '~/shared/member/use-enable-companion-homepage';
import {
  selectMetabolicResultsShippedAt,
  selectStudyStartDateString,
  selectUsername,
} from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

import { mockedComponents } from './mocked-components';

export const useGetCompanionDataVersion = (): 'V10' | 'V2' => (useEnableCompanionHomepage() ? 'V10' : 'V2');

function readFlags(username: string | null | undefined): string {
  if (!kameleeonClient.isInitialized() || !username) return '{}';
  const flags = kameleeonClient.getFeatureFlags().filter(({ key }) => key.startsWith('companion_'));
  const variations = flags.map(({ key }) => [key, kameleeonClient.getVariationKey(username, key)] as const);
  // `JSON.stringify` leaves out flags without a variation.
  return JSON.stringify(Object.fromEntries(variations));
}

/**
 * Returns the member's variations of all flags for the home tab, as JSON. The service uses them to choose the
 * tab's content. Returns "{}" until the flags are known.
 */
export function useCompanionAllFeatureFlags(): string {
  const username = useAppSelector(selectUsername);
  return useSyncExternalStore(kameleeonClient.onInitialized, () => readFlags(username));
}

const useTabRequest = () => ({
  v: useGetCompanionDataVersion(),
  testPreparationDate: useAppSelector(selectStudyStartDateString) ?? undefined,
  resultsShippedAt: useAppSelector(selectMetabolicResultsShippedAt) ?? undefined,
  'X-Feature-Flags': useCompanionAllFeatureFlags(),
});

/**
 * Returns the content that the service has chosen for the member's home tab. All components share the same
 * response.
 */
export const useGetCompanionDataQuery = () => useGetTabQuery(useTabRequest());

/** Whether the member is a tester, who sees all components of the home tab with sample data. */
export const useShouldMockCompanionAnswer = (): boolean =>
  useKameleoonFlag('companion_test_enabler', 'non-tester') === 'tester';

/**
 * Returns the data of a component of the home tab, as it was when the screen opened. The tab reloads when the
 * member returns to the app. Without this, the content of the open screen would change.
 */
export function useGetCompanionPayload(componentName: string): CompanionPayload | undefined {
  const { data } = useGetCompanionDataQuery();
  const components = useShouldMockCompanionAnswer() ? mockedComponents : data?.components;
  const report = useEffectEvent(() =>
    sentryService.captureException({
      title: 'Companion Error',
      message: `No data found for ${componentName}`,
      tags: { componentName },
      fingerprint: ['no-data-for-payload-found', componentName],
    }),
  );
  const isMissing = !components;
  useEffect(() => {
    if (isMissing) report();
  }, [isMissing]);
  const [payload] = useState(components?.find(({ name }) => name === componentName)?.payload);
  return payload;
}
