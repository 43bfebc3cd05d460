import type { ReactNode } from 'react';

import { LowerLayer } from '~/platform/layers/LowerLayer';

import { useAppModal } from './AppModalProvider';

/** Contains the screens, which can't be used while the modal is open. */
export function BehindAppModal({ children }: { children: ReactNode }) {
  const { state } = useAppModal();
  return <LowerLayer isCovered={state.isVisible && !state.isLeaving}>{children}</LowerLayer>;
}
