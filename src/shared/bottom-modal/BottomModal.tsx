import { memo, useState, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { BottomSheet } from './BottomSheet';

export interface BottomModalProps {
  isOpen: boolean;
  /** Called with false when the member asks to close it. It stays open until `isOpen` says otherwise. */
  setIsOpen: (isOpen: boolean) => void;
  /** For a sheet without a heading, which gives others their name. */
  name?: string;
  children: ReactNode | ((sheet: { closeModal: () => void }) => ReactNode);
  shouldShowCloseButton?: boolean;
  /** In place of the close button. */
  topRightButton?: ReactNode;
  hasContentPadding?: boolean;
  /** Nearly as high as the screen. The content fills it, and scrolls by itself if it has to. */
  isHeightExtended?: boolean;
  /** Leaves swipes to the content: they don't close the sheet. */
  isScrollable?: boolean;
  isBackdropPressToCloseDisabled?: boolean;
  /** Over the whole screen, or only over the view that holds it. */
  shouldCoverScreen?: boolean;
  isStatusBarTranslucent?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A sheet that rises from the bottom of the screen. */
export const BottomModal = memo(function BottomModal(props: BottomModalProps) {
  const { isOpen } = props;
  const [isPresent, setIsPresent] = useState(isOpen);
  if (isOpen && !isPresent) setIsPresent(true);
  // On its way out it shows what it last showed, which its owner may have cleared by then.
  const [lastOpen, setLastOpen] = useState(props);
  if (isOpen && props !== lastOpen) setLastOpen(props);

  if (!isPresent) return null;
  return <BottomSheet {...lastOpen} isOpen={isOpen} onGone={() => setIsPresent(false)} />;
});
