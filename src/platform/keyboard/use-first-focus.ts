import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';

/**
 * For the field that a sheet or a dialog begins with. By `autoFocus` it would have the focus before the window notes who had
 * it, and whoever leaves the window would be left at the top of the screen.
 */
export function useFirstFocus() {
  const input = useRef<TextInput>(null);
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus());
    return () => clearTimeout(timer);
  }, []);
  return input;
}
