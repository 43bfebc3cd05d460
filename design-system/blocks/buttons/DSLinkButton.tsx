import { StyleSheet } from 'react-native';

import type { IconName } from '../icon/DSIcon';
import type { DSTextDecorationLine } from '../text/text-style';
import type { ColorRole } from '../tokens/colors';
import { DSTypography } from '../tokens/typography';
import { withoutPressedLook } from '../../base/pressed-look';
import { touchSlopOf } from '../../base/touch-slop';
import { Touchable } from '../../base/Touchable';
import { ButtonContent } from './ButtonContent';
import { useBusyPress, type PressHandler } from '../../base/use-busy-press';

export const buttonStylesMapBySize = {
  s: { padding: { vertical: 4, horizontal: 0 } },
  m: { padding: { vertical: 8, horizontal: 0 } },
  l: { padding: { vertical: 12, horizontal: 0 } },
  xl: { padding: { vertical: 16, horizontal: 0 } },
} as const;

interface Props {
  size: keyof typeof buttonStylesMapBySize;
  text?: string;
  iconName?: IconName;
  iconPosition?: 'left' | 'right';
  /** If this returns a promise, the button is busy and ignores presses until the promise has settled. */
  onPress?: PressHandler;
  isDisabled?: boolean;
  color?: ColorRole;
  pressedColor?: ColorRole;
  textDecorationLine?: DSTextDecorationLine;
  /** If true, the button is as wide as its parent, otherwise as its content. Default: true. */
  shouldFitContainer?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** A button that looks like a link. */
export function DSLinkButton({
  size,
  text,
  iconName,
  iconPosition,
  onPress,
  isDisabled = false,
  color = isDisabled ? 'textTertiary' : 'textLinkActive',
  pressedColor = isDisabled ? 'textTertiary' : 'textLinkPressed',
  textDecorationLine,
  shouldFitContainer = true,
  accessibilityLabel = text,
  accessibilityHint,
}: Props) {
  const { isBusy, press } = useBusyPress(onPress);
  const { padding } = buttonStylesMapBySize[size];
  const touchSlop = touchSlopOf(2 * padding.vertical + DSTypography.p2Regular.lineHeight);

  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      aria-disabled={isDisabled || isBusy}
      aria-busy={isBusy}
      disabled={isDisabled}
      hitSlop={{ top: touchSlop, bottom: touchSlop }}
      // A busy button isn't `disabled`, because it would lose the keyboard focus. `press` ignores the press
      // instead.
      onPress={press}
      style={withoutPressedLook([
        styles.container,
        {
          paddingVertical: padding.vertical,
          paddingHorizontal: padding.horizontal,
          width: shouldFitContainer ? '100%' : undefined,
        },
      ])}
    >
      {({ pressed }) => (
        <ButtonContent
          isBusy={isBusy}
          color={pressed ? pressedColor : color}
          typography="p2Regular"
          text={text}
          textDecorationLine={textDecorationLine}
          iconName={iconName}
          iconPosition={iconPosition}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', alignSelf: 'flex-start', justifyContent: 'center' },
});
