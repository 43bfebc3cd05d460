import { Linking } from 'react-native';

let isSpent = false;

/** The link that launched the app, until it is spent: the phone would tell it again after each restart of the screens. */
export const getInitialLink = async (): Promise<string | null> => (isSpent ? null : Linking.getInitialURL());

export function spendInitialLink() {
  isSpent = true;
}

/** The scripts outlive the app's window: the next one may have been opened by another link. */
export function expectInitialLink() {
  isSpent = false;
}
