import type { BloodSpotCard } from '~/domain/test-programme/blood-tests-of-day';
import { useGetBloodSpotCardsQuery } from '~/services/monolith/blood-spot-cards';

/** Returns the current version of a card. The one that a screen was opened with may have changed. */
export function useCurrentCard(card: BloodSpotCard | undefined): BloodSpotCard | undefined {
  const { data } = useGetBloodSpotCardsQuery();
  const stored = card && data?.find(({ id }) => id === card.id);
  // The oldest cards are stored without a type. The diary works it out, so `card` has one.
  return stored ? { ...stored, blood_test_type: stored.blood_test_type ?? card.blood_test_type } : card;
}
