import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';

import { sentryService } from '~/platform/crash-reports/sentry-service';
import { kameleeonClient } from '~/platform/feature-flags';
import { useGetTabQuery } from '~/services/companion-tab/endpoints';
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
  // One without a variation is left out of a JSON text.
  return JSON.stringify(Object.fromEntries(variations));
}

/** A JSON text of the member's variation of every flag that the service chooses the tab by; none until they are known. */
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

/** What the service chose for the member's home tab. All of its readers share one answer. */
export const useGetCompanionDataQuery = () => useGetTabQuery(useTabRequest());

/** Testers see every component, and samples in place of what the service would fill them with. */
export const useShouldMockCompanionAnswer = (): boolean =>
  useKameleoonFlag('companion_test_enabler', 'non-tester') === 'tester';

/**
 * What the service had sent for a component when its card opened the screen that asks. The tab comes anew with every return
 * to the app, and would change the list or the film there under its title.
 */
export function useGetCompanionPayload<Payload extends object>(
  componentName: string,
): Partial<Payload> | undefined {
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
  return payload as Partial<Payload> | undefined;
}
