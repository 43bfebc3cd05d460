import type { UnknownAction } from '@reduxjs/toolkit';

import { storage } from '~/platform/storage';
import { createWatchedValue } from '~/platform/watched-value/watched-value';
import { stateRestored } from '~/utils/state-restored';

import type { PersistedEntry } from './persistence';
import type { RootState } from './root-reducer';
import { createEntryWriter, PREFIX, readEntry, reportPersistence, type KeptValues } from './saved-entries';

const APP_KEY = 'app';
/** Names the member whose state all other entries hold. */
const OWNER = `${PREFIX}owner`;

/** Changes within this time are written together. */
const GATHER_MS = 100;

/** The phone refuses to keep what nobody else has: it is full, or its browser keeps nothing. */
export const isStorageRefused = createWatchedValue(false);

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

/** The owner's name goes last: entries without it would count as the next member's own. */
async function removeSaved() {
  await removeEntries();
  await storage.removeItem(OWNER);
}

/** Hands the saved entries over from one member to the next. */
function createHandover(savedFor?: string) {
  /** Whose state the store holds. */
  let owner = savedFor;
  /** Whose saved entries have yet to make way for the owner's; tried again until they have. */
  let leaving: { name: string | undefined } | undefined;

  return {
    isOwnerSaved: async () => (await readOwner()) === owner,
    async makeWay() {
      if (!leaving) return;
      // Otherwise another tab has done so.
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
    /** Says what the store holds from now on: what it held, what is saved of this member, or nothing. */
    async passTo(username: string | undefined): Promise<'same' | 'saved' | 'nothing'> {
      if (username === owner) return 'same';
      const saved = await readOwner();
      const isOurs = saved === (leaving ? leaving.name : owner);
      // What was done before the sign-in is the member's own.
      const isNewcomer = isOurs && owner === undefined;
      // Another tab has logged the member out. Browsers tell of that late: what this one has saved since lies there still.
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
          if (!(await writer.write(entry)) && !entry.isSpare) isRefused = true;
        }),
      );
      isStorageRefused.set(isRefused);
    });
  }

  writer.forgetChanges();
  store.subscribe(() => {
    writer.meetServices();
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
