import type { PressableProps, PressableStateCallbackType } from 'react-native';

/** How a control gives way that has no look of its own for it. */
export const pressedLook = { opacity: 0.6 };

/** The style of a control that gives way by itself: it takes no other look on top. */
export const ownLook = (style: PressableProps['style']) =>
  typeof style === 'function' ? style : () => style;

export const lookOf =
  ({ accessible, style }: Pick<PressableProps, 'accessible' | 'style'>) =>
  (state: PressableStateCallbackType) =>
    typeof style === 'function'
      ? style(state)
      : [style, state.pressed && accessible !== false && pressedLook];
