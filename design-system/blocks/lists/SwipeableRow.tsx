import { useImperativeHandle, useLayoutEffect, useRef, useState, type ReactNode, type Ref } from 'react';
import { Platform, ScrollView, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { DSIcon, type IconName } from '../icon/DSIcon';
import { DSRow } from '../../base/DSRow';
import { DSColors } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';
import { Touchable } from '../../base/Touchable';

export interface SwipeableAction {
  icon: IconName;
  onPress: () => void;
  accessibilityLabel: string;
}

export interface SwipeableRowHandle {
  open: () => void;
  close: () => void;
}

interface Props {
  ref?: Ref<SwipeableRowHandle>;
  /** What the row is about. When that changes, it closes. */
  itemId?: string;
  actions?: SwipeableAction[];
  /** In place of actions, for a control of its own kind. */
  uncovered?: { view: ReactNode; width: number };
  children: ReactNode;
}

const ACTION_WIDTH = DSGrid[56];

const isInBrowser = Platform.OS === 'web';

/**
 * A swipe to the left uncovers the row's actions. It is a plain scroll: the keyboard and screen readers
 * reach the actions, too, and scroll them into view.
 */
export function SwipeableRow({ ref, itemId, actions = [], uncovered, children }: Props) {
  const window = useWindowDimensions();
  const [rowWidth, setRowWidth] = useState(window.width);
  const scroller = useRef<ScrollView>(null);
  const isOpen = useRef(false);
  const uncoveredWidth = uncovered?.width ?? actions.length * ACTION_WIDTH;
  useImperativeHandle(
    ref,
    () => ({
      open: () => scroller.current?.scrollTo({ x: uncoveredWidth }),
      close: () => scroller.current?.scrollTo({ x: 0 }),
    }),
    [uncoveredWidth],
  );
  const close = () => scroller.current?.scrollTo({ x: 0 });
  useLayoutEffect(() => {
    if (isOpen.current) scroller.current?.scrollTo({ x: 0, animated: false });
  }, [itemId]);
  return (
    <ScrollView
      ref={scroller}
      horizontal
      bounces={false}
      decelerationRate="fast"
      // The browser snaps to whatever the scroller holds, the phone to places that it is told.
      pagingEnabled={isInBrowser}
      snapToOffsets={[0, uncoveredWidth]}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={100}
      onScroll={({ nativeEvent }) => {
        isOpen.current = nativeEvent.contentOffset.x > 0;
      }}
      // To measure each row would hold up a long list; the browser can do without.
      onLayout={
        isInBrowser ? undefined : ({ nativeEvent }) => setRowWidth(nativeEvent.layout.width || rowWidth)
      }
      style={isInBrowser && styles.measure}
    >
      <View style={isInBrowser ? styles.measured : { width: rowWidth }}>{children}</View>
      {/* The keyboard uncovers the actions on its way through them, and covers them again. */}
      {uncovered ? (
        <View onBlur={close} style={[styles.uncovered, { width: uncovered.width }]}>
          {uncovered.view}
        </View>
      ) : null}
      <DSRow onBlur={close} style={styles.actions}>
        {actions.map(({ icon, onPress, accessibilityLabel }, index) => (
          <Touchable
            key={index}
            accessibilityRole="button"
            accessibilityLabel={accessibilityLabel}
            onPress={() => onPress()}
            style={styles.action}
          >
            <DSIcon name={icon} size="s" />
          </Touchable>
        ))}
      </DSRow>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  actions: { flexGrow: 1 },
  measure: { containerType: 'inline-size' } as ViewStyle,
  // A list that was covered begins without a width: with all at one place, the browser would hold on to the actions.
  measured: { minWidth: 1, width: '100cqw' } as unknown as ViewStyle,
  uncovered: {
    alignItems: 'center',
    backgroundColor: DSColors.surfaceSecondary,
    flexGrow: 1,
    justifyContent: 'center',
  },
  action: {
    alignItems: 'center',
    backgroundColor: DSColors.surfaceQuaternary,
    justifyContent: 'center',
    width: ACTION_WIDTH,
  },
});
