import { IsInView } from 'design-system/base/is-in-view';
import { ownPresses } from 'design-system/base/own-presses';
import { useEffect, type ComponentProps, type ReactNode } from 'react';
import { Modal } from 'react-native';

import { useHardwareBack } from '~/platform/hardware-back/use-hardware-back';

import { returnFocusToScreen } from './move-focus';
import { useNewView } from './use-new-view';

interface Props extends Pick<ComponentProps<typeof Modal>, 'aria-label' | 'statusBarTranslucent'> {
  /** The back button was pressed, or Escape. */
  onLeave: () => void;
  children: ReactNode;
}

/** Lies over the whole screen, wherever it is drawn. */
export function ModalLayer({ onLeave, children, ...props }: Props) {
  // A phone asks the window itself; the browser's back button asks here.
  useHardwareBack(() => {
    onLeave();
    return true;
  });
  useNewView();
  useEffect(() => returnFocusToScreen, []);
  return (
    <Modal transparent onRequestClose={onLeave} {...ownPresses} {...props}>
      <IsInView value={always}>{children}</IsInView>
    </Modal>
  );
}

/** It stays on top, also when its screen was left. */
const always = () => true;
