import { use, useRef, useState } from 'react';
import type { GestureResponderEvent, PressableProps } from 'react-native';

import { endPress, isMeantForLastControl } from './haste';
import { IsInView } from './is-in-view';
import { logIgnored } from './log-ignored';

type PressHandlers = Pick<PressableProps, 'onPressIn' | 'onPressOut' | 'onPress' | 'onLongPress'>;

/**
 * Returns handlers that ignore hasty presses (see `isMeantForLastControl`), and presses on a screen that the member has
 * left.
 */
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
      isLeftOut.current =
        !isWithoutTouch(event) && isMeantForLastControl({ control: isLeftOut, since, at, x, y });
      if (!isLeftOut.current) onPressIn?.(event);
    },
    onPressOut: unlessLeftOut(onPressOut),
    onLongPress: unlessLeftOut(onLongPress),
    onPress:
      onPress &&
      ((event: GestureResponderEvent) => {
        if (!isInView()) return logIgnored('a press on a screen that is out of view');
        if (isLeftOut.current && !isWithoutTouch(event)) return;
        endPress(isLeftOut, timeOf(event));
        onPress(event);
      }),
  } satisfies PressHandlers;
}

/**
 * Whether a press came without a touch, such as from a screen reader. In browsers, its click has a `detail`
 * of 0. On phones, a key press has no `pageX`. In browsers, `onPress` gets most key presses without a
 * `nativeEvent`: these count as touches.
 */
export const isWithoutTouch = ({ nativeEvent }: Partial<GestureResponderEvent>) =>
  nativeEvent !== undefined &&
  (!('pageX' in nativeEvent) || ('detail' in nativeEvent && nativeEvent.detail === 0));

/**
 * Returns the time of a press. In browsers, a press ends with a click or a key event, which has a `timeStamp`
 * instead of a `timestamp`.
 */
const timeOf = (event: GestureResponderEvent) =>
  event.nativeEvent?.timestamp ?? ((event.nativeEvent ?? event) as unknown as Event).timeStamp;
