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
  /** Id of the item that the row shows. When it changes, the row closes. */
  itemId?: string;
  actions?: SwipeableAction[];
  /** Custom content that a swipe shows, instead of `actions`. */
  swipeContent?: { view: ReactNode; width: number };
  children: ReactNode;
}

const ACTION_WIDTH = DSGrid[56];

const isInBrowser = Platform.OS === 'web';

/**
 * A row that shows its actions when the member swipes it to the left. It is a normal scroll view, so the
 * keyboard and screen readers can also reach the actions, and scroll them into view.
 */
export function SwipeableRow({ ref, itemId, actions = [], swipeContent, children }: Props) {
  const window = useWindowDimensions();
  const [rowWidth, setRowWidth] = useState(window.width);
  const scroller = useRef<ScrollView>(null);
  const isOpen = useRef(false);
  const uncoveredWidth = swipeContent?.width ?? actions.length * ACTION_WIDTH;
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
      // Browsers snap to the children of the scroll view, phones to `snapToOffsets`.
      pagingEnabled={isInBrowser}
      snapToOffsets={[0, uncoveredWidth]}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={100}
      onScroll={({ nativeEvent }) => {
        isOpen.current = nativeEvent.contentOffset.x > 0;
      }}
      // Measuring each row would slow down long lists. In browsers, the style sets the width instead.
      onLayout={
        isInBrowser ? undefined : ({ nativeEvent }) => setRowWidth(nativeEvent.layout.width || rowWidth)
      }
      style={isInBrowser && styles.measure}
    >
      <View style={isInBrowser ? styles.measured : { width: rowWidth }}>{children}</View>
      {/* When an action gets the keyboard focus, the browser scrolls it into view. `onBlur` closes the row
          again. */}
      {swipeContent ? (
        <View onBlur={close} style={[styles.swipeContent, { width: swipeContent.width }]}>
          {swipeContent.view}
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
  // While the list is hidden, `100cqw` is 0. Without `minWidth`, the row and its actions would then snap to
  // the same place, and the browser would stay at the actions once the list is visible again.
  measured: { minWidth: 1, width: '100cqw' } as unknown as ViewStyle,
  swipeContent: {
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
