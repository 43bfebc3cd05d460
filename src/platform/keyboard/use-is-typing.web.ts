import { useSyncExternalStore } from 'react';

function subscribe(listener: () => void) {
  document.addEventListener('focusin', listener);
  document.addEventListener('focusout', listener);
  return () => {
    document.removeEventListener('focusin', listener);
    document.removeEventListener('focusout', listener);
  };
}

/** Browsers tell nothing of their keyboard, and many members have one of their own: a field has the focus. */
export const useIsTyping = (): boolean =>
  useSyncExternalStore(subscribe, () => document.activeElement?.matches('input, textarea') ?? false);
