import { BuildName } from '~/utils/build-info';

import { userContentTrackerServiceApi } from './client';

const environments = { alpha: 'ALPHA', beta: 'BETA', production: 'PROD' } as const;

export const getContentTrackingEnvironment = () => environments[BuildName];

export interface ContentTrackingRecord {
  content_id: string;
  content_type: string;
  interaction_type: 'TAPPED' | 'VIEWED' | 'COMPLETED';
  source: 'app';
  environment: ReturnType<typeof getContentTrackingEnvironment>;
  payload: object;
}

export const { saveContentTracking } = userContentTrackerServiceApi.injectEndpoints({
  endpoints: (build) => ({
    saveContentTracking: build.mutation<unknown, ContentTrackingRecord>({
      query: (body) => ({ url: '/tracked_content', method: 'POST', body }),
    }),
  }),
}).endpoints;
