import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';

/**
 * Returns a ref for the text field that gets the focus when a sheet or dialog opens. `autoFocus` would be too
 * early: the window couldn't remember the previous focus. When it closes, the focus would be at the top of
 * the screen.
 */
export function useFirstFocus() {
  const input = useRef<TextInput>(null);
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus());
    return () => clearTimeout(timer);
  }, []);
  return input;
}
