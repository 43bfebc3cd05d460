import type { ReactNode } from 'react';
import { View, type AccessibilityRole, type Insets, type StyleProp, type ViewStyle } from 'react-native';

import { pressedLook } from '../../base/pressed-look';
import { Touchable } from '../../base/Touchable';

interface Props {
  onPress?: () => void;
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Added to `style` while pressed. Default: `pressedLook`. */
  pressedStyle?: StyleProp<ViewStyle>;
  hitSlop?: number | Insets;
  accessible?: boolean;
  accessibilityRole?: AccessibilityRole;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  'aria-expanded'?: boolean;
  'aria-selected'?: boolean;
  testID?: string;
  children?: ReactNode;
}

/** A button if `onPress` is set. Otherwise a plain view, which leaves touches to its parent. */
export function OptionalTouchable({
  onPress,
  isDisabled,
  style,
  pressedStyle = pressedLook,
  accessibilityRole = 'button',
  children,
  ...props
}: Props) {
  if (!onPress) {
    return (
      <View testID={props.testID} style={style}>
        {children}
      </View>
    );
  }
  return (
    <Touchable
      {...props}
      accessibilityRole={accessibilityRole}
      disabled={isDisabled}
      onPress={() => onPress()}
      style={({ pressed }) => [style, pressed && pressedStyle]}
    >
      {children}
    </Touchable>
  );
}
