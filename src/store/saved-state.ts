import type { UnknownAction } from '@reduxjs/toolkit';

import { sentryService } from '~/platform/crash-reports/sentry-service';
import { storage } from '~/platform/storage';
import { createWatchedValue } from '~/platform/watched-value/watched-value';
import { stateRestored } from '~/utils/state-restored';

import { layChangesOver } from './lay-changes-over';
import type { Fields, PersistedEntry } from './persistence';
import type { RootState } from './root-reducer';
import { keepSoundRecords } from './sound-records';

const PREFIX = 'persist:';
const UNREADABLE = `${PREFIX}unreadable:`;
const APP_ENTRY = `${PREFIX}app`;
/** Names the member whose state all other entries hold. */
const OWNER = `${PREFIX}owner`;

/** Changes within this time are written together. */
const GATHER_MS = 100;

/** The phone refuses to keep what nobody else has: it is full, or its browser keeps nothing. */
export const isStorageRefused = createWatchedValue(false);

interface SavedEntry {
  version: number;
  state: KeptValues;
}

type KeptValues = Record<string, Fields>;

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

function isSame(before: KeptValues | undefined, after: KeptValues): boolean {
  if (!before) return false;
  return Object.entries(after).every(([rootKey, fields]) => {
    const earlier = before[rootKey] ?? {};
    if (fields === earlier) return true;
    const names = [...Object.keys(earlier), ...Object.keys(fields)];
    return names.every((name) => fields[name] === earlier[name]);
  });
}

/** An older app may have kept more there. */
function parseEntry(text: string, entry: PersistedEntry): KeptValues {
  const { version, state } = JSON.parse(text) as { version: number; state: unknown };
  if (version > entry.version) throw new Error(`Saved by a newer app: version ${version}`);
  if (typeof state !== 'object' || state === null) throw new Error('Holds no state');
  const kept = keepSoundRecords(pickKept(state as RootState, entry), entry);
  entry.tryOut?.(kept as unknown as RootState);
  return kept;
}

const isOfApp = ({ key }: PersistedEntry) => PREFIX + key === APP_ENTRY;

/** Reads every entry. One that can't be read is reported and put aside; the app opens with the others. */
async function readEntry(entry: PersistedEntry): Promise<KeptValues> {
  let text: string | null = null;
  try {
    text = await storage.getItem(PREFIX + entry.key);
    if (text === null) return {};
    const state = parseEntry(text, entry);
    return entry.settle ? entry.settle(state) : state;
  } catch (cause) {
    sentryService.captureException({
      title: 'Persistence Error',
      message: 'Saved state cannot be read',
      cause,
      tags: { entry: entry.key },
    });
    if (text !== null) await storage.setItem(UNREADABLE + entry.key, text).catch(() => undefined);
    return {};
  }
}

export async function readSavedState(entries: readonly PersistedEntry[]): Promise<KeptValues> {
  const saved: KeptValues = {};
  for (const values of await Promise.all(entries.map(readEntry))) {
    for (const [rootKey, fields] of Object.entries(values)) saved[rootKey] = { ...saved[rootKey], ...fields };
  }
  return saved;
}

/** Puts it into the store. A part that breaks a reducer is reported and left out: no app would open with it. */
export function restoreState({ dispatch }: Pick<Store, 'dispatch'>, saved: Record<string, object>): void {
  try {
    dispatch(stateRestored(saved));
  } catch (cause) {
    const parts = Object.entries(saved);
    if (parts.length > 1) {
      for (const part of parts) restoreState({ dispatch }, Object.fromEntries([part]));
      return;
    }
    sentryService.captureException({
      title: 'Persistence Error',
      message: 'State cannot be restored',
      cause,
      tags: { rootKey: parts[0]?.[0] },
    });
  }
}

export async function readOwner(): Promise<string | undefined> {
  return (await storage.getItem(OWNER).catch(() => null)) ?? undefined;
}

export interface StateWriter {
  /** Writes what has changed at once; for when the app may be stopped. */
  flush: () => Promise<void>;
  /** Removes every saved entry but that of the app slice. */
  forgetMember: () => Promise<void>;
  /** Says who is signed in. The store of whoever was before makes way for one with what is saved of this member. */
  belongTo: (username: string | undefined) => Promise<void>;
}

interface Store {
  getState: () => RootState;
  dispatch: (action: UnknownAction) => unknown;
  subscribe: (listener: () => void) => () => void;
  renew: () => void;
}

/**
 * Saves every change of a kept field, as long as the saved state is the member's: another tab of the browser may have
 * passed it on to the next one. All writes and removals go through one queue, in their order.
 */
