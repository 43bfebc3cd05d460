import { DSColors, DSGrid } from 'design-system';
import { type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

import type { watchSwipes } from './watch-swipes';

export type SwipeableRowHandle = SwipeableMethods;

interface Props {
  ref?: Ref<SwipeableRowHandle>;
  actions: ReactNode;
  corners: ViewStyle;
  marginHorizontal: number;
  swipeHandlers: ReturnType<typeof watchSwipes>['handlers'];
  onOpen?: () => void;
  children: ReactNode;
}

/** A row that slides to the left when it is swiped, and reveals the buttons behind it. */
export function SwipeableRow({
  ref,
  actions,
  corners,
  marginHorizontal,
  swipeHandlers,
  onOpen,
  children,
}: Props) {
  const sideMargin = { marginHorizontal };
  return (
    <View>
      <View style={[styles.background, corners, sideMargin]} />
      <ReanimatedSwipeable
        {...swipeHandlers}
        ref={ref}
        overshootRight={false}
        containerStyle={{ paddingHorizontal: marginHorizontal }}
        childrenContainerStyle={[styles.row, corners]}
        onSwipeableOpen={onOpen}
        renderRightActions={(_progress, _translation, { openRight, close }) => (
          // Opens the row when the keyboard focus reaches the buttons, and closes it when the focus leaves
          // them.
          <View onFocus={openRight} onBlur={close} style={[styles.actions, sideMargin]}>
            {actions}
          </View>
        )}
      >
        {children}
      </ReanimatedSwipeable>
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { justifyContent: 'center', padding: DSGrid[16] },
  background: { ...StyleSheet.absoluteFill, backgroundColor: DSColors.creamDecorativePressed },
  row: { overflow: 'hidden' },
});
