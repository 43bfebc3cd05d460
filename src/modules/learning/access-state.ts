import type { ContentAccess, UserContent } from '~/services/learning-journey/types';

type Price = Pick<Extract<ContentAccess, { method: 'PURCHASE' }>, 'price' | 'currency'>;

/** `canUnlock` is true if the member can buy the content now. */
export type ContentAccessState =
  | { method: ContentAccess['method']; isLocked: false; canUnlock: false }
  | { method: 'FREE'; isLocked: true; canUnlock: false }
  | ({ method: 'PURCHASE'; isLocked: true; canUnlock: boolean } & Price);

const isReached = (timeLeft: number | undefined) => timeLeft !== undefined && timeLeft <= 0;

/**
 * Returns whether the member can open or buy the content. Content that was started stays open. Returns
 * `undefined` if the app doesn't know how the content can be opened.
 */
export function getContentAccessState({
  access,
  progress,
}: Pick<UserContent, 'access' | 'progress'>): ContentAccessState | undefined {
  if (!access) return undefined;
  const { method } = access;
  if (progress.status !== 'NOT_STARTED' || isReached(access.unlockedIn))
    return { method, isLocked: false, canUnlock: false };
  if (access.method === 'FREE') return { method: access.method, isLocked: true, canUnlock: false };
  const { price, currency, purchasableIn } = access;
  return { method: access.method, isLocked: true, canUnlock: isReached(purchasableIn), price, currency };
}
