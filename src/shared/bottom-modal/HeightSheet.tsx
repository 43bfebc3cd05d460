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
  /** Where it rests, from the lowest height up: points, or a share such as "100%". */
  heights: (number | string)[];
  /** At which of them it begins. */
  firstIndex?: number;
  /** Out of sight below the screen, and from there at once at its first height. */
  isClosed?: boolean;
  /** Follows the sheet: 0 at its lowest height, 1 at the next. */
  position: Animated.Value;
  /** Hears at which of its heights it has come to rest. */
  onRest?: (index: number) => void;
  /** Neither scrolls nor takes the sheet along when it is dragged; the handle still does. */
  isContentStill?: boolean;
  /** Drawn on the handle in place of its bar. */
  grip?: ReactNode;
  /** Stays above the content, which scrolls. */
  top?: ReactNode;
  /** Kept free below the content, for what stands over the sheet. */
  footHeight?: number;
  color?: string;
  children: ReactNode;
}

/** Part of a screen rather than over it: a sheet that the member pulls up, and whose content then scrolls. */
export function HeightSheet({
  heights,
  firstIndex = 0,
  isClosed = false,
  position,
  onRest,
  isContentStill = false,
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
          enableContentPanningGesture={!isContentStill}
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
            scrollEnabled={!isContentStill}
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

/** The sheet takes a component for its handle. Another one at each draw would lose the keyboard's focus. */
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
  // A root for gestures is the app's own: one here would take a phone's every touch beside the sheet.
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
