import { baseApi } from './client';

export interface ResultsTimelineRecord {
  /** "DONE" once the laboratory has the sample. */
  sample_analysis?: {
    dbs_test_status?: string;
    cgm_test_status?: string;
    microbiome_test_status?: string;
  };
  results_ready_to_view?: {
    /** From which day on the gut results are expected. */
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
