import { communityChatApi, CommunityChatApiTagTypes } from './client';

const { notificationStatus } = CommunityChatApiTagTypes;

interface ForMember {
  forUsername?: string;
}

interface Channel extends ForMember {
  systemChannelId: string;
}

/** A phone that changes its network may never hear the answer, and the chat can't come back without one. */
const TOKEN_TIMEOUT_MS = 20_000;

interface NotificationStatus {
  /** Whether the member is notified of what is written there. */
  enabled: boolean;
}

export interface ChatProfile {
  /** "ALLOCATED": the app may connect; "PENDING": it soon may. */
  status: string;
  /** The kind of chat user: "COACH", "CUSTOMER" or "TESTER". */
  type: string;
}

const notificationsOf = ({ systemChannelId, forUsername }: Channel) => ({
  url: `/public/channel/${encodeURIComponent(systemChannelId)}/notifications`,
  params: { for_username: forUsername },
});

export const communityChatEndpoints = communityChatApi.injectEndpoints({
  endpoints: (build) => ({
    getNotificationStatus: build.query<NotificationStatus, Channel>({
      query: notificationsOf,
      providesTags: (_answer, _error, { systemChannelId }) => [
        { type: notificationStatus, id: systemChannelId },
      ],
    }),
    setNotificationStatus: build.mutation<unknown, Channel & { setNotifications: NotificationStatus }>({
      query: ({ setNotifications, ...channel }) => ({
        ...notificationsOf(channel),
        method: 'PUT',
        body: setNotifications,
      }),
      // Also where it is stored: the status may have been read before, and come after the new value showed.
      invalidatesTags: (_answer, _error, { systemChannelId: id }) => [{ type: notificationStatus, id }],
      /** The new value shows at once, and the server's comes back when it refuses. */
      async onQueryStarted({ setNotifications, ...channel }, { dispatch, queryFulfilled }) {
        const update = dispatch(
          communityChatEndpoints.util.updateQueryData('getNotificationStatus', channel, (status) => {
            status.enabled = setNotifications.enabled;
          }),
        );
        await queryFulfilled.catch(update.undo);
      },
    }),
    findProfile: build.query<ChatProfile, ForMember | void>({
      query: (argument) => ({
        url: '/public/user/profile',
        params: { for_username: argument?.forUsername },
      }),
    }),
    /** For connecting to the hosted chat; no token is ever used twice. */
    getToken: build.query<{ auth_token: string }, ForMember | void>({
      query: (argument) => ({
        url: '/public/auth/token',
        params: { for_username: argument?.forUsername },
        timeout: TOKEN_TIMEOUT_MS,
      }),
      forceRefetch: () => true,
      keepUnusedDataFor: 0,
    }),
  }),
});

export const { useFindProfileQuery, useGetNotificationStatusQuery, useSetNotificationStatusMutation } =
  communityChatEndpoints;
