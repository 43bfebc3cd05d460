import type { ContentAccess, ContentProgress } from '~/services/learning-journey/types';

import { getContentAccessState } from './access-state';

const price = { price: 5, currency: 'AVOCADO' } as const;
const forSale = { method: 'PURCHASE', ...price } as const;

test.each<[what: string, ContentProgress['status'], ContentAccess, expected: object]>([
  ['it has unlocked', 'NOT_STARTED', { ...forSale, unlockedIn: -1 }, { isLocked: false, canUnlock: false }],
  [
    'they have already started it',
    'IN_PROGRESS',
    { ...forSale, unlockedIn: 5 },
    { isLocked: false, canUnlock: false },
  ],
  [
    'it is for sale',
    'NOT_STARTED',
    { ...forSale, purchasableIn: 0 },
    { isLocked: true, canUnlock: true, ...price },
  ],
  [
    'it goes on sale later',
    'NOT_STARTED',
    { ...forSale, purchasableIn: 1 },
    { isLocked: true, canUnlock: false },
  ],
  ['it isn’t known when it goes on sale', 'NOT_STARTED', forSale, { isLocked: true, canUnlock: false }],
  [
    'it unlocks later and isn’t for sale',
    'NOT_STARTED',
    { method: 'FREE', unlockedIn: 3 },
    { isLocked: true, canUnlock: false },
  ],
])('what members can do with content when %s', (_what, status, access, expected) => {
  expect(getContentAccessState({ access, progress: { status, total: 1, completed: 0 } })).toMatchObject(
    expected,
  );
});
