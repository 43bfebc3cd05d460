import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/**
 * For slow actions that end by opening another screen. Call the returned function when an action starts. It
 * returns a function that says whether the action is still wanted: false once the member has started another
 * one or left the screen.
 */
export function useLatestAction() {
  const navigation = useNavigation();
  const latest = useRef(0);
  const begin = useCallback(() => {
    latest.current += 1;
    const own = latest.current;
    return () => latest.current === own && navigation.isFocused();
  }, [navigation]);
  useFocusEffect(useCallback(() => () => void begin(), [begin]));
  return begin;
}
