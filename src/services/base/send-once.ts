import { uuid } from '~/utils/uuid';

const unconfirmed = new Map<string, string>();

/** Sends a new record. Until the backend confirms it, each try has the id of the first: all are the same record. */
export async function sendOnce<Stored>(
  what: readonly unknown[],
  send: (id: string) => Promise<Stored>,
): Promise<Stored> {
  const key = JSON.stringify(what);
  const id = unconfirmed.get(key) ?? uuid();
  unconfirmed.set(key, id);
  const stored = await send(id);
  unconfirmed.delete(key);
  return stored;
}
