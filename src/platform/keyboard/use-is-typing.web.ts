import { useSyncExternalStore } from 'react';

function subscribe(listener: () => void) {
  document.addEventListener('focusin', listener);
  document.addEventListener('focusout', listener);
  return () => {
    document.removeEventListener('focusin', listener);
    document.removeEventListener('focusout', listener);
  };
}

/**
 * Whether a text field has the focus. Browsers don't report their keyboard, and many members use a hardware
 * one.
 */
export const useIsTyping = (): boolean =>
  useSyncExternalStore(subscribe, () => document.activeElement?.matches('input, textarea') ?? false);
