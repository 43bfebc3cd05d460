import { useRef, useState, type KeyboardEvent } from 'react';
import { StyleSheet, View, type GestureResponderEvent, type ViewStyle } from 'react-native';

import { Touchable } from '../../base/Touchable';
import { DSColors } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';
import { moveSlider } from './move-slider';
import { HapticImpact, triggerHaptic } from './trigger-haptic';

interface Props {
  /** Called on every movement, even if the value stays the same. */
  onValueChange: (value: number) => void;
  /** Highest value of the scale, which begins at 0 and has steps of 1. */
  maximumValue?: number;
  /** Value of an earlier answer. Without it, the slider starts in the middle and looks unanswered. */
  initProgress?: number;
  /** If true, 0 means “no answer”. The slider starts at 0, and looks unanswered whenever it is there. */
  isEmptyAtStart?: boolean;
  /** Text that screen readers read instead of the value. */
  accessibilityValueText?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

export function DSSlider({
  onValueChange,
  maximumValue = 10,
  initProgress,
  isEmptyAtStart = false,
  accessibilityValueText,
  accessibilityLabel,
  accessibilityHint,
}: Props) {
  if (maximumValue <= 0) throw new Error('Maximum value must be greater than 0');
  if (initProgress !== undefined && (initProgress < 0 || initProgress > maximumValue)) {
    throw new Error('Initial progress value must be between 0 and maximum value');
  }

  const [value, setValue] = useState(Math.round(initProgress ?? (isEmptyAtStart ? 0 : maximumValue / 2)));
  const [isTouched, setIsTouched] = useState(initProgress !== undefined);
  const rail = useRef<View>(null);
  const touchStart = useRef({ pageX: 0, pageY: 0 });

  const moveTo = (wanted: number) => {
    const step = Math.min(maximumValue, Math.max(0, Math.round(wanted)));
    if (step !== value) void triggerHaptic(HapticImpact.Light);
    setValue(step);
    setIsTouched(true);
    onValueChange(step);
  };
  const moveToPoint = ({ nativeEvent: { pageX } }: GestureResponderEvent) =>
    rail.current?.measureInWindow((left, _top, width) => moveTo(((pageX - left) / width) * maximumValue));

  const moveByKey = (event: KeyboardEvent) => {
    const wanted = moveSlider(event.key, { value, step: 1, maximum: maximumValue });
    if (wanted === undefined) return;
    event.preventDefault();
    moveTo(wanted);
  };
  const browserProps = { onKeyDown: moveByKey };

  const share = value / maximumValue;
  const isEmpty = isEmptyAtStart && value === 0;
  return (
    <View
      {...browserProps}
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      aria-valuemin={0}
      aria-valuemax={maximumValue}
      aria-valuenow={value}
      aria-valuetext={accessibilityValueText}
      tabIndex={0}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        moveTo(nativeEvent.actionName === 'increment' ? value + 1 : value - 1)
      }
      onStartShouldSetResponderCapture={({ nativeEvent }) => {
        touchStart.current = nativeEvent;
        return false;
      }}
      // The slider takes the touch only once the finger moves sideways. Until then, the screen can scroll.
      onMoveShouldSetResponderCapture={({ nativeEvent: { pageX, pageY } }) => {
        const start = touchStart.current;
        return Math.abs(pageX - start.pageX) > Math.max(2, Math.abs(pageY - start.pageY));
      }}
      // Without `true`, phones would give the touch to a surrounding scroll view as soon as it can scroll.
      onResponderGrant={() => true}
      onResponderMove={moveToPoint}
      onResponderTerminationRequest={() => false}
      style={styles.slider}
    >
      <Touchable accessible={false} onPress={moveToPoint} style={styles.touchArea} />
      <View style={styles.track}>
        <View ref={rail} style={styles.rail}>
          {isTouched && !isEmpty ? (
            <View style={[styles.filled, { right: `${(1 - share) * 100}%` }]} />
          ) : null}
          {Array.from({ length: maximumValue + 1 }, (_, step) => (
            <View key={step} style={[styles.mark, { left: `${(step / maximumValue) * 100}%` }]} />
          ))}
          <View style={[styles.thumb, isEmpty && styles.emptyThumb, { left: `${share * 100}%` }]} />
        </View>
      </View>
    </View>
  );
}

const TOUCH_SLOP = 12;
const THUMB = DSGrid[24];
const TRACK = DSGrid[12];
const MARK = 4;
// From the track's end to the first mark.
const RAIL_MARGIN = 8;

const styles = StyleSheet.create({
  slider: { height: THUMB, justifyContent: 'center', touchAction: 'pan-y', userSelect: 'none' } as ViewStyle,
  touchArea: { inset: -TOUCH_SLOP, position: 'absolute' },
  track: {
    backgroundColor: DSColors.surfaceSecondary,
    borderRadius: TRACK / 2,
    height: TRACK,
    paddingHorizontal: RAIL_MARGIN,
    pointerEvents: 'none',
  },
  rail: { flex: 1 },
  filled: {
    backgroundColor: DSColors.secondaryBrandDefault,
    borderRadius: TRACK / 2,
    bottom: 0,
    left: -RAIL_MARGIN,
    position: 'absolute',
    top: 0,
  },
  mark: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: MARK / 2,
    height: MARK,
    marginLeft: -MARK / 2,
    position: 'absolute',
    top: (TRACK - MARK) / 2,
    width: MARK,
  },
  thumb: {
    backgroundColor: DSColors.secondaryBrandDefault,
    borderRadius: THUMB / 2,
    height: THUMB,
    marginLeft: -THUMB / 2,
    position: 'absolute',
    top: (TRACK - THUMB) / 2,
    width: THUMB,
  },
  emptyThumb: { backgroundColor: DSColors.textQuaternary, transform: [{ scale: 0.75 }] },
});
