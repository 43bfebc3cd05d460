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

export interface AppIncidentBannerProps {
  /** Hears how much of the screen it covers from the top on, and 0 once it is gone. */
  onHeight: (height: number) => void;
}

/** Tells of an ongoing incident, until it is dismissed or has news: also to the next member. */
export function AppIncidentBanner({ onHeight }: AppIncidentBannerProps) {
  const [dismissed, setDismissed] = useState<readonly string[]>([]);
  return (
    <PerMember>
      <Incident
        onHeight={onHeight}
        isDismissed={(incident) => dismissed.includes(updateOf(incident))}
        dismiss={(incident) => setDismissed([...dismissed, updateOf(incident)])}
      />
    </PerMember>
  );
}

interface Props extends AppIncidentBannerProps {
  isDismissed: (incident: OngoingIncident) => boolean;
  dismiss: (incident: OngoingIncident) => void;
}

function Incident({ isDismissed, dismiss, onHeight }: Props) {
  const userExperience = useAppSelector(selectUserExperience);
  const { data, refetch } = useGetOngoingIncidentsQuery();
  useAppStateEffect({ onForeground: () => void refetch() });
  const incident = findIncident(data?.ongoing_incidents ?? [], userExperience, isNotProdBuild());
  if (!incident || isDismissed(incident)) return null;
  return <IncidentBanner incident={incident} onHeight={onHeight} onDismiss={() => dismiss(incident)} />;
}
