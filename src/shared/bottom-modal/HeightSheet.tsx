import BottomSheet, { BottomSheetScrollView, type BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import { DSBorderRadius, DSColors, DSGrid, DSScreenColumn, Touchable } from 'design-system';
import { createContext, use, useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import '~/translations/en/shared';
import { t } from '~/translations/i18n';

import { useRiseToFocus } from './use-rise-to-focus';

interface Props {
  /** Heights at which the sheet can stop, lowest first: points, or a percentage such as "100%". */
  heights: (number | string)[];
  /** Index of the height at which the sheet opens. Default: 0. */
  firstIndex?: number;
  /**
   * If true, the sheet is hidden below the screen. When this changes to false, the sheet opens at
   * `firstIndex`.
   */
  isClosed?: boolean;
  /** Follows the movement of the sheet: 0 at the lowest height, 1 at the next one. */
  position: Animated.Value;
  /** Called with the index of the height at which the sheet has stopped. */
  onRest?: (index: number) => void;
  /**
   * If true, the content doesn't scroll, and dragging it doesn't move the sheet. Dragging the handle still
   * does.
   */
  isContentLocked?: boolean;
  /** Shown on the handle instead of the default bar. */
  grip?: ReactNode;
  /** Shown above the content. Doesn't scroll. */
  top?: ReactNode;
  /** Height of whatever covers the end of the sheet, in points. The content gets as much space below it. */
  footHeight?: number;
  color?: string;
  children: ReactNode;
}

/** A sheet that is part of a screen. The member can pull it up, and scroll its content. */
export function HeightSheet({
  heights,
  firstIndex = 0,
  isClosed = false,
  position,
  onRest,
  isContentLocked = false,
  grip = <View style={styles.grip} />,
  top,
  footHeight = 0,
  color = DSColors.surfacePrimary,
  children,
}: Props) {
  const insets = useSafeAreaInsets();
  const sheet = useRef<BottomSheet>(null);
  const scroller = useRef<BottomSheetScrollViewMethods>(null);
  const [index, setIndex] = useState(firstIndex);
  const place = useSharedValue(firstIndex);
  const follow = (value: number) => position.setValue(Math.max(0, value));
  useAnimatedReaction(
    () => place.value,
    (value) => scheduleOnRN(follow, value),
  );

  const lower = () => {
    scroller.current?.scrollTo({ y: 0, animated: false });
    sheet.current?.snapToIndex(0);
  };
  const [begins] = useState(isClosed ? -1 : firstIndex);
  const open = useEffectEvent(() => sheet.current?.snapToIndex(firstIndex));
  const wasClosed = useRef(isClosed);
  useEffect(() => {
    if (wasClosed.current === isClosed) return;
    wasClosed.current = isClosed;
    if (isClosed) sheet.current?.close();
    else open();
  }, [isClosed]);

  const isOpen = index === heights.length - 1;
  const raise = () => sheet.current?.snapToIndex(heights.length - 1);
  const layer = useRef<View>(null);
  useRiseToFocus(layer, raise);
  return (
    <View ref={layer} style={styles.layer}>
      <HandleContext value={{ isOpen, grip, onPress: isOpen ? lower : raise }}>
        <BottomSheet
          ref={sheet}
          accessible={false}
          accessibilityRole={null}
          accessibilityLabel={null}
          index={begins}
          snapPoints={heights}
          enableDynamicSizing={false}
          enableContentPanningGesture={!isContentLocked}
          animatedIndex={place}
          onChange={(reached) => {
            setIndex(reached);
            onRest?.(reached);
          }}
          backgroundComponent={null}
          handleComponent={Handle}
          style={[DSScreenColumn, styles.sheet, { backgroundColor: color }]}
        >
          {top}
          <BottomSheetScrollView
            ref={scroller}
            scrollEnabled={!isContentLocked}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[
              styles.scrolled,
              { paddingBottom: DSGrid[32] + Math.max(footHeight, insets.bottom) },
            ]}
          >
            {children}
          </BottomSheetScrollView>
        </BottomSheet>
      </HandleContext>
    </View>
  );
}

interface HandleProps {
  isOpen: boolean;
  grip: ReactNode;
  onPress: () => void;
}

/**
 * Passes the props to `Handle`. With a new handle component in each render, the handle would lose the
 * keyboard focus.
 */
const HandleContext = createContext<HandleProps | null>(null);

function Handle() {
  const { isOpen = false, grip, onPress } = use(HandleContext) ?? {};
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={t(isOpen ? 'height-sheet.lower' : 'height-sheet.raise')}
      aria-expanded={isOpen}
      onPress={onPress}
      style={styles.handle}
    >
      {grip}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // Don't use a `GestureRoot` here: on phones, it would take all touches beside the sheet. The app already
  // has one.
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  sheet: { borderTopLeftRadius: DSBorderRadius[16], borderTopRightRadius: DSBorderRadius[16] },
  handle: {
    alignItems: 'center',
    height: DSGrid[24],
    justifyContent: 'center',
  },
  grip: {
    backgroundColor: DSColors.surfaceQuaternary,
    borderRadius: DSBorderRadius.full,
    height: DSGrid[4],
    width: DSGrid[40],
  },
  scrolled: { paddingHorizontal: DSGrid[16] },
});
