import type { ReactNode } from 'react';

import { LowerLayer } from '~/platform/layers/LowerLayer';

import { useAppModal } from './AppModalProvider';

/** Holds the screens, which can't be reached while the modal is open. */
export function BehindAppModal({ children }: { children: ReactNode }) {
  const { state } = useAppModal();
  return <LowerLayer isCovered={state.isVisible && !state.isLeaving}>{children}</LowerLayer>;
}
