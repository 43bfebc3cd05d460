import type { BloodSpotCard as Card } from '~/domain/test-programme/blood-tests-of-day';

import { collection } from './collection.ts';

/** What a member recorded of a blood test. */
export interface BloodSpotCard extends Card {
  username: string;
}

export const bloodSpotCards = collection<BloodSpotCard>('blood_spot_card', ['username']);
