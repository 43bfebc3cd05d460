import BottomSheet, {
  BottomSheetScrollView,
  BottomSheetView,
  type BottomSheetBackgroundProps,
} from '@gorhom/bottom-sheet';
import { DSBorderRadius, DSColors, DSGrid, DSScreenColumn } from 'design-system';
import { MoreBelow } from 'design-system/blocks/screen/FootFade';
import { useIsCut } from 'design-system/blocks/screen/use-is-cut';
import { useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useKeyboardState } from '~/platform/keyboard/use-keyboard-state';

import type { OpenAppModal } from './AppModalProvider';
import { getAppModalConfiguration } from './configuration';

interface Props {
  modal: OpenAppModal;
  children: ReactNode;
}

/** Shows below the content while the sheet shrinks to it. The kit's own calls itself a slider. */
const SheetBackground = ({ style }: BottomSheetBackgroundProps) => <View style={style} />;

function useContainerStyle(modal: OpenAppModal) {
  const insets = useSafeAreaInsets();
  const keyboard = useKeyboardState();
  const { isFullScreen, hasHorizontalPadding } = getAppModalConfiguration(modal);
  const paddingHorizontal = hasHorizontalPadding ? DSGrid[16] : 0;
  if (isFullScreen) {
    return {
      ...DSScreenColumn,
      height: '100%',
      marginHorizontal: 'auto',
      paddingBottom: insets.bottom,
      paddingHorizontal,
      paddingTop: DSGrid[16] + insets.top,
    } as const;
  }
  // The kit moves the sheet above the keyboard only for fields of its own.
  return { paddingBottom: insets.bottom + keyboard.height, paddingHorizontal, paddingTop: DSGrid[16] };
}

/** What contents keep free at their end: nothing to read is cut off while no more than that is. */
const ROOM_BELOW = DSGrid[16];

/** Slides up from the bottom, as high as its content or over the whole screen. */
export function ModalSheet({ modal, children }: Props) {
  const { isFullScreen, canDrag, backgroundColor, snapPoints, shouldUseScrollView } =
    getAppModalConfiguration(modal);
  const insets = useSafeAreaInsets();
  const window = useWindowDimensions();
  const containerStyle = useContainerStyle(modal);
  const { isCut, scrollerProps } = useIsCut(ROOM_BELOW);
  const sheet = useRef<BottomSheet>(null);

  useEffect(() => {
    if (modal.isLeaving) sheet.current?.close();
  }, [modal.isLeaving]);

  const closeAtLowest = (index: number) => {
    if (index <= 0) modal.close();
  };

  return (
    <View style={[styles.root, !isFullScreen && DSScreenColumn]}>
      <BottomSheet
        ref={sheet}
        accessible={false}
        accessibilityRole={null}
        accessibilityLabel={null}
        index={1}
        snapPoints={snapPoints}
        topInset={isFullScreen ? 0 : insets.top}
        enableDynamicSizing={!isFullScreen}
        // When the window changes, the kit leaves a sheet where it is that should go to its very top.
        maxDynamicContentSize={window.height - insets.top - 1}
        // The kit's room for dragging too far would push the foot of a full screen out of view.
        overDragResistanceFactor={isFullScreen ? 0 : undefined}
        enableHandlePanningGesture={false}
        enableContentPanningGesture={canDrag}
        keyboardBehavior="interactive"
        android_keyboardInputMode="adjustPan"
        handleComponent={null}
        backgroundComponent={SheetBackground}
        backgroundStyle={{ backgroundColor: DSColors[backgroundColor] }}
        style={!isFullScreen && styles.rounded}
        // It comes to rest long after it has left the screen. Where nothing moves, only that is told.
        onAnimate={(_, to) => closeAtLowest(to)}
        onChange={closeAtLowest}
      >
        {shouldUseScrollView ? (
          <>
            <BottomSheetScrollView {...scrollerProps} contentContainerStyle={containerStyle}>
              {children}
            </BottomSheetScrollView>
            {isCut ? <MoreBelow ground={DSColors[backgroundColor]} /> : null}
          </>
        ) : (
          <BottomSheetView style={containerStyle}>{children}</BottomSheetView>
        )}
      </BottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  // A root for gestures is the app's own: one here would take a phone's every touch beside the sheet.
  root: { flex: 1, pointerEvents: 'box-none' },
  rounded: {
    borderTopLeftRadius: DSBorderRadius[16],
    borderTopRightRadius: DSBorderRadius[16],
    overflow: 'hidden',
  },
});
