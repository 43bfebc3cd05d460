import { spendInitialLink } from '~/platform/initial-link';
import { createWatchedValue } from '~/platform/watched-value/watched-value';

/** A link that has arrived, but hasn't been opened yet. */
export interface ParkedLink {
  url: string;
  firedAt: Date;
}

const parked = createWatchedValue<ParkedLink | undefined>(undefined);

/** Stores the link until it is opened. A newer link replaces it. */
export const parkLink = (url: string, firedAt = new Date()) => parked.set({ url, firedAt });

function resetUrl() {
  spendInitialLink();
  parked.set(undefined);
}

/**
 * Returns the waiting link, and a function that removes it. Call `resetUrl` before you open the link, so that
 * it opens only once.
 */
export function useUnhandledDeeplink() {
  const unhandledUrl = parked.useValue();
  return { unhandledUrl, resetUrl };
}
