import { useState, type ReactNode } from 'react';
import { Provider, useStore } from 'react-redux';

/**
 * Keeps the store with which a screen was opened. When the member changes, screens that are still closing
 * don't switch to the next member's store.
 */
export function KeptStore({ children }: { children: ReactNode }) {
  const [store] = useState(useStore());
  return <Provider store={store}>{children}</Provider>;
}
