import { isNotProdBuild } from '~/utils/build-info';

import { incidentIOApi } from './client';

const FIFTEEN_MINUTES_S = 900;

export const IncidentStatus = {
  IDENTIFIED: 'identified',
  INVESTIGATING: 'investigating',
  MONITORING: 'monitoring',
} as const;
export type IncidentStatus = (typeof IncidentStatus)[keyof typeof IncidentStatus];

export const ImpactLevel = {
  PARTIAL_OUTAGE: 'partial_outage',
  DEGRADED_PERFORMANCE: 'degraded_performance',
  FULL_OUTAGE: 'full_outage',
} as const;
export type ImpactLevel = (typeof ImpactLevel)[keyof typeof ImpactLevel];

export interface OngoingIncident {
  id: string;
  name: string;
  /** Address of the incident's own page. */
  url?: string;
  last_update_at: string;
  last_update_message: string;
  affected_components: readonly { id: string }[];
}

export const statusPageEndpoints = incidentIOApi.injectEndpoints({
  endpoints: (build) => ({
    /** Loads the public status page. Production builds have a page of their own. */
    getOngoingIncidents: build.query<{ ongoing_incidents: readonly OngoingIncident[] }, void>({
      query: () => `/${isNotProdBuild() ? 'kiv-beta' : 'kiv'}/api/v1/summary`,
      keepUnusedDataFor: FIFTEEN_MINUTES_S,
    }),
  }),
});

export const { useGetOngoingIncidentsQuery } = statusPageEndpoints;
