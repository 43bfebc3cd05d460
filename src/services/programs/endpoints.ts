import { dataOrUndefined } from '~/services/base/data-or-undefined';
import { plainPatch, plainPost } from '~/services/base/plain-request';
import {
  resetProgramState,
  setPatchUserProgramIsFetching,
  setProgram,
  type ProgramState,
} from '~/store/slices/program';

import { programsApi, ProgramsServiceApiTagTypes } from './client';
import { mapProgress, mapUserProgram } from './mappers';
import type { ServerProgram, ServerUserProgram, UserProgramChange } from './types';

const { programs, userPrograms } = ProgramsServiceApiTagTypes;

interface ForMember {
  forUsername?: string;
}

interface InLocale {
  /** "en-GB" or "en". */
  locale?: string;
}

const listOfUserPrograms = { type: userPrograms, id: 'LIST' };

const readOpenProgram = (getState: () => unknown) => (getState() as { program: ProgramState }).program;

export const programsEndpoints = programsApi.injectEndpoints({
  endpoints: (build) => ({
    getPrograms: build.query<ServerProgram[], InLocale>({
      query: ({ locale }) => ({ url: '/public/programs', params: { locale } }),
      providesTags: (list) =>
        list ? [{ type: programs, id: 'LIST' }, ...list.map(({ id }) => ({ type: programs, id }))] : [],
    }),
    getProgramOverview: build.query<ServerProgram, InLocale & { id: string }>({
      query: ({ id, locale }) => ({
        url: `/public/program-overview/${encodeURIComponent(id)}`,
        params: { locale },
      }),
      providesTags: (program) => (program ? [{ type: programs, id: program.id }] : []),
    }),
    getUserPrograms: build.query<ServerUserProgram[], ForMember>({
      query: ({ forUsername }) => ({
        url: '/public/user-programs',
        params: { for_username: forUsername },
      }),
      providesTags: (list = []) => [
        listOfUserPrograms,
        ...list.map(({ id }) => ({ type: userPrograms, id })),
      ],
    }),
    getUserProgram: build.query<ServerUserProgram, InLocale & { id: string }>({
      query: ({ id, locale }) => ({
        url: `/public/user-program/${encodeURIComponent(id)}`,
        params: { locale },
      }),
      providesTags: (userProgram) => (userProgram ? [{ type: userPrograms, id: userProgram.id }] : []),
      /**
       * Only updates the store if it contains this programme or none. Screens may load several programmes.
       */
      async onQueryStarted(_, { dispatch, getState, queryFulfilled }) {
        const userProgram = await dataOrUndefined(queryFulfilled);
        if (!userProgram) return;
        const { programId, userProgramId } = readOpenProgram(getState);
        if (!programId || userProgramId === userProgram.id) dispatch(setProgram(mapUserProgram(userProgram)));
      },
    }),
    patchUserProgram: build.mutation<
      ServerUserProgram,
      InLocale & { id: string; patchParams: UserProgramChange }
    >({
      query: ({ id, patchParams, locale }) => ({
        url: `/public/user-program/${encodeURIComponent(id)}`,
        method: 'PATCH',
        params: { locale },
        body: patchParams,
      }),
      async onQueryStarted({ id }, { dispatch, getState, queryFulfilled }) {
        dispatch(setPatchUserProgramIsFetching(true));
        const { selectCachedArgsForQuery, updateQueryData } = programsEndpoints.util;
        const patched = await dataOrUndefined(queryFulfilled);
        if (patched) {
          for (const argument of selectCachedArgsForQuery(getState(), 'getUserProgram')) {
            if (argument.id === id) dispatch(updateQueryData('getUserProgram', argument, () => patched));
          }
          for (const argument of selectCachedArgsForQuery(getState(), 'getUserPrograms')) {
            dispatch(
              updateQueryData('getUserPrograms', argument, (list) =>
                list.map((one) => (one.id === id ? patched : one)),
              ),
            );
          }
          // The member may have opened another programme in the meantime.
          if (readOpenProgram(getState).userProgramId === id) dispatch(setProgram(mapProgress(patched)));
        }
        // Also after a failure: screens don't reload the programme while the flag is set.
        dispatch(setPatchUserProgramIsFetching(false));
      },
    }),
    enrollUserToSpecificProgramVersion: build.mutation<
      ServerUserProgram,
      ForMember & InLocale & { internalId: string; version?: string }
    >({
      query: ({ internalId, version, locale, forUsername }) => ({
        url: `/public/program/internalId/${encodeURIComponent(internalId)}/enroll`,
        method: 'PATCH',
        params: { version, locale, for_username: forUsername },
      }),
      invalidatesTags: [listOfUserPrograms],
      onQueryStarted: storeProgress,
    }),
    inviteUserToSpecificProgramVersion: build.mutation<
      unknown,
      ForMember & { internalId: string; version?: string }
    >({
      query: ({ internalId, version, forUsername }) => ({
        url: `/public/program/internalId/${encodeURIComponent(internalId)}/invite`,
        method: 'POST',
        params: { version, for_username: forUsername },
      }),
    }),
    unenrollUserFromProgram: build.mutation<unknown, ForMember & { userProgramId: string }>({
      query: ({ userProgramId, forUsername }) => ({
        url: `/public/user-program/${encodeURIComponent(userProgramId)}/unenroll`,
        method: 'PATCH',
        params: { for_username: forUsername },
      }),
      invalidatesTags: (_answer, _error, { userProgramId: id }) => [
        listOfUserPrograms,
        { type: userPrograms, id },
      ],
      async onQueryStarted(_, { dispatch, queryFulfilled }) {
        try {
          await queryFulfilled;
        } catch {
          // The caller of the endpoint gets the error.
          return;
        }
        dispatch(resetProgramState());
        dispatch(programsApi.util.resetApiState());
      },
    }),
    /** For testers: completes all tasks before this one. Levels and tasks are counted from 1. */
    fastForwardUserProgramUntil: build.mutation<
      ServerUserProgram,
      InLocale & { id: string; level: number; task: number }
    >({
      query: ({ id, ...params }) => ({
        url: `/public/user-program/fast-forward-until/${encodeURIComponent(id)}`,
        method: 'POST',
        params,
      }),
      invalidatesTags: (userProgram, _error, { id }) => [{ type: userPrograms, id: userProgram?.id ?? id }],
      onQueryStarted: storeProgress,
    }),

    // No screen uses these endpoints of the service.
    enrollUserToProgram: build.mutation(plainPatch('/public/program/{programId}/enroll')),
    inviteUserToProgram: build.mutation(plainPost('/public/program/{programId}/invite')),
    createOrUpdate: build.mutation(plainPost('/public/webhook/program/item/{id}')),
  }),
});

async function storeProgress(
  _argument: unknown,
  {
    dispatch,
    getState,
    queryFulfilled,
  }: {
    dispatch: (action: ReturnType<typeof setProgram>) => unknown;
    getState: () => unknown;
    queryFulfilled: Promise<{ data: ServerUserProgram }>;
  },
) {
  const userProgram = await dataOrUndefined(queryFulfilled);
  if (!userProgram) return;
  // The member may have opened another programme in the meantime.
  const { programId = userProgram.program.id } = readOpenProgram(getState);
  if (programId === userProgram.program.id) dispatch(setProgram(mapProgress(userProgram)));
}

export const {
  useGetProgramsQuery,
  useGetProgramOverviewQuery,
  useGetUserProgramsQuery,
  useGetUserProgramQuery,
  useEnrollUserToSpecificProgramVersionMutation,
  useInviteUserToSpecificProgramVersionMutation,
  useUnenrollUserFromProgramMutation,
  useFastForwardUserProgramUntilMutation,
} = programsEndpoints;
