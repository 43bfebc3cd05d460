import { BackHandler } from 'react-native';

/**
 * Calls `onBack` whenever the back button is pressed. Listeners are called newest first, until one returns
 * true. Returns a function that removes the listener.
 */
export function listenForBack(onBack: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', onBack);
  return () => subscription.remove();
}
