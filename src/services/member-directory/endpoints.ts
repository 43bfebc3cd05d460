import { plainGet, plainPost } from '~/services/base/plain-request';
import { settleLetter } from '~/services/base/settle-letter';

import { memberDirectoryApi, memberDirectoryTagTypes } from './client';
import type { FirstNameUpdate, MemberDetails } from './types';

const { memberDetails } = memberDirectoryTagTypes;

export const memberDirectoryEndpoints = memberDirectoryApi.injectEndpoints({
  endpoints: (build) => ({
    /** The record of the member who is signed in. */
    getMemberByUsername: build.query<{ details: MemberDetails }, void>({
      query: () => '/public/members/me',
      providesTags: [memberDetails],
    }),
    updateMemberFirstName: build.mutation<unknown, { firstNameUpdate: FirstNameUpdate }>({
      query: ({ firstNameUpdate }) => ({
        url: '/public/members/me/first_name',
        method: 'POST',
        body: firstNameUpdate,
      }),
      invalidatesTags: [memberDetails],
      async onQueryStarted(argument, api) {
        void settleLetter('firstName')(argument, api);
        const isSaved = await api.queryFulfilled.then(
          () => true,
          () => false,
        );
        if (isSaved) api.dispatch(showFirstName(argument.firstNameUpdate));
      },
    }),

    // No screen uses these endpoints of the service.
    getMemberCurrentRevision: build.query(plainGet('/members/{memberId}')),
    updateMemberDetails: build.mutation(plainPost('/members/{memberId}')),
    listMemberRevisions: build.query(plainGet('/members/{memberId}/revisions/')),
    getMemberSpecificRevision: build.query(plainGet('/members/{memberId}/revisions/{revisionNb}')),
    getMemberByEmail: build.query(plainGet('/members/email/{email}')),
    listMembersByIds: build.mutation(plainPost('/members/list_members_by_ids')),
    listMembersByUsernames: build.mutation(plainPost('/members/username/list_members_by_username')),
    createOrUpdateMember: build.mutation(plainPost('/members/v2/create_or_update')),
    parkEmail: build.mutation(plainPost('/members/{memberId}/park_email')),
    getLatestMemberRevisionForUsername: build.query(plainGet('/members/username/{username}')),
    getMembersWithShippingAddress: build.mutation(plainPost('/members/address/list_members_by_address')),
    search: build.mutation(plainPost('/members/v2/search')),
    bulkPublishUserDetails: build.mutation(plainPost('/members/publish/bulk')),
    getUser: build.query(plainGet('/users/{userId}')),
    getUserByUsername: build.query(plainGet('/users/username/{username}')),
    createUser: build.mutation(plainPost('/users')),
    convertExistingUserToMember: build.mutation(plainPost('/users/{username}/convert_to_member')),
  }),
});

/** Shows the new name immediately, because reloading the record can take long. */
const showFirstName = ({ first_name }: FirstNameUpdate) =>
  memberDirectoryEndpoints.util.updateQueryData('getMemberByUsername', undefined, ({ details }) => {
    details.name = { ...details.name, first_name };
  });

export const { useGetMemberByUsernameQuery, useUpdateMemberFirstNameMutation } = memberDirectoryEndpoints;
