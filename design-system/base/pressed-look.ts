import type { PressableProps, PressableStateCallbackType } from 'react-native';

/** Look of a pressed control that has no pressed look of its own. */
export const pressedLook = { opacity: 0.6 };

/**
 * Returns the style as a function, so that `pressedLook` isn't added. For controls that show presses in their
 * own way.
 */
export const withoutPressedLook = (style: PressableProps['style']) =>
  typeof style === 'function' ? style : () => style;

export const lookOf =
  ({ accessible, style }: Pick<PressableProps, 'accessible' | 'style'>) =>
  (state: PressableStateCallbackType) =>
    typeof style === 'function'
      ? style(state)
      : [style, state.pressed && accessible !== false && pressedLook];
