import { sentryService } from '~/platform/crash-reports/sentry-service';
import { storage } from '~/platform/storage';

import type { Fields, PersistedEntry } from './persistence';
import type { RootState } from './root-reducer';

const PREFIX = 'persist:';
const UNREADABLE = `${PREFIX}unreadable:`;
const APP_ENTRY = `${PREFIX}app`;

/** Changes within this time are written together. */
const GATHER_MS = 100;

interface SavedEntry {
  version: number;
  state: Record<string, Fields>;
}

type KeptValues = Record<string, Fields>;

function pickKept(state: RootState, { kept }: PersistedEntry): KeptValues {
  const picked: KeptValues = {};
  for (const [rootKey, fields] of Object.entries(kept)) {
    const slice = state[rootKey as keyof RootState] as unknown as Fields;
    picked[rootKey] =
      fields === 'whole'
        ? slice
        : Object.fromEntries((fields as string[]).map((field) => [field, slice[field]]));
  }
  return picked;
}

function isSame(before: KeptValues | undefined, after: KeptValues): boolean {
  if (!before) return false;
  return Object.entries(after).every(([rootKey, fields]) => {
    const earlier = before[rootKey] ?? {};
    if (fields === earlier) return true;
    const names = [...Object.keys(earlier), ...Object.keys(fields)];
    return names.every((name) => fields[name] === earlier[name]);
  });
}

function parseEntry(text: string, { version }: PersistedEntry): SavedEntry['state'] {
  const saved = JSON.parse(text) as SavedEntry;
  if (saved.version > version) throw new Error(`Saved by a newer app: version ${saved.version}`);
  if (typeof saved.state !== 'object' || saved.state === null) throw new Error('Holds no state');
  return saved.state;
}

/** Reads every entry. One that can't be read is reported and put aside; the app opens with the others. */
async function readEntry(entry: PersistedEntry): Promise<KeptValues> {
  let text: string | null = null;
  try {
    text = await storage.getItem(PREFIX + entry.key);
    if (text === null) return {};
    const state = parseEntry(text, entry);
    return entry.settle ? entry.settle(state) : state;
  } catch (cause) {
    sentryService.captureException(
      { title: 'Persistence Error', message: 'Saved state cannot be read', cause },
      { tags: { entry: entry.key } },
    );
    if (text !== null) await storage.setItem(UNREADABLE + entry.key, text).catch(() => undefined);
    return {};
  }
}

export async function readSavedState(entries: readonly PersistedEntry[]): Promise<KeptValues> {
  const read = await Promise.all(entries.map(readEntry));
  return Object.assign({}, ...read) as KeptValues;
}

export interface StateWriter {
  /** Writes what has changed at once; for when the app may be stopped. */
  flush: () => Promise<void>;
  /** Removes every saved entry but that of the app slice; no write begun earlier can bring one back. */
  forgetMember: () => Promise<void>;
}

interface Store {
  getState: () => RootState;
  subscribe: (listener: () => void) => () => void;
}

/** Saves every change of a kept field. All writes and removals go through one queue, in their order. */
export function startSaving(store: Store, entries: readonly PersistedEntry[]): StateWriter {
  const seen = new Map<PersistedEntry, KeptValues>();
  const changed = new Set<PersistedEntry>();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let queue = Promise.resolve();

  const remember = () => entries.forEach((entry) => seen.set(entry, pickKept(store.getState(), entry)));

  const enqueue = (work: () => Promise<void>): Promise<void> => {
    const done = queue.then(work);
    queue = done.catch(() => undefined);
    return done;
  };

  async function write(entry: PersistedEntry, state: KeptValues) {
    const saved: SavedEntry = { version: entry.version, state: entry.settle ? entry.settle(state) : state };
    try {
      await storage.setItem(PREFIX + entry.key, JSON.stringify(saved));
    } catch (cause) {
      sentryService.captureException(
        { title: 'Persistence Error', message: 'State cannot be saved', cause },
        { tags: { entry: entry.key } },
      );
    }
  }

  function flush(): Promise<void> {
    clearTimeout(timer);
    timer = undefined;
    const due = [...changed].map((entry) => ({ entry, state: seen.get(entry) ?? {} }));
    changed.clear();
    return enqueue(async () => {
      await Promise.all(due.map(({ entry, state }) => write(entry, state)));
    });
  }

  function onChange() {
    const state = store.getState();
    for (const entry of entries) {
      const values = pickKept(state, entry);
      if (isSame(seen.get(entry), values)) continue;
      seen.set(entry, values);
      changed.add(entry);
    }
    if (changed.size > 0) timer ??= setTimeout(() => void flush(), GATHER_MS);
  }

  function forgetMember(): Promise<void> {
    remember();
    for (const entry of changed) if (PREFIX + entry.key !== APP_ENTRY) changed.delete(entry);
    return enqueue(async () => {
      const keys = await storage.getAllKeys();
      const ofMember = keys.filter((key) => key.startsWith(PREFIX) && key !== APP_ENTRY);
      if (ofMember.length > 0) await storage.multiRemove(ofMember);
    });
  }

  remember();
  store.subscribe(onChange);
  return { flush, forgetMember };
}
