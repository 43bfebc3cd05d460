import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/**
 * For what takes a while and then leads away. Returns what begins it, which returns whether it is still wanted: not
 * once the member has begun something else, or left the screen.
 */
export function useLatestWish() {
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
