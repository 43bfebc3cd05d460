import { useState } from 'react';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { useGetOngoingIncidentsQuery, type OngoingIncident } from '~/services/status-page/endpoints';
import { selectUserExperience } from '~/store/slices/app';
import { useAppSelector } from '~/store/store';
import { isNotProdBuild } from '~/utils/build-info';

import { PerMember } from '../PerMember';
import { findIncident } from './find-incident';
import { IncidentBanner } from './IncidentBanner';

const updateOf = ({ id, last_update_at }: OngoingIncident) => `${id} ${last_update_at}`;

/** Tells of an ongoing incident, until it is dismissed or has news: also to the next member. */
export function AppIncidentBanner() {
  const [dismissed, setDismissed] = useState<readonly string[]>([]);
  return (
    <PerMember>
      <Incident
        isDismissed={(incident) => dismissed.includes(updateOf(incident))}
        dismiss={(incident) => setDismissed([...dismissed, updateOf(incident)])}
      />
    </PerMember>
  );
}

interface Props {
  isDismissed: (incident: OngoingIncident) => boolean;
  dismiss: (incident: OngoingIncident) => void;
}

function Incident({ isDismissed, dismiss }: Props) {
  const userExperience = useAppSelector(selectUserExperience);
  const { data, refetch } = useGetOngoingIncidentsQuery();
  useAppStateEffect({ onForeground: () => void refetch() });
  const incident = findIncident(data?.ongoing_incidents ?? [], userExperience, isNotProdBuild());
  if (!incident || isDismissed(incident)) return null;
  return <IncidentBanner incident={incident} onDismiss={() => dismiss(incident)} />;
}
