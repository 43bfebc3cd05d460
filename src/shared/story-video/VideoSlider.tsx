import { DSColors } from 'design-system';
import { moveSlider } from 'design-system/blocks/touch/move-slider';
import { useRef, useState, type KeyboardEvent } from 'react';
import { StyleSheet, View, type GestureResponderEvent, type ViewStyle } from 'react-native';

import '~/translations/en/design-system';
import { t } from '~/translations/i18n';

interface Props {
  /** Position in the film, from 0 to 1. */
  value: number;
  onSlidingStart: () => void;
  /** Called with the new position, from 0 to 1. */
  onSlidingComplete: (value: number) => void;
}

const STEP = 0.05;
const clamp = (part: number) => Math.min(1, Math.max(0, part));

/** Shows the position in a film, and lets the member change it. */
export function VideoSlider({ value, onSlidingStart, onSlidingComplete }: Props) {
  const track = useRef<View>(null);
  const [draggedTo, setDraggedTo] = useState<number>();
  const shown = draggedTo ?? value;

  const locate = ({ nativeEvent: { pageX } }: GestureResponderEvent, take: (part: number) => void) =>
    track.current?.measureInWindow((left, _top, width) => take(clamp((pageX - left) / width)));

  const finishAt = (part: number) => {
    setDraggedTo(undefined);
    onSlidingComplete(part);
  };

  const moveByKey = (event: KeyboardEvent) => {
    const wanted = moveSlider(event.key, { value, step: STEP, maximum: 1 });
    if (wanted === undefined) return;
    event.preventDefault();
    onSlidingComplete(clamp(wanted));
  };
  const browserProps = { onKeyDown: moveByKey };

  return (
    <View
      {...browserProps}
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={t('design-system.story-video-page.position')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(shown * 100)}
      tabIndex={0}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        onSlidingComplete(clamp(value + (nativeEvent.actionName === 'increment' ? STEP : -STEP)))
      }
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => {
        onSlidingStart();
        locate(event, setDraggedTo);
        // Without this, phones take over the touch and turn the page of the story.
        return true;
      }}
      onResponderMove={(event) => void locate(event, setDraggedTo)}
      // Measures the position again. A quick tap ends before its start has been measured, and the thumb would
      // stay there.
      onResponderRelease={(event) => void locate(event, finishAt)}
      onResponderTerminate={() => finishAt(shown)}
      style={styles.slider}
    >
      <View ref={track} style={styles.track}>
        <View style={[styles.shownPart, { width: `${shown * 100}%` }]} />
        <View style={[styles.thumb, { left: `${shown * 100}%` }]} />
      </View>
    </View>
  );
}

const THUMB = 12;

const styles = StyleSheet.create({
  slider: { height: 44, justifyContent: 'center', touchAction: 'none', userSelect: 'none' } as ViewStyle,
  track: { backgroundColor: DSColors.surfacePrimary, height: 4, pointerEvents: 'none' },
  shownPart: { backgroundColor: DSColors.primaryBrandDefault, height: 4 },
  thumb: {
    backgroundColor: DSColors.primaryBrandDefault,
    borderRadius: THUMB / 2,
    height: THUMB,
    marginLeft: -THUMB / 2,
    position: 'absolute',
    top: (4 - THUMB) / 2,
    width: THUMB,
  },
});
