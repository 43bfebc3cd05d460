import { spendInitialLink } from '~/platform/initial-link';
import { createWatchedValue } from '~/platform/watched-value/watched-value';

/** A link that opened the app, or came while it ran, and has not been acted on. */
export interface ParkedLink {
  url: string;
  firedAt: Date;
}

const parked = createWatchedValue<ParkedLink | undefined>(undefined);

/** Keeps the link until somebody acts on it. There is one place: the newest link takes it. */
export const parkLink = (url: string, firedAt = new Date()) => parked.set({ url, firedAt });

function resetUrl() {
  spendInitialLink();
  parked.set(undefined);
}

/** The parked link, and how whoever acts on it takes it out first, so that nobody else does so again. */
export function useUnhandledDeeplink() {
  const unhandledUrl = parked.useValue();
  return { unhandledUrl, resetUrl };
}
