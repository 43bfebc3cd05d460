import { firebaseAuthServiceApi } from './client';

export interface AccountDeletionRequestDto {
  email: string;
  country_code: string;
  is_test: boolean;
}

export const identityBackendEndpoints = firebaseAuthServiceApi.injectEndpoints({
  endpoints: (build) => ({
    createOrCompleteAnonymousMember: build.mutation<unknown, void>({
      query: () => ({ url: '/public/member/anon', method: 'POST' }),
    }),
    deleteUserAccount: build.mutation<unknown, { accountDeletionRequestDto: AccountDeletionRequestDto }>({
      query: ({ accountDeletionRequestDto }) => ({
        url: '/public/user/me/gdpr/delete',
        method: 'POST',
        body: accountDeletionRequestDto,
      }),
    }),
  }),
});

export const { useCreateOrCompleteAnonymousMemberMutation, useDeleteUserAccountMutation } =
  identityBackendEndpoints;
