import { communityChatApi, CommunityChatApiTagTypes } from './client';

const { notificationStatus } = CommunityChatApiTagTypes;

interface ForMember {
  forUsername?: string;
}

interface Channel extends ForMember {
  systemChannelId: string;
}

/**
 * If a phone changes its network, the response may never arrive. The chat can't reconnect without a token.
 */
const TOKEN_TIMEOUT_MS = 20_000;

interface NotificationStatus {
  /** Whether the member gets notifications about new messages in the channel. */
  enabled: boolean;
}

export interface ChatProfile {
  /** "ALLOCATED" if the app may connect to the chat, "PENDING" if it soon may. */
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
      // Reloads the status after a success, too. An older response may have arrived after the new value was
      // shown.
      invalidatesTags: (_answer, _error, { systemChannelId: id }) => [{ type: notificationStatus, id }],
      /** Shows the new value immediately, and undoes that if the request fails. */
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
    /** Returns a token for connecting to the chat. Never cached, because each connection needs a new one. */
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
