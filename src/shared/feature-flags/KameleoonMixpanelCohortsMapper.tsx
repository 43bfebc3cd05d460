import { useEffect } from 'react';

import { sentryService } from '~/platform/crash-reports/sentry-service';
import { kameleeonClient } from '~/platform/feature-flags';
import { useAppSelector } from '~/store/store';

import { kameleoonCustomIndexes } from './custom-data';

async function mapCohorts(username: string) {
  try {
    const { mixpanel_cohorts } = await kameleeonClient.getRemoteVisitorData(username);
    if (!mixpanel_cohorts) throw new Error('The remote data hold no cohorts');
    if (mixpanel_cohorts.length === 0) return;
    const ids = mixpanel_cohorts.map(({ mixpanel_cohort_id }) => String(mixpanel_cohort_id));
    kameleeonClient.addCustomData(username, kameleoonCustomIndexes.mixpanel_cohort, ...ids);
    kameleeonClient.flush(username);
  } catch (cause) {
    sentryService.captureException({
      title: 'KameleoonProvider Error',
      message: `Could not find mixpanel cohorts for visitor ${username}`,
      cause,
    });
  }
}

/** Lets experiments target Classic members by their cohorts in product analytics. */
export function KameleoonMixpanelCohortsMapper() {
  const isInitialised = useAppSelector((state) => state.app.kameleoonInitialised);
  const username = useAppSelector((state) => state.auth.user?.username);

  useEffect(() => {
    if (isInitialised && username) void mapCohorts(username);
  }, [isInitialised, username]);

  return null;
}
