import type { TestConfiguration } from '~/domain/test-programme/retests';
import { TOO_LATE } from '~/services/base/fetch-error';

import { testingCycleServiceApi, TestingCycleTagTypes } from './client';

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
      extraOptions: { expectedStatus: TOO_LATE },
      invalidatesTags: [testConfig],
    }),
  }),
});

export const { useGetLatestTestConfigQuery, useGetFullTestConfigurationsQuery, usePatchTestConfigMutation } =
  testingCycleEndpoints;
