import { plainGet, plainPost } from '~/services/base/plain-request';

import { companionApiTagTypes, companionTabServiceApi } from './client';
import type { CompanionPayload } from './payload';

/** One card or rail of the Classic home tab. */
export interface CompanionComponent {
  name: string;
  variant?: string;
  /** Added to the analytics events of this component. */
  analytics?: Record<string, unknown>;
  payload?: CompanionPayload;
}

export interface CompanionTab {
  components: CompanionComponent[];
}

interface WithFeatureFlags {
  /** The member's variations of all companion flags, as JSON. */
  'X-Feature-Flags': string;
}

interface TabRequest extends WithFeatureFlags {
  /** Version of the home tab's data: "V2" or "V10". */
  v: string;
  /** Date strings, as they are in the store. */
  resultsShippedAt?: string;
  testPreparationDate?: string;
  forUsername?: string;
}

interface HideRequest extends WithFeatureFlags {
  publicHiddenComponentCreateRequest: { component_name: string; v: string };
}

const flagsHeader = ({ 'X-Feature-Flags': flags }: WithFeatureFlags) => ({ 'X-Feature-Flags': flags });

export const transformCompanionGetTabQueryResponse = ({ components }: CompanionTab): CompanionTab => ({
  components,
});

export const companionTabEndpoints = companionTabServiceApi.injectEndpoints({
  endpoints: (build) => ({
    getTab: build.query<CompanionTab, TabRequest>({
      query: ({ v, resultsShippedAt, testPreparationDate, forUsername, ...flags }) => ({
        url: '/public/tab/',
        params: {
          for_username: forUsername,
          v,
          results_shipped_at: resultsShippedAt,
          test_preparation_date: testPreparationDate,
        },
        headers: flagsHeader(flags),
      }),
      transformResponse: transformCompanionGetTabQueryResponse,
      providesTags: [companionApiTagTypes.companionComponents],
    }),
    /** Hides a component. It disappears when the home tab is next loaded. */
    hideIfExists: build.mutation<unknown, HideRequest>({
      query: ({ publicHiddenComponentCreateRequest, ...flags }) => ({
        url: '/public/hidden-components/hide-if-exists/',
        method: 'POST',
        headers: flagsHeader(flags),
        body: publicHiddenComponentCreateRequest,
      }),
    }),

    // No screen uses these endpoints of the service.
    createHiddenComponent: build.mutation(plainPost('/public/hidden-components/')),
    cleanup: build.mutation(plainPost('/public/hidden-components/cleanup')),
    updateContentItemsCountMetric: build.mutation(
      plainPost('/public/contents/update-content-items-count-metric'),
    ),
    cleanup1: build.mutation(plainPost('/public/contents/cleanup')),
    getStory: build.query(plainGet('/public/story/')),
    extendStory: build.query(plainGet('/public/story/extend')),
  }),
});

export const { useGetTabQuery, useHideIfExistsMutation } = companionTabEndpoints;
