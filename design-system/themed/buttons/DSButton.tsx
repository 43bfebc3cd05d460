import { touchSlopOf } from '../../base/touch-slop';
import { DSIcon } from '../icon/DSIcon';
import type { ThemedIconName } from '../icon/icon-map';
import { DSText } from '../text/DSText';
import { useTheme } from '../theme/DSThemeProvider';
import { controlSizes } from './control-sizes';
import { DSButtonBase, type DSButtonBaseProps } from './DSButtonBase';

interface Props extends Omit<DSButtonBaseProps, 'children'> {
  text: string;
  leftIconName?: ThemedIconName;
  rightIconName?: ThemedIconName;
}

export function DSButton({ text, size = 'M', leftIconName, rightIconName, ...props }: Props) {
  const {
    spacing,
    typography: { text: textStyles },
  } = useTheme();
  const padding = spacing.interface[controlSizes[size]];
  return (
    <DSButtonBase
      accessibilityLabel={text}
      hitSlop={touchSlopOf(textStyles[`interface${size}`].lineHeight + 2 * padding.narrow)}
      style={{
        borderRadius: spacing.radius.interface[controlSizes[size]],
        paddingHorizontal: padding.default,
        paddingVertical: padding.narrow,
      }}
      {...props}
      size={size}
    >
      {({ iconSize, strokeColor, typography, typographyColor }) => (
        <>
          {leftIconName ? <DSIcon name={leftIconName} size={iconSize} strokeColor={strokeColor} /> : null}
          <DSText
            typography={typography}
            color={typographyColor}
            isBold
            style={{ flexShrink: 1, paddingHorizontal: padding.default }}
          >
            {text}
          </DSText>
          {rightIconName ? <DSIcon name={rightIconName} size={iconSize} strokeColor={strokeColor} /> : null}
        </>
      )}
    </DSButtonBase>
  );
}
