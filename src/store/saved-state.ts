import type { UnknownAction } from '@reduxjs/toolkit';

import { storage } from '~/platform/storage';
import { createWatchedValue } from '~/platform/watched-value/watched-value';
import { stateRestored } from '~/utils/state-restored';

import type { PersistedEntry } from './persistence';
import type { RootState } from './root-reducer';
import { createEntryWriter, PREFIX, readEntry, reportPersistence, type KeptValues } from './saved-entries';

const APP_KEY = 'app';
/** Key of the entry with the username of the member to whom all entries except `app` belong. */
const OWNER = `${PREFIX}owner`;

/** Changes within this time are saved together. */
const GATHER_MS = 100;

/**
 * Whether the phone refuses to save data that exists nowhere else. Its storage may be full, or blocked by the
 * browser.
 */
export const isStorageRefused = createWatchedValue(false);

export async function readSavedState(entries: readonly PersistedEntry[]): Promise<KeptValues> {
  const saved: KeptValues = {};
  for (const values of await Promise.all(entries.map(readEntry))) {
    for (const [rootKey, fields] of Object.entries(values)) saved[rootKey] = { ...saved[rootKey], ...fields };
  }
  return saved;
}

/**
 * Restores saved values to the store. Reports and skips values that break a reducer, because the app couldn't
 * open with them.
 */
export function restoreState({ dispatch }: Pick<Store, 'dispatch'>, saved: Record<string, object>): void {
  try {
    dispatch(stateRestored(saved));
  } catch (cause) {
    const parts = Object.entries(saved);
    if (parts.length > 1) {
      for (const part of parts) restoreState({ dispatch }, Object.fromEntries([part]));
      return;
    }
    reportPersistence('State cannot be restored', cause, { rootKey: parts[0]?.[0] });
  }
}

export async function readOwner(): Promise<string | undefined> {
  return (await storage.getItem(OWNER).catch(() => null)) ?? undefined;
}

async function removeEntries() {
  const keys = await storage.getAllKeys();
  const ofMember = keys.filter((key) => key.startsWith(PREFIX) && key !== PREFIX + APP_KEY && key !== OWNER);
  if (ofMember.length > 0) await storage.multiRemove(ofMember);
}

/** Removes the owner last. Entries without an owner would count as the next member's. */
async function removeSaved() {
  await removeEntries();
  await storage.removeItem(OWNER);
}

/** Manages which member the saved entries belong to, and removes them when the member changes. */
function createHandover(savedFor?: string) {
  /** The member to whom the state in the store belongs. */
  let owner = savedFor;
  /**
   * Set while the saved entries of the previous owner still have to be removed. If that fails, it's tried
   * again later.
   */
  let leaving: { name: string | undefined } | undefined;

  return {
    isOwnerSaved: async () => (await readOwner()) === owner,
    async makeWay() {
      if (!leaving) return;
      // If the saved owner is a different one, another tab has already replaced the entries.
      if ((await readOwner()) === leaving.name) {
        if (leaving.name !== undefined) await removeSaved();
        leaving = { name: undefined };
        if (owner !== undefined) await storage.setItem(OWNER, owner);
      }
      leaving = undefined;
    },
    async forget() {
      owner = undefined;
      leaving = { name: await readOwner() };
      await removeSaved();
      leaving = undefined;
    },
    /**
     * Makes `username` the owner. Returns what the store must contain from now on: the same state, the saved
     * state of this member, or nothing.
     */
    async passTo(username: string | undefined): Promise<'same' | 'saved' | 'nothing'> {
      if (username === owner) return 'same';
      const saved = await readOwner();
      const isOurs = saved === (leaving ? leaving.name : owner);
      // Changes from before the login belong to the member who logs in.
      const isNewcomer = isOurs && owner === undefined;
      // Another tab has logged the member out. This tab may have saved entries since then, because browsers
      // report such changes late.
      const isLeftBehind = owner !== undefined && saved === undefined;
      if (isLeftBehind) await removeEntries().catch(() => undefined);
      const isSaved = !isNewcomer && !isLeftBehind && saved === username;
      owner = username;
      leaving = isOurs && !isSaved ? { name: saved } : undefined;
      if (isNewcomer) return 'same';
      return isSaved ? 'saved' : 'nothing';
    },
  };
}

export interface StateWriter {
  /** Saves all changes immediately. Call this when the phone may close the app. */
  flush: () => Promise<void>;
  /** Removes all saved entries except `app`. */
  forgetMember: () => Promise<void>;
  /**
   * Call this when somebody logs in or out. Replaces the state of the previous member with what is saved for
   * the new one.
   */
  belongTo: (username: string | undefined) => Promise<void>;
}

interface Store {
  getState: () => RootState;
  dispatch: (action: UnknownAction) => unknown;
  subscribe: (listener: () => void) => () => void;
  renew: () => void;
}

/**
 * Saves all changes of the fields in `entries`. Skips a member's entries if those on the phone belong to
 * another member: another browser tab may have replaced them. All writes and removals go through one queue.
 */
export function startSaving(
  store: Store,
  entries: readonly PersistedEntry[],
  savedFor?: string,
): StateWriter {
  const writer = createEntryWriter(store.getState, entries);
  const handover = createHandover(savedFor);
  const ofMember = entries.filter(({ key }) => key !== APP_KEY);
  let timer: ReturnType<typeof setTimeout> | undefined;
  let queue = Promise.resolve();

  const enqueue = (work: () => Promise<void>): Promise<void> => {
    const done = queue.then(work);
    queue = done.catch(() => undefined);
    return done;
  };

  function flush(): Promise<void> {
    clearTimeout(timer);
    timer = undefined;
    return enqueue(async () => {
      let isRefused = false;
      await handover.makeWay().catch(() => (isRefused = true));
      const changed = writer.findChanged();
      const isOurs = changed.length > 0 && (await handover.isOwnerSaved());
      await Promise.all(
        changed.map(async (entry) => {
          if (!isOurs && ofMember.includes(entry)) return;
          if (!(await writer.write(entry)) && !entry.isDispensable) isRefused = true;
        }),
      );
      isStorageRefused.set(isRefused);
    });
  }

  writer.forgetChanges();
  store.subscribe(() => {
    writer.markNewServicesAsSaved();
    timer ??= setTimeout(() => void flush(), GATHER_MS);
  });
  return {
    flush,
    forgetMember() {
      writer.forgetChanges(ofMember);
      return enqueue(handover.forget);
    },
    belongTo: (username) =>
      enqueue(async () => {
        const held = await handover.passTo(username);
        if (held !== 'same') {
          const saved = held === 'saved' ? await readSavedState(entries) : {};
          store.renew();
          restoreState(store, saved);
          writer.forgetChanges(ofMember);
        }
        await handover.makeWay();
      }),
  };
}
