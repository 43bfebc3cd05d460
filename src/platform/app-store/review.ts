import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Lets the phone ask for a review in its store. It decides by itself whether it does. */
export async function askForReview(): Promise<void> {
  if (await isAvailableAsync()) await requestReview();
}
