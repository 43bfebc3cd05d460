import { testingCycleServiceApi, TestingCycleTagTypes } from './client';

/** One test or retest of the member. */
export interface TestConfiguration {
  /** Events and results of the test name it. */
  test_config_id: string;
  /** 1 for the first test, 2 for the first retest and so on. */
  testing_cycle: number;
  /** Null while the member has not chosen it. */
  test_start_date: string | null;
  /** For a retest one of `RETESTS_TYPES`. */
  test_configuration_type: string;
  /** On its box. */
  barcode?: string | null;
  /** On its tubes. */
  identifiers?: { STOOL?: string | null; BLOOD?: string | null };
}

interface TestConfigurations {
  test_configurations: TestConfiguration[];
}

interface ForMember {
  forUsername?: string;
}

const { testConfig } = TestingCycleTagTypes;

export const testingCycleEndpoints = testingCycleServiceApi.injectEndpoints({
  endpoints: (build) => ({
    getLatestTestConfig: build.query<TestConfigurations, ForMember | void>({
      query: (argument) => ({
        url: '/public/config/me/latest',
        params: { for_username: argument?.forUsername },
      }),
      providesTags: [testConfig],
    }),
    getFullTestConfigurations: build.query<TestConfigurations, ForMember | void>({
      query: (argument) => ({
        url: '/public/config/me',
        params: { for_username: argument?.forUsername },
      }),
    }),
    patchTestConfig: build.mutation<
      unknown,
      ForMember & { id: string; testConfigurationUpdateRequest: { test_start_date: string } }
    >({
      query: ({ id, testConfigurationUpdateRequest, forUsername }) => ({
        url: `/public/config/me/${encodeURIComponent(id)}`,
        method: 'PATCH',
        params: { for_username: forUsername },
        body: testConfigurationUpdateRequest,
      }),
      invalidatesTags: [testConfig],
    }),
  }),
});

export const { useGetLatestTestConfigQuery, useGetFullTestConfigurationsQuery, usePatchTestConfigMutation } =
  testingCycleEndpoints;
