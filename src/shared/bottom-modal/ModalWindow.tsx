import type { ReactNode } from 'react';
import { Modal } from 'react-native';

import { useHardwareBack } from '~/platform/hardware-back/use-hardware-back';

interface Props {
  /** The back button was pressed, or Escape. */
  onLeave: () => void;
  isStatusBarTranslucent: boolean;
  children: ReactNode;
}

/** Lies over the whole screen, wherever it is drawn. */
export function ModalWindow({ onLeave, isStatusBarTranslucent, children }: Props) {
  // A phone asks the window itself; the browser's back button asks here.
  useHardwareBack(() => {
    onLeave();
    return true;
  });
  return (
    <Modal transparent statusBarTranslucent={isStatusBarTranslucent} onRequestClose={onLeave}>
      {children}
    </Modal>
  );
}
