import { useEffect, useEffectEvent, useRef, useState, type KeyboardEvent } from 'react';
import {
  Platform,
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

import { DSText } from '../text/DSText';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import { Touchable } from '../../base/Touchable';

export const WHEEL_ROW_HEIGHT = DSGrid[40];

/** Number of rows that are rendered above and below the selected one. Enough for a quick turn. */
const ROWS_AHEAD = 8;
/**
 * Milliseconds between the last scroll event and the snap to a row. Only for browsers: phones snap by
 * themselves.
 */
const REST_MS = 120;

interface Props {
  count: number;
  textAt: (index: number) => string;
  index: number;
  onChange: (index: number) => void;
  accessibilityLabel: string;
  width: number;
}

/**
 * One column of a wheel. Members can scroll it, use the arrow keys, or press a row to move it to the middle.
 */
export function WheelColumn({ count, textAt, index, onChange, accessibilityLabel, width }: Props) {
  const scroller = useRef<ScrollView>(null);
  const [middle, setMiddle] = useState(index);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);

  const turnTo = (row: number, animated = !prefersReducedMotion()) =>
    scroller.current?.scrollTo({ y: row * WHEEL_ROW_HEIGHT, animated });
  const limit = (row: number) => Math.min(Math.max(row, 0), count - 1);

  // Scrolls to `index` on mount, and whenever the caller changes it.
  const follow = useEffectEvent((isFirst: boolean) => {
    if (isFirst || index !== middle) turnTo(index, false);
  });
  const isFirst = useRef(true);
  useEffect(() => {
    follow(isFirst.current);
    isFirst.current = false;
  }, [index]);
  useEffect(() => () => clearTimeout(rest.current), []);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const row = limit(Math.round(nativeEvent.contentOffset.y / WHEEL_ROW_HEIGHT));
    if (row !== middle) {
      setMiddle(row);
      onChange(row);
    }
    if (Platform.OS !== 'web') return;
    clearTimeout(rest.current);
    rest.current = setTimeout(() => turnTo(row), REST_MS);
  };

  const turnByKey = (event: KeyboardEvent) => {
    const steps = { ArrowUp: -1, ArrowDown: 1, PageUp: -5, PageDown: 5 }[event.key];
    if (steps === undefined) return;
    event.preventDefault();
    const row = limit(middle + steps);
    setMiddle(row);
    onChange(row);
    turnTo(row, false);
  };
  const browserProps = { onKeyDown: turnByKey, tabIndex: 0 } as const;

  const first = limit(middle - ROWS_AHEAD);
  const last = limit(middle + ROWS_AHEAD);
  return (
    <View
      {...browserProps}
      accessible
      accessibilityLabel={accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={count - 1}
      aria-valuenow={middle}
      aria-valuetext={textAt(middle)}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent: { actionName } }) =>
        turnTo(limit(middle + (actionName === 'increment' ? 1 : -1)))
      }
      role="spinbutton"
      style={[styles.column, { width }]}
    >
      <ScrollView
        ref={scroller}
        decelerationRate="fast"
        nestedScrollEnabled
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        // The column handles the keys. Without this, browsers would also give the scroll view the keyboard
        // focus.
        tabIndex={-1}
        snapToInterval={WHEEL_ROW_HEIGHT}
        contentContainerStyle={{ height: (count + 2) * WHEEL_ROW_HEIGHT }}
      >
        {Array.from({ length: last - first + 1 }, (_, place) => first + place).map((row, place) => (
          <Touchable
            // With the place as the key, each place on the screen keeps its control while the wheel turns.
            // This way, several quick presses at the same place all count.
            key={place}
            accessible={false}
            onPress={() => turnTo(row)}
            style={[styles.row, { top: (row + 1) * WHEEL_ROW_HEIGHT }]}
          >
            <DSText
              typography={row === middle ? 'p2Regular' : 'p2Light'}
              color={row === middle ? 'textPrimary' : 'textQuaternary'}
              maxFontSizeMultiplier={1.5}
              numberOfLines={1}
              textAlign="center"
            >
              {textAt(row)}
            </DSText>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { borderRadius: DSBorderRadius[8], height: 3 * WHEEL_ROW_HEIGHT },
  row: {
    height: WHEEL_ROW_HEIGHT,
    justifyContent: 'center',
    left: 0,
    position: 'absolute',
    right: 0,
  },
});
