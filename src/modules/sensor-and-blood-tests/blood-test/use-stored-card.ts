import type { BloodSpotCard } from '~/domain/test-programme/blood-tests-of-day';
import { useGetBloodSpotCardsQuery } from '~/services/monolith/blood-spot-cards';

/** The card as it is now. Screens are handed the one that they were opened with, which may have changed since. */
export function useStoredCard(card: BloodSpotCard | undefined): BloodSpotCard | undefined {
  const { data } = useGetBloodSpotCardsQuery();
  const stored = card && data?.find(({ id }) => id === card.id);
  // The first cards didn't say of which kind they are; the diary finds it out.
  return stored ? { ...stored, blood_test_type: stored.blood_test_type ?? card.blood_test_type } : card;
}
