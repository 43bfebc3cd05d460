import { memberDirectoryApi } from './client';

const ONE_DAY_S = 86_400;

/** Free members have an account behind them; anonymous ones have nothing but a username. */
interface MemberDetails {
  username: string;
  name?: { first_name?: string | null; last_name?: string | null };
  email_address?: string | null;
  sex?: string | null;
  date_of_birth?: string | null;
  created_at?: string;
}

interface FirstNameUpdate {
  first_name: string;
  /** The screen that made the change. */
  updated_by: string;
}

const memberDirectoryEndpoints = memberDirectoryApi.injectEndpoints({
  endpoints: (build) => ({
    /** The record of the member who is signed in. */
    getMemberByUsername: build.query<{ details: MemberDetails }, void>({
      query: () => '/public/members/me',
      providesTags: ['memberDetails'],
      keepUnusedDataFor: ONE_DAY_S,
    }),
    updateMemberFirstName: build.mutation<unknown, { firstNameUpdate: FirstNameUpdate }>({
      query: ({ firstNameUpdate }) => ({
        url: '/public/members/me/first_name',
        method: 'POST',
        body: firstNameUpdate,
      }),
      invalidatesTags: ['memberDetails'],
    }),
  }),
});

export const { useGetMemberByUsernameQuery, useUpdateMemberFirstNameMutation } = memberDirectoryEndpoints;
