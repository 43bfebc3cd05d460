import { Linking } from 'react-native';

let isSpent = false;

/**
 * Returns the link that launched the app, until `spendInitialLink` is called. The phone would return it again
 * whenever the screens restart.
 */
export const getInitialLink = async (): Promise<string | null> => (isSpent ? null : Linking.getInitialURL());

export function spendInitialLink() {
  isSpent = true;
}

/**
 * Call this when a new window of the app opens. The scripts keep running after a window has closed, and
 * another link may have opened the next one.
 */
export function resetInitialLink() {
  isSpent = false;
}
