import type { ContentAccess, UserContent } from '~/services/learning-journey/types';

type Price = Pick<Extract<ContentAccess, { method: 'PURCHASE' }>, 'price' | 'currency'>;

/** `canUnlock`: the member can open it now, by buying it. */
export type ContentAccessState =
  | { method: ContentAccess['method']; isLocked: false; canUnlock: false }
  | { method: 'FREE'; isLocked: true; canUnlock: false }
  | ({ method: 'PURCHASE'; isLocked: true; canUnlock: boolean } & Price);

const isReached = (timeLeft: number | undefined) => timeLeft !== undefined && timeLeft <= 0;

/** What was begun stays open. None for content whose way of opening the app doesn't know. */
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
