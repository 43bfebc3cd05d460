import { useState } from 'react';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { useGetOngoingIncidentsQuery, type OngoingIncident } from '~/services/status-page/endpoints';
import { selectUserExperience } from '~/store/slices/app';
import { useAppSelector } from '~/store/store';
import { isNotProdBuild } from '~/utils/build-info';

import { findIncident } from './find-incident';
import { IncidentBanner } from './IncidentBanner';

const updateOf = ({ id, last_update_at }: OngoingIncident) => `${id} ${last_update_at}`;

/** Tells of an ongoing incident, until the member dismisses it or it has news. */
export function AppIncidentBanner() {
  const userExperience = useAppSelector(selectUserExperience);
  const { data, refetch } = useGetOngoingIncidentsQuery();
  useAppStateEffect({ onForeground: () => void refetch() });
  const [dismissed, setDismissed] = useState<readonly string[]>([]);

  const incident = findIncident(data?.ongoing_incidents ?? [], userExperience, isNotProdBuild());
  if (!incident || dismissed.includes(updateOf(incident))) return null;
  return (
    <IncidentBanner incident={incident} onDismiss={() => setDismissed([...dismissed, updateOf(incident)])} />
  );
}
