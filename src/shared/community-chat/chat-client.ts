import { openEventStream } from '~/platform/event-stream';
import { inTurn } from '~/utils/in-turn';

import type { ChatChannel, ChatMessage } from './chat-records';

/** Connecting: nobody knows yet. Failed: the newest try came to nothing. */
export type ChatStatus = 'signed-out' | 'connecting' | 'online' | 'failed';

export type ChatEvent =
  | { type: 'connection.changed'; online: boolean }
  | { type: 'message'; message: ChatMessage }
  | { type: 'read'; channelId: string };

type Listener = (event: ChatEvent) => void;
type TokenProvider = () => Promise<string>;

const LONGEST_ANSWER_MS = 20_000;
/** The server is heard of every 15 seconds; longer silence is a connection that has gone without a word. */
const LONGEST_SILENCE_MS = 40_000;
const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 30_000;

interface Connection {
  userId: string;
  getToken: TokenProvider;
  token: string;
  close: () => void;
  /** Ends a pause before the next try. */
  hurry: () => void;
}

const nothing = () => undefined;

/** Talks to the chat for one user at a time. News come as events; everything else is asked for. */
export function createChatClient(host: string, onRefusal: (cause: unknown) => void = nothing) {
  const listeners = new Set<Listener>();
  let state: { status: ChatStatus; connection?: Connection } = { status: 'signed-out' };

  const tell = (event: ChatEvent) => listeners.forEach((listener) => listener(event));
  const isCurrent = (own: Connection) => state.connection === own;
  const change = (status: ChatStatus, connection?: Connection) => {
    const isNews = status !== state.status;
    state = { status, connection };
    if (isNews) tell({ type: 'connection.changed', online: status === 'online' });
  };

  /** Settles once the server answers. A stream that ends later is opened again until the user leaves. */
  async function open(own: Connection): Promise<void> {
    own.token = await own.getToken();
    if (!isCurrent(own)) return;
    await new Promise<void>((resolve, reject) => {
      let silence: ReturnType<typeof setTimeout>;
      const end = (failure?: unknown) => {
        own.close();
        if (!isCurrent(own)) return;
        reject(failure ?? new Error('The connection has ended'));
        if (state.status !== 'online') return;
        change('connecting', own);
        openAgain(own, FIRST_PAUSE_MS);
      };
      const listenFurther = () => {
        clearTimeout(silence);
        silence = setTimeout(end, LONGEST_SILENCE_MS);
      };
      const closeStream = openEventStream(
        `${host}/events`,
        { method: 'GET', headers: { Authorization: `Bearer ${own.token}` } },
        {
          onEvent: ({ name, data }) => {
            listenFurther();
            if (name === 'connected') {
              change('online', own);
              resolve();
            } else if (name === 'message') tell({ type: 'message', message: JSON.parse(data) });
            else if (name === 'read') tell({ type: 'read', channelId: JSON.parse(data).channel_id });
          },
          onEnd: end,
        },
      );
      own.close = () => {
        clearTimeout(silence);
        closeStream();
        if (!isCurrent(own)) resolve();
      };
      listenFurther();
    });
  }

  function openAgain(own: Connection, pause: number) {
    const tryNow = () => {
      own.close();
      own.hurry = nothing;
      open(own).catch(() => {
        if (!isCurrent(own)) return;
        change('failed', own);
        openAgain(own, Math.min(2 * pause, LONGEST_PAUSE_MS));
      });
    };
    const timer = setTimeout(tryNow, pause);
    own.close = () => clearTimeout(timer);
    own.hurry = tryNow;
  }

  async function ask<Answer>(
    method: string,
    path: string,
    body?: object,
    own = state.connection,
  ): Promise<Answer> {
    if (!own) throw new Error('Nobody is connected to the chat');
    const send = async () => {
      const limit = new AbortController();
      const timer = setTimeout(() => limit.abort(new Error('The chat takes too long')), LONGEST_ANSWER_MS);
      try {
        return await fetch(`${host}${path}`, {
          method,
          headers: { Authorization: `Bearer ${own.token}`, 'Content-Type': 'application/json' },
          body: body && JSON.stringify(body),
          signal: limit.signal,
        });
      } finally {
        clearTimeout(timer);
      }
    };
    let response = await send();
    // Whoever has left gets no new token: it would be that of the next member.
    if (response.status === 401 && isCurrent(own)) {
      own.token = await own.getToken();
      response = await send();
    }
    if (response.ok) return (await response.json()) as Answer;
    const refusal = new Error(`The chat answered ${response.status} to ${method} ${path}`);
    if (isCurrent(own)) onRefusal(refusal);
    throw refusal;
  }

  const channelAt = (id: string) => `/channels/${encodeURIComponent(id)}`;
  const messageAt = (id: string) => `/messages/${encodeURIComponent(id)}`;

  const disconnectUser = () => {
    const own = state.connection;
    change('signed-out');
    own?.close();
  };

  return {
    get userId() {
      return state.connection?.userId;
    },
    getStatus: () => state.status,
    /** Returns how to end it. */
    listen(listener: Listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** Fails when the first try does, and leaves nobody connected then. */
    async connectUser(userId: string, getToken: TokenProvider) {
      disconnectUser();
      const own = { userId, getToken, token: '', close: nothing, hurry: nothing };
      change('connecting', own);
      try {
        await open(own);
      } catch (error) {
        if (isCurrent(own)) change('failed');
        throw error;
      }
    },
    disconnectUser,
    /** Opens a lost connection at once, instead of after the next pause. */
    hurry: () => state.connection?.hurry(),

    /** The member's own, the one with the newest message first. */
    queryChannels: ({ disabled, limit = 100 }: { disabled: boolean; limit?: number }) =>
      ask<ChatChannel[]>('GET', `/channels?disabled=${disabled}&limit=${limit}`),
    getChannel: (id: string) => ask<ChatChannel>('GET', channelAt(id)),
    /** The newest ones up to that moment, the oldest of them first. */
    getMessages: (channelId: string, before?: string) =>
      ask<ChatMessage[]>(
        'GET',
        `${channelAt(channelId)}/messages${before ? `?before=${encodeURIComponent(before)}` : ''}`,
      ),
    /**
     * The same id always makes the same message, however often it is sent. One goes after the other: on a bad network, what
     * was written last could else be read first. They go also when the user has left the chat by then.
     */
    sendMessage(channelId: string, message: { id: string; text: string; quotedId?: string }) {
      const own = state.connection;
      const body = { id: message.id, text: message.text, quoted_id: message.quotedId };
      return inTurn(channelId, () => ask<ChatMessage>('POST', `${channelAt(channelId)}/messages`, body, own));
    },
    editMessage: (id: string, text: string) => ask<ChatMessage>('PATCH', messageAt(id), { text }),
    deleteMessage: (id: string) => ask<ChatMessage>('DELETE', messageAt(id)),
    pinMessage: (id: string, pinned: boolean) => ask<ChatMessage>('PUT', `${messageAt(id)}/pin`, { pinned }),
    flagMessage: (id: string) => ask<unknown>('POST', `${messageAt(id)}/flag`),
    react: (id: string, type: string, isGiven: boolean) =>
      ask<ChatMessage>(isGiven ? 'PUT' : 'DELETE', `${messageAt(id)}/reactions/${type}`),
    /** All up to that moment. */
    markRead: (channelId: string, until: string) =>
      ask<unknown>('PUT', `${channelAt(channelId)}/read`, { until }),
    /** This message, and all after it. */
    markUnread: (id: string) => ask<unknown>('PUT', `${messageAt(id)}/unread`),
  };
}

export type ChatClient = ReturnType<typeof createChatClient>;
