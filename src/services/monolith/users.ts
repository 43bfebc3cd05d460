import type { MemberProfile } from '~/domain/test-programme/member';
import type { Study } from '~/domain/test-programme/study';
import { dataOrUndefined } from '~/services/base/data-or-undefined';
import { TOO_LATE } from '~/services/base/fetch-error';
import { setStudy } from '~/store/slices/auth';

import { apiTagTypes, baseApi } from './client';

/** The member's login for the app of their blood sugar sensor. */
interface SensorAppAccount {
  email: string;
  password: string;
}

export const usersApi = baseApi.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getProfile: build.query<MemberProfile, void>({
      query: () => '/kiv_app/v3/users/me/',
      providesTags: [apiTagTypes.user],
    }),
    /** Returns `null` if the member has none. */
    userLibreLinkInfo: build.query<SensorAppAccount | null, void>({
      extraOptions: { mayBeNull: true },
      query: () => '/kiv_app/v3/users/libre/',
      providesTags: [apiTagTypes.user],
    }),
    /** `start_date` is the local date of the day before the test. */
    updateUserTestDate: build.mutation<Study, { start_date: string }>({
      query: (body) => ({ url: '/kiv_app/v3/users/test_start_date/', method: 'POST', body }),
      extraOptions: { expectedStatus: TOO_LATE },
      invalidatesTags: [apiTagTypes.user],
      async onQueryStarted(_body, { dispatch, queryFulfilled }) {
        const study = await dataOrUndefined(queryFulfilled);
        if (study) dispatch(setStudy(study));
      },
    }),
  }),
});

export const { useUserLibreLinkInfoQuery, useUpdateUserTestDateMutation } = usersApi;
