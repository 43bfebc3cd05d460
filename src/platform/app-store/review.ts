import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Asks the phone to show its store's review dialog. The phone decides whether to show it. */
export async function askForReview(): Promise<void> {
  if (await isAvailableAsync()) await requestReview();
}
