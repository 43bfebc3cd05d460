import { memo, useState, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { BottomSheet } from './BottomSheet';

export interface BottomModalProps {
  isOpen: boolean;
  /** Called with `false` when the member wants to close the sheet. It stays open until `isOpen` changes. */
  setIsOpen: (isOpen: boolean) => void;
  /** Name for screen readers. Only needed if the sheet has no heading. */
  name?: string;
  children: ReactNode | ((sheet: { closeModal: () => void }) => ReactNode);
  shouldShowCloseButton?: boolean;
  /** Shown instead of the close button. */
  topRightButton?: ReactNode;
  hasContentPadding?: boolean;
  /** If true, the sheet is 90% as high as the screen. The content fills it, and has to scroll by itself. */
  isHeightExtended?: boolean;
  /** If true, swipes don't close the sheet, so that the content can use them. */
  isScrollable?: boolean;
  isBackdropPressToCloseDisabled?: boolean;
  /** If false, the sheet only covers the view that contains it. Default: true. */
  shouldCoverScreen?: boolean;
  isStatusBarTranslucent?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A sheet that rises from the bottom of the screen. */
export const BottomModal = memo(function BottomModal(props: BottomModalProps) {
  const { isOpen } = props;
  const [isPresent, setIsPresent] = useState(isOpen);
  if (isOpen && !isPresent) setIsPresent(true);
  // While the sheet closes, it still shows its last content. The parent may have cleared the props by then.
  const [lastOpen, setLastOpen] = useState(props);
  if (isOpen && props !== lastOpen) setLastOpen(props);

  if (!isPresent) return null;
  return <BottomSheet {...lastOpen} isOpen={isOpen} onGone={() => setIsPresent(false)} />;
});
