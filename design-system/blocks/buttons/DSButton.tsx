import { StyleSheet } from 'react-native';

import type { IconName } from '../icon/DSIcon';
import { DSColors } from '../tokens/colors';
import { DSBorderRadius } from '../tokens/spacing';
import { DSTypography } from '../tokens/typography';
import { touchSlopOf } from '../../base/touch-slop';
import { Touchable, type TouchableProps } from '../../base/Touchable';
import { ButtonContent, useTakesLong } from './ButtonContent';
import { buttonStylesMapBySize, buttonStylesMapByVariant } from './button-styles';
import { useBusyPress, type PressHandler } from '../../base/use-busy-press';

export interface DSButtonProps extends Omit<TouchableProps, 'children' | 'disabled' | 'onPress'> {
  variant: keyof typeof buttonStylesMapByVariant;
  size: keyof typeof buttonStylesMapBySize;
  text?: string;
  /** Shown beside the spinner when the button has been busy for some seconds. */
  slowText?: string;
  iconName?: IconName;
  iconPosition?: 'left' | 'right';
  textIconSpacing?: number;
  /** If this returns a promise, the button is busy and ignores presses until the promise has settled. */
  onPress?: PressHandler;
  /**
   * If true, the button is busy and ignores presses. For work that can also be started without this button.
   */
  isAtWork?: boolean;
  isDisabled?: boolean;
  onDisabledPress?: () => void;
  /** If false, the background is transparent until the button is pressed. */
  hasBackground?: boolean;
  /** If true, the button is as wide as its parent, otherwise as its content. Default: true. */
  shouldFitContainer?: boolean;
  /**
   * Limits how much the text grows with the member's font size. Use it if the text beside the button has a
   * limit, too.
   */
  maxFontSizeMultiplier?: number;
}

const SECONDS_MS = 4000;

export function DSButton({
  variant,
  size,
  text,
  slowText,
  iconName,
  iconPosition,
  textIconSpacing,
  onPress,
  isAtWork = false,
  isDisabled = false,
  onDisabledPress,
  hasBackground = true,
  shouldFitContainer = true,
  maxFontSizeMultiplier,
  accessible = true,
  accessibilityLabel = text,
  ...touchableProps
}: DSButtonProps) {
  const { isBusy: isPressAtWork, press } = useBusyPress(isAtWork ? undefined : onPress);
  const isBusy = isPressAtWork || isAtWork;
  const busyText = useTakesLong(isBusy, SECONDS_MS) ? slowText : undefined;
  const colors = buttonStylesMapByVariant[variant];
  const { padding, minWidth, typography } = buttonStylesMapBySize[size];
  const { borderWidth = 0 } = colors;
  // In browsers, `hitSlop` is measured from the inner edge of the border.
  const touchSlop = touchSlopOf(2 * padding.vertical + DSTypography[typography].lineHeight) + borderWidth;

  const contentColor = (isPressed: boolean) => {
    if (isDisabled) return 'textTertiary';
    return (isPressed && colors.pressedColor) || colors.color;
  };

  const containerStyle = (isPressed: boolean) => {
    const { borderColor = colors.color } = colors;
    const { pressedBorderWidth = borderWidth, pressedBorderColor = colors.pressedColor } = colors;
    const width = isPressed ? pressedBorderWidth : borderWidth;
    const resting = hasBackground ? colors.backgroundColor : undefined;
    const fill = isPressed ? colors.pressedBackgroundColor : resting;
    const border = isPressed ? pressedBorderColor : borderColor;
    return {
      backgroundColor: DSColors[isDisabled ? 'surfaceQuaternary' : (fill ?? 'transparent')],
      borderWidth: width,
      borderColor: DSColors[isDisabled ? 'textTertiary' : (border ?? 'transparent')],
      // The border grows inwards, so that the button keeps its size.
      paddingVertical: padding.vertical - width,
      paddingHorizontal: padding.horizontal - width,
      minWidth,
      width: shouldFitContainer ? '100%' : undefined,
    } as const;
  };

  return (
    <Touchable
      accessible={accessible}
      accessibilityRole="button"
      accessibilityLabel={busyText ?? accessibilityLabel}
      aria-disabled={isDisabled || isBusy}
      aria-busy={isBusy}
      hitSlop={{ top: touchSlop, bottom: touchSlop }}
      // A busy button isn't `disabled`, because it would lose the keyboard focus. `press` ignores the press
      // instead.
      onPress={isDisabled && !isBusy ? onDisabledPress : press}
      pointerEvents={accessible ? undefined : 'none'}
      style={({ pressed }) => [styles.container, containerStyle(pressed || isBusy)]}
      {...touchableProps}
    >
      {({ pressed }) => (
        <ButtonContent
          isBusy={isBusy}
          busyText={busyText}
          color={contentColor(pressed)}
          typography={typography}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          text={text}
          textIconSpacing={textIconSpacing}
          iconName={iconName}
          iconPosition={iconPosition}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  container: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    borderRadius: DSBorderRadius[8],
    justifyContent: 'center',
  },
});
