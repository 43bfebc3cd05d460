import { use, useRef, useState } from 'react';
import type { GestureResponderEvent, PressableProps } from 'react-native';

import { endPress, isHasty } from './haste';
import { IsInView } from './is-in-view';

type PressHandlers = Pick<PressableProps, 'onPressIn' | 'onPressOut' | 'onPress' | 'onLongPress'>;

/** The handlers of a control, which don't hear of hasty presses, nor of those on a screen that was left. */
export function useUnhurriedPress({ onPressIn, onPressOut, onPress, onLongPress }: PressHandlers) {
  const isInView = use(IsInView);
  const isLeftOut = useRef(false);
  const [since] = useState(() => performance.now());
  const unlessLeftOut = (handler: PressHandlers['onPress']) =>
    handler &&
    ((event: GestureResponderEvent) => {
      if (!isLeftOut.current) handler(event);
    });

  return {
    onPressIn: (event: GestureResponderEvent) => {
      const { timestamp: at, pageX: x, pageY: y } = event.nativeEvent;
      isLeftOut.current = !isWithoutTouch(event) && isHasty({ control: isLeftOut, since, at, x, y });
      if (!isLeftOut.current) onPressIn?.(event);
    },
    onPressOut: unlessLeftOut(onPressOut),
    onLongPress: unlessLeftOut(onLongPress),
    onPress:
      onPress &&
      ((event: GestureResponderEvent) => {
        if (!isInView() || (isLeftOut.current && !isWithoutTouch(event))) return;
        endPress(isLeftOut, timeOf(event));
        onPress(event);
      }),
  } satisfies PressHandlers;
}

/**
 * A screen reader presses without a touch; the browser counts no click for it. A key has no such event at all there,
 * and on a phone one without a place.
 */
export const isWithoutTouch = ({ nativeEvent }: Partial<GestureResponderEvent>) =>
  nativeEvent !== undefined &&
  (!('pageX' in nativeEvent) || ('detail' in nativeEvent && nativeEvent.detail === 0));

/** A browser ends a press with a click of its own, or with a key. */
const timeOf = (event: GestureResponderEvent) =>
  event.nativeEvent?.timestamp ?? ((event.nativeEvent ?? event) as unknown as Event).timeStamp;
