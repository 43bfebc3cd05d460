import { baseApi } from './client';

export interface ResultsTimelineRecord {
  /** "DONE" once the laboratory has received the sample or the sensor's data. */
  sample_analysis?: {
    dbs_test_status?: string;
    cgm_test_status?: string;
    microbiome_test_status?: string;
  };
  results_ready_to_view?: {
    /** Local day on which the laboratory expects to have the gut results. */
    expected?: string;
    metabolic_expected?: string;
  };
}

export const resultsTimelineApi = baseApi.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getResultsTimeline: build.query<ResultsTimelineRecord, void>({
      query: () => '/kiv_app/v3/test-results-timeline/build-timeline/',
    }),
  }),
});

export const { useGetResultsTimelineQuery } = resultsTimelineApi;
