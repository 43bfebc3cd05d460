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
  /** Called with the height of the banner, which covers the top of the screen, and with 0 when it is gone. */
  onHeight: (height: number) => void;
}

/**
 * Shows an ongoing incident until it is dismissed, and again after each update. If it is dismissed, the next
 * member doesn't see it either.
 */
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
