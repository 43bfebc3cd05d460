import { uuid } from '~/utils/uuid';

const unconfirmed = new Map<string, string>();

/**
 * Sends a new record. Each attempt uses the same id until the backend confirms the record, so it's only saved
 * once. `what` identifies the record.
 */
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
