import { useSyncExternalStore } from 'react';

import { spendInitialLink } from '~/platform/initial-link';

/** A link that opened the app, or came while it ran, and has not been acted on. */
export interface ParkedLink {
  url: string;
  firedAt: Date;
}

let parked: ParkedLink | undefined;
const listeners = new Set<() => void>();

function setParked(link: ParkedLink | undefined) {
  parked = link;
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Keeps the link until somebody acts on it. There is one place: the newest link takes it. */
export const parkLink = (url: string, firedAt = new Date()) => setParked({ url, firedAt });

function resetUrl() {
  spendInitialLink();
  setParked(undefined);
}

/** The parked link, and how whoever acts on it takes it out first, so that nobody else does so again. */
export function useUnhandledDeeplink() {
  const unhandledUrl = useSyncExternalStore(subscribe, () => parked);
  return { unhandledUrl, resetUrl };
}
