import { sentryService } from '~/platform/crash-reports/sentry-service';
import { storage } from '~/platform/storage';

import { mergeChanges } from './merge-changes';
import type { Fields, PersistedEntry } from './persistence';
import type { RootState } from './root-reducer';
import { keepSoundRecords } from './sound-records';

export const PREFIX = 'persist:';
const UNREADABLE = `${PREFIX}unreadable:`;

export type KeptValues = Record<string, Fields>;

export function reportPersistence(message: string, cause: unknown, tags: Record<string, string | undefined>) {
  sentryService.captureException({ title: 'Persistence Error', message, cause, tags });
}

function pickKept(state: RootState, { kept }: PersistedEntry): KeptValues {
  const picked: KeptValues = {};
  for (const [rootKey, fields] of Object.entries(kept)) {
    const slice = state[rootKey as keyof RootState] as unknown as Fields | undefined;
    picked[rootKey] =
      fields === 'whole'
        ? (slice ?? {})
        : Object.fromEntries((fields as string[]).map((field) => [field, slice?.[field]]));
  }
  return picked;
}

function isSame(before: KeptValues, after: KeptValues): boolean {
  return Object.entries(after).every(([rootKey, fields]) => {
    const earlier = before[rootKey] ?? {};
    if (fields === earlier) return true;
    const names = [...Object.keys(earlier), ...Object.keys(fields)];
    return names.every((name) => fields[name] === earlier[name]);
  });
}

/** Returns the state in its present form, or `undefined` if it is older and nothing converts it. */
function toPresentForm(state: KeptValues, version: number, entry: PersistedEntry): KeptValues | undefined {
  if (version === entry.version) return state;
  if (version < entry.version) return entry.convert?.(state, version);
  throw new Error(`Saved by a newer app: version ${version}`);
}

/** Reads the fields that the app still saves, and ignores others. Throws if the entry can't be used. */
function parseEntry(text: string, entry: PersistedEntry): KeptValues {
  const { version, state } = JSON.parse(text) as { version: number; state: KeptValues | null };
  if (typeof state !== 'object' || state === null) throw new Error('Holds no state');
  const current = toPresentForm(state, version, entry);
  if (!current) return {};
  const kept = keepSoundRecords(pickKept(current as unknown as RootState, entry), entry);
  entry.assertReadable?.(kept as unknown as RootState);
  return entry.settle?.(kept) ?? kept;
}

/**
 * Returns the saved values of an entry. If they can't be read, reports this, keeps a copy of the text and
 * returns an empty object.
 */
export async function readEntry(entry: PersistedEntry): Promise<KeptValues> {
  let text: string | null = null;
  try {
    text = await storage.getItem(PREFIX + entry.key);
    return text === null ? {} : parseEntry(text, entry);
  } catch (cause) {
    reportPersistence('Saved state cannot be read', cause, { entry: entry.key });
    if (text !== null) await storage.setItem(UNREADABLE + entry.key, text).catch(() => undefined);
    return {};
  }
}

/**
 * Saves the entries that have changed in the store. If another browser tab has written the same entry, merges
 * the changes of both.
 */
export function createEntryWriter(getState: () => RootState, entries: readonly PersistedEntry[]) {
  /**
   * The values that count as saved, for each entry. `undefined` until the service client of the entry has
   * joined the store.
   */
  const written = new Map<PersistedEntry, KeptValues | undefined>();
  /**
   * Storage keys that another tab has written. Their entries may contain changes that this store doesn't
   * have.
   */
  const writtenElsewhere = new Set<string>();
  storage.onWrittenElsewhere((key) => writtenElsewhere.add(key));

  const readStore = (entry: PersistedEntry) =>
    Object.keys(entry.kept).some((rootKey) => rootKey in getState())
      ? pickKept(getState(), entry)
      : undefined;

  async function joinSaved(entry: PersistedEntry, state: KeptValues): Promise<KeptValues> {
    if (entry.isNeverMerged || !writtenElsewhere.has(PREFIX + entry.key)) return state;
    const saved = await readEntry(entry);
    if (Object.keys(saved).length === 0) return state;
    return mergeChanges(saved, written.get(entry), state) as KeptValues;
  }

  return {
    /** Treats the current state of these entries as saved. */
    forgetChanges(of = entries) {
      for (const entry of of) written.set(entry, readStore(entry));
    },
    /** After a service client has joined the store, treats its empty cache as saved. */
    markNewServicesAsSaved() {
      for (const entry of entries) if (!written.get(entry)) written.set(entry, readStore(entry));
    },
    findChanged: () =>
      entries.filter((entry) => {
        const before = written.get(entry);
        return before && !isSame(before, pickKept(getState(), entry));
      }),
    /** Returns whether the entry was saved. If not, it still counts as changed. */
    async write(entry: PersistedEntry): Promise<boolean> {
      const before = written.get(entry);
      const now = pickKept(getState(), entry);
      try {
        const state = await joinSaved(entry, now);
        const saved = { version: entry.version, state: entry.settle?.(state) ?? state };
        await storage.setItem(PREFIX + entry.key, JSON.stringify(saved));
        // If the member has logged out in the meantime, `forgetChanges` has already replaced the value.
        if (written.get(entry) === before) written.set(entry, now);
        return true;
      } catch (cause) {
        reportPersistence('State cannot be saved', cause, { entry: entry.key });
        return false;
      }
    },
  };
}
