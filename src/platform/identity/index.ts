import { whenIdle } from '~/platform/idle/when-idle';
import { storage } from '~/platform/storage';

import type { identityKit } from './kit';
import type { IdentityToken, IdentityUser } from './types';

// `./kit` contains a large library, so it is loaded separately to keep the app's first load small.

type Kit = typeof identityKit;

/** Storage key that is set at log-out and removed once the session has ended. */
const LEAVING = 'identity:leaving';

async function endSession(identity: Kit) {
  await identity.signOut();
  await storage.removeItem(LEAVING);
}

async function load(): Promise<Kit> {
  const { identityKit } = await import('./kit');
  // Finishes an interrupted log-out before anybody gets the kit. Otherwise callers would find the former
  // member, or a new sign-in would be undone.
  if (await storage.getItem(LEAVING).catch(() => null)) await endSession(identityKit);
  return identityKit;
}

let kit: Promise<Kit> | undefined;

export function loadIdentityKit(): Promise<Kit> {
  kit ??= load().catch((error: unknown) => {
    kit = undefined;
    throw error;
  });
  return kit;
}

let departure: Promise<unknown> | undefined;

/** Ends the session. If the kit can't be loaded now, the session ends as soon as it is loaded. */
export function signOut(): Promise<void> {
  // If the storage is full, the log-out continues without this entry.
  const isNoted = storage.setItem(LEAVING, 'true').catch(() => undefined);
  const isOver = isNoted.then(loadIdentityKit).then(endSession);
  departure = isOver.catch(() => undefined);
  return isOver;
}

let announceMember: (identity: Kit) => void;
/** Resolves when a signed-in member first needs a token. */
const firstTokenRequest = new Promise<Kit>((resolve) => {
  announceMember = resolve;
});

export type IdentityReport = { user: IdentityUser; readToken: () => Promise<IdentityToken> } | null;

const TRY_AGAIN_MS = 5000;

/**
 * Calls `onReport` with the signed-in user, or with null: at the start, and after every sign-in, sign-out and
 * new token.
 */
export function subscribeToIdentity(onReport: (report: IdentityReport) => void): () => void {
  let stop: (() => void) | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isStopped = false;

  const follow = (identity: Kit) => {
    if (isStopped || stop) return;
    stop = identity.subscribe((user) =>
      onReport(user && { user, readToken: () => identity.readToken(user) }),
    );
  };
  const connect = () =>
    loadIdentityKit().then(follow, () => {
      // `./kit` is a separate file, which can't always be loaded without a network.
      if (!isStopped) timer = setTimeout(connect, TRY_AGAIN_MS);
    });
  const cancel = whenIdle(connect);
  // Subscribes earlier if a returning member makes a request. All screens react to a new token, so this
  // should happen while the splash screen is still visible.
  void firstTokenRequest.then(follow);

  return () => {
    isStopped = true;
    cancel();
    clearTimeout(timer);
    stop?.();
  };
}

/**
 * Returns the signed-in member's token, or `undefined` if nobody is signed in. Renews an expired token if
 * possible. Waits for a log-out that is in progress.
 */
export async function getIdToken(): Promise<string | undefined> {
  await departure;
  const identity = await loadIdentityKit();
  await identity.ready();
  const user = identity.getUser();
  if (!user) return undefined;
  announceMember(identity);
  return (await identity.readToken(user)).token;
}

let renewal: Promise<boolean> | undefined;

/**
 * Call this if the backend refuses a token that looks valid here: the phone's clock was set back, or the
 * member's rights have changed. Returns whether there is a new token. Simultaneous calls share one request.
 */
export function renewIdToken(): Promise<boolean> {
  renewal ??= refreshIdToken()
    .then(
      (token) => token !== undefined,
      () => false,
    )
    .finally(() => {
      renewal = undefined;
    });
  return renewal;
}

/** Requests a new token, with the claims that the backend has set since the last one. */
export async function refreshIdToken(): Promise<IdentityToken | undefined> {
  const identity = await loadIdentityKit();
  const user = identity.getUser();
  return user ? identity.readToken(user, true) : undefined;
}
