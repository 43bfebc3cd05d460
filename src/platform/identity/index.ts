import { whenIdle } from '~/platform/idle/when-idle';
import { storage } from '~/platform/storage';

import type { identityKit } from './kit';
import type { IdentityToken, IdentityUser } from './types';

// The kit behind this is a fifth of the app's first load, so it comes after the first paint.

type Kit = typeof identityKit;

/** Stands in the storage from “Log out” until the kit has ended the session. */
const LEAVING = 'identity:leaving';

async function endSession(identity: Kit) {
  await identity.signOut();
  await storage.removeItem(LEAVING);
}

async function load(): Promise<Kit> {
  const { identityKit } = await import('./kit');
  // Nobody gets it before: they would find the former member, or sign in and be signed out.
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

/** Whoever has left stays out: when the kit can't be loaded now, it ends their session as it comes. */
export function signOut(): Promise<void> {
  // A full storage keeps nobody signed in.
  const isNoted = storage.setItem(LEAVING, 'true').catch(() => undefined);
  const isOver = isNoted.then(loadIdentityKit).then(endSession);
  departure = isOver.catch(() => undefined);
  return isOver;
}

let announceMember: (identity: Kit) => void;
/** Settles with the first request of somebody who is signed in. */
const memberAtWork = new Promise<Kit>((resolve) => {
  announceMember = resolve;
});

export type IdentityReport = { user: IdentityUser; readToken: () => Promise<IdentityToken> } | null;

const TRY_AGAIN_MS = 5000;

/** Reports who is signed in: once at start, then at every sign-in, sign-out and new token. */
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
      // The kit is a file of the app: without a network it may not have come yet.
      if (!isStopped) timer = setTimeout(connect, TRY_AGAIN_MS);
    });
  const cancel = whenIdle(connect);
  // Every screen hears of a token: that of a returning member comes while the splash still shows.
  void memberAtWork.then(follow);

  return () => {
    isStopped = true;
    cancel();
    clearTimeout(timer);
    stop?.();
  };
}

/** The signed-in member's token, renewed when it has expired; none when nobody is signed in, or soon won’t be. */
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
 * For a token that the backend refuses though it looks valid here: the clock of the phone was set back, or the
 * member's rights have changed. Says whether there is a new one. Requests that fail together share it.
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

/** Asks for a new token, which carries the claims that the backend has set since the last one. */
export async function refreshIdToken(): Promise<IdentityToken | undefined> {
  const identity = await loadIdentityKit();
  const user = identity.getUser();
  return user ? identity.readToken(user, true) : undefined;
}
