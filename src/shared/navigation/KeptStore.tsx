import { useState, type ReactNode } from 'react';
import { Provider, useStore } from 'react-redux';

/** What is open keeps the store that it was opened with, while it leaves with its member and the next one comes. */
export function KeptStore({ children }: { children: ReactNode }) {
  const [store] = useState(useStore());
  return <Provider store={store}>{children}</Provider>;
}
