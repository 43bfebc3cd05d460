import type { ChatEvents } from '~/shared/community-chat/chat-records';

import type { Database } from '../../kept/database.ts';

interface Listener {
  username: string;
  send: (name: string, data: unknown) => void;
}

const listenersOf = new WeakMap<Database, Set<Listener>>();

/** Sends the member's chat events to the listener. Returns a function that ends this. */
export function listen(database: Database, listener: Listener): () => void {
  const listeners = listenersOf.get(database) ?? new Set();
  listenersOf.set(database, listeners.add(listener));
  return () => void listeners.delete(listener);
}

export function tell<Name extends keyof ChatEvents>(
  database: Database,
  usernames: readonly string[],
  name: Name,
  data: ChatEvents[Name],
): void {
  for (const listener of listenersOf.get(database) ?? []) {
    if (usernames.includes(listener.username)) listener.send(name, data);
  }
}
