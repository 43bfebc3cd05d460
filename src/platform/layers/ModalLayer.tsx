import { IsInView } from 'design-system/base/is-in-view';
import { ownPresses } from 'design-system/base/own-presses';
import { useEffect, type ComponentProps, type ReactNode } from 'react';
import { Modal } from 'react-native';

import { useHardwareBack } from '~/platform/hardware-back/use-hardware-back';

import { returnFocusToScreen } from './move-focus';
import { useIgnoreHastyPresses } from './use-ignore-hasty-presses';

interface Props extends Pick<ComponentProps<typeof Modal>, 'aria-label' | 'statusBarTranslucent'> {
  /** Called when the member presses the back button or Escape. */
  onLeave: () => void;
  children: ReactNode;
}

/** Shows its children over the whole screen, wherever it is rendered. */
export function ModalLayer({ onLeave, children, ...props }: Props) {
  // On phones, the back button calls `onRequestClose`. In browsers, it calls this hook.
  useHardwareBack(onLeave);
  useIgnoreHastyPresses();
  useEffect(() => returnFocusToScreen, []);
  return (
    <Modal transparent onRequestClose={onLeave} {...ownPresses} {...props}>
      <IsInView value={always}>{children}</IsInView>
    </Modal>
  );
}

/** A modal stays in view, even if the screen that opened it has been left. */
const always = () => true;
