import { useRef } from 'react';

/** Answers the first of several quick presses alone. */
export function useFirstPress(onPress: () => void, quietMs = 500) {
  const answeredAt = useRef(-Infinity);
  return function press() {
    const now = performance.now();
    if (now - answeredAt.current < quietMs) return;
    answeredAt.current = now;
    onPress();
  };
}