export function startSaving(
  store: Store,
  entries: readonly PersistedEntry[],
  savedFor?: string,
): StateWriter {
  /** Whose state the store holds. */
  let owner = savedFor;
  /** Whose saved entries have yet to make way for the owner's; tried again until they have. */
  let takeOver: { from: string | undefined } | undefined;
  const seen = new Map<PersistedEntry, KeptValues>();
  /** What the store held when its entry was last read or written. */
  const written = new Map<PersistedEntry, KeptValues>();
  /** The keys that another tab has written: there stands more than this store knows of. */
  const writtenElsewhere = new Set<string>();
  const changed = new Set<PersistedEntry>();
  let lastState = store.getState();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let queue = Promise.resolve();

  function remember() {
    for (const entry of entries) {
      const values = pickKept(store.getState(), entry);
      seen.set(entry, values);
      written.set(entry, values);
    }
  }

  const enqueue = (work: () => Promise<void>): Promise<void> => {
    const done = queue.then(work);
    queue = done.catch(() => undefined);
    return done;
  };

  /** What another tab has saved stays, but for what has changed in this one. */
  async function joinSaved(entry: PersistedEntry, state: KeptValues): Promise<KeptValues> {
    if (entry.isOneThing || !writtenElsewhere.has(PREFIX + entry.key)) return state;
    const saved = await readEntry(entry);
    if (Object.keys(saved).length === 0) return state;
    return layChangesOver(saved, written.get(entry), state) as KeptValues;
  }

  /** Says whether the phone has kept it. */
  async function write(entry: PersistedEntry, values: KeptValues): Promise<boolean> {
    const state = await joinSaved(entry, values);
    const saved: SavedEntry = { version: entry.version, state: entry.settle ? entry.settle(state) : state };
    try {
      await storage.setItem(PREFIX + entry.key, JSON.stringify(saved));
      written.set(entry, values);
      return true;
    } catch (cause) {
      changed.add(entry); // the next write takes it along
      sentryService.captureException({
        title: 'Persistence Error',
        message: 'State cannot be saved',
        cause,
        tags: { entry: entry.key },
      });
      return false;
    }
  }

  function flush(): Promise<void> {
    // The store tells of some changes only with the next frame.
    onChange();
    clearTimeout(timer);
    timer = undefined;
    const due = [...changed].map((entry) => ({ entry, state: seen.get(entry) ?? {} }));
    changed.clear();
    const ownerOfDue = owner;
    return enqueue(async () => {
      let isRefused = false;
      await takeOverSaved().catch(() => (isRefused = true));
      const isOurs = (await readOwner()) === ownerOfDue;
      await Promise.all(
        due.map(async ({ entry, state }) => {
          if (!isOurs && !isOfApp(entry)) changed.add(entry);
          else if (!(await write(entry, state)) && !entry.isSpare) isRefused = true;
        }),
      );
      isStorageRefused.set(isRefused);
    });
  }

  function onChange() {
    const state = store.getState();
    const before = lastState;
    lastState = state;
    // Most actions change a single root key, or none.
    const isTouched = (rootKey: string) =>
      state[rootKey as keyof RootState] !== before[rootKey as keyof RootState];
    for (const entry of entries) {
      const rootKeys = Object.keys(entry.kept);
      if (!rootKeys.some(isTouched)) continue;
      const values = pickKept(state, entry);
      if (isSame(seen.get(entry), values)) continue;
      seen.set(entry, values);
      // A service joins the store empty, which is nothing to save.
      if (rootKeys.some((rootKey) => rootKey in before)) changed.add(entry);
    }
    if (changed.size > 0) timer ??= setTimeout(() => void flush(), GATHER_MS);
  }

  function dropChanges() {
    remember();
    for (const entry of changed) if (!isOfApp(entry)) changed.delete(entry);
  }

  async function removeEntries() {
    const keys = await storage.getAllKeys();
    const ofMember = keys.filter((key) => key.startsWith(PREFIX) && key !== APP_ENTRY && key !== OWNER);
    if (ofMember.length > 0) await storage.multiRemove(ofMember);
  }

  /** The owner's name goes last: entries without it would count as the next member's own. */
  async function removeSaved() {
    await removeEntries();
    await storage.removeItem(OWNER);
  }

  async function takeOverSaved() {
    if (!takeOver) return;
    // Otherwise another tab has done so.
    if ((await readOwner()) === takeOver.from) {
      if (takeOver.from !== undefined) await removeSaved();
      takeOver = { from: undefined };
      if (owner !== undefined) await storage.setItem(OWNER, owner);
    }
    takeOver = undefined;
  }

  function forgetMember(): Promise<void> {
    dropChanges();
    return enqueue(async () => {
      owner = undefined;
      takeOver = { from: await readOwner() };
      await removeSaved();
      takeOver = undefined;
    });
  }

  const belongTo = (username: string | undefined) =>
    enqueue(async () => {
      if (username === owner) return takeOverSaved();
      const ownerOfSaved = await readOwner();
      const isOurs = ownerOfSaved === (takeOver ? takeOver.from : owner);
      // What was done before the sign-in is the member's own.
      const isNewcomer = isOurs && owner === undefined;
      // Another tab has logged the member out. Browsers tell of that late: what this one has saved since lies there still.
      const isLeftBehind = owner !== undefined && ownerOfSaved === undefined;
      if (isLeftBehind) await removeEntries().catch(() => undefined);
      const isSaved = !isNewcomer && !isLeftBehind && ownerOfSaved === username;
      const saved = isSaved ? await readSavedState(entries) : {};
      // From here on at once: what is saved in between would carry the new name.
      owner = username;
      takeOver = isOurs ? { from: ownerOfSaved } : undefined;
      if (!isNewcomer) {
        store.renew();
        restoreState(store, saved);
        dropChanges();
      }
      await takeOverSaved();
    });

  remember();
  store.subscribe(onChange);
  storage.onWrittenElsewhere((key) => writtenElsewhere.add(key));
  return { flush, forgetMember, belongTo };
}
