import { useEffect, useEffectEvent, useMemo, useSyncExternalStore } from 'react';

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

/** The member's variation of every flag that the service chooses the tab by; none until they are known. */
export function useCompanionAllFeatureFlags(): Record<string, string> {
  const username = useAppSelector(selectUsername);
  const isReady = useSyncExternalStore(kameleeonClient.onInitialized, kameleeonClient.isInitialized);
  return useMemo(() => {
    if (!isReady || !username) return {};
    const flags = kameleeonClient.getFeatureFlags().filter(({ key }) => key.startsWith('companion_'));
    return Object.fromEntries(
      flags.flatMap(({ key }) => {
        const variation = kameleeonClient.getVariationKey(username, key);
        return variation === undefined ? [] : [[key, variation]];
      }),
    );
  }, [isReady, username]);
}

const useTabRequest = () => ({
  v: useGetCompanionDataVersion(),
  testPreparationDate: useAppSelector(selectStudyStartDateString) ?? undefined,
  resultsShippedAt: useAppSelector(selectMetabolicResultsShippedAt) ?? undefined,
  'X-Feature-Flags': JSON.stringify(useCompanionAllFeatureFlags()),
});

/** What the service chose for the member's home tab. All of its readers share one answer. */
export const useGetCompanionDataQuery = () => useGetTabQuery(useTabRequest());

/** The same for a single card, which needn't be drawn anew because the service is asked again. */
export const useCompanionComponents = () =>
  useGetTabQuery(useTabRequest(), { selectFromResult: ({ data }) => ({ components: data?.components }) })
    .components;

/** Testers see every component, and samples in place of what the service would fill them with. */
export const useShouldMockCompanionAnswer = (): boolean =>
  useKameleoonFlag('companion_test_enabler', 'non-tester') === 'tester';

/** What the service sent for that component; null before there is an answer. */
export function useGetCompanionPayload<Payload extends object>(
  componentName: string,
): Partial<Payload> | null | undefined {
  const answer = useCompanionComponents();
  const components = useShouldMockCompanionAnswer() ? mockedComponents : answer;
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
  if (!components) return null;
  return components.find(({ name }) => name === componentName)?.payload as Partial<Payload> | undefined;
}
