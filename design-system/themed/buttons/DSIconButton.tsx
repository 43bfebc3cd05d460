import { touchSlopOf } from '../../base/touch-slop';
import { DSIcon } from '../icon/DSIcon';
import type { ThemedIconName } from '../icon/icon-map';
import { useTheme } from '../theme/DSThemeProvider';
import { controlSizes } from './control-sizes';
import { DSButtonBase, type DSButtonBaseProps } from './DSButtonBase';

interface Props extends Omit<DSButtonBaseProps, 'children'> {
  iconName: ThemedIconName;
  /** Required, because the button has no text that a screen reader could read. */
  accessibilityLabel: string;
}

/** A square button with an icon. It has three sizes, but the icon always has the same size. */
export function DSIconButton({ iconName, size = 'M', ...props }: Props) {
  const { spacing } = useTheme();
  const padding = spacing.interface[controlSizes[size]].narrow;
  return (
    <DSButtonBase
      shouldExpand={false}
      hitSlop={touchSlopOf(ICON_SIDE + 2 * padding)}
      style={{ borderRadius: spacing.radius.interface[controlSizes[size]], padding }}
      {...props}
    >
      {({ iconSize, strokeColor }) => <DSIcon name={iconName} size={iconSize} strokeColor={strokeColor} />}
    </DSButtonBase>
  );
}

const ICON_SIDE = 20;
