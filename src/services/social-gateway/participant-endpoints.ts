import { dataOrUndefined } from '~/services/base/data-or-undefined';

import { socialGatewayServiceApi, SocialGatewayApiTagTypes } from './client';
import type { CommunityNotification, UserConsent } from './types';

/** Endpoints for the member's own notifications, roles and consent in the community. */
export const participantEndpoints = socialGatewayServiceApi.injectEndpoints({
  endpoints: (build) => {
    /** Creates an endpoint that marks notifications as seen or read. `body` contains their ids. */
    const marking = (mark: 'seen' | 'read') =>
      build.mutation<unknown, { body: string[] }>({
        query: ({ body }) => ({ url: `/public/notifications/${mark}`, method: 'POST', body }),
        async onQueryStarted({ body }, { dispatch, queryFulfilled }) {
          /** Changes the marks in the cache. Returns the ids of the notifications that were changed. */
          const show = (ids: readonly string[], isMarked: boolean) => {
            const changed: string[] = [];
            dispatch(
              participantEndpoints.util.updateQueryData('getNotifications', undefined, (list) => {
                for (const one of list) {
                  if (!ids.includes(one.id) || one[`is_${mark}`] === isMarked) continue;
                  one[`is_${mark}`] = isMarked;
                  changed.push(one.id);
                }
              }),
            );
            return changed;
          };
          const marked = show(body, true);
          // Repeats the change after a success, because the list may have been reloaded before it was saved.
          await queryFulfilled.then(
            () => show(body, true),
            () => show(marked, false),
          );
        },
      });

    return {
      getNotifications: build.query<CommunityNotification[], void>({
        query: () => '/public/notifications',
        providesTags: [SocialGatewayApiTagTypes.notifications],
      }),
      markNotificationsAsSeen: marking('seen'),
      markNotificationsAsRead: marking('read'),
      getNotificationsStatus: build.query<{ notifications_enabled: boolean }, void>({
        query: () => '/public/users/notifications-status',
      }),
      updateNotificationsStatus: build.mutation<
        unknown,
        { userNotificationsStatus: { notifications_enabled: boolean } }
      >({
        query: ({ userNotificationsStatus: body }) => ({
          url: '/public/users/notifications-status',
          method: 'PUT',
          body,
        }),
        async onQueryStarted({ userNotificationsStatus }, { dispatch, queryFulfilled }) {
          const switched = dispatch(
            participantEndpoints.util.updateQueryData('getNotificationsStatus', undefined, (status) => {
              Object.assign(status, userNotificationsStatus);
            }),
          );
          await queryFulfilled.catch(switched.undo);
        },
      }),

      getUserRoles: build.query<{ roles: string[] }, void>({ query: () => '/public/users/roles' }),
      getUserConsent: build.query<UserConsent, void>({ query: () => '/public/user-consent' }),
      postUserConsent: build.mutation<UserConsent, { createUserConsentRequest: UserConsent }>({
        query: ({ createUserConsentRequest: body }) => ({
          url: '/public/user-consent',
          method: 'POST',
          body,
        }),
        async onQueryStarted(_, { dispatch, queryFulfilled }) {
          const saved = await dataOrUndefined(queryFulfilled);
          if (!saved) return;
          const { consented, responded_at } = saved;
          dispatch(
            participantEndpoints.util.updateQueryData('getUserConsent', undefined, (consent) => {
              Object.assign(consent, { consented, responded_at });
            }),
          );
        },
      }),
    };
  },
});

export const {
  useGetNotificationsQuery,
  useMarkNotificationsAsSeenMutation,
  useMarkNotificationsAsReadMutation,
  useGetNotificationsStatusQuery,
  useUpdateNotificationsStatusMutation,
  useGetUserRolesQuery,
  useGetUserConsentQuery,
  usePostUserConsentMutation,
} = participantEndpoints;
