import { BackHandler } from 'react-native';

/** Calls back at each press of the back button until what it returns is called; the last to listen is asked first. */
export function listenForBack(onBack: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', onBack);
  return () => subscription.remove();
}
