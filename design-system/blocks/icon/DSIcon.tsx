import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { IconName } from '../../icons/first-icons.generated';
import { isIconName, useIconDrawing } from '../../icons/icon-drawings';
import { DSColors, type ColorRole } from '../tokens/colors';
import { IconVector } from '../../base/IconVector';

/** Width and height of the drawing, in points. */
export const IconSizes = { xxs: 8, xs: 12, s: 16, m: 20, l: 24, xl: 32, xxl: 40, xxxl: 48 } as const;
export type IconSize = keyof typeof IconSizes;

export type { IconName };

export { isIconName as isDSIconName };

export interface DSIconProps {
  name: IconName;
  size?: IconSize;
  color?: ColorRole;
  /** The colour of a disc behind the icon. */
  backgroundColor?: ColorRole;
  padding?: number;
  fill?: ColorRole;
  strokeWidth?: number;
}

export const DSIcon = memo(function DSIcon({
  name,
  size = 'm',
  color = 'textPrimary',
  backgroundColor,
  padding = 0,
  fill = 'transparent',
  strokeWidth,
}: DSIconProps) {
  const drawing = useIconDrawing(name);
  if (!isIconName(name)) return null;

  const side = IconSizes[size];
  const container = {
    width: side + 2 * padding,
    padding,
    borderRadius: side / 2 + padding,
    backgroundColor: backgroundColor && DSColors[backgroundColor],
  };
  return (
    <View style={[styles.container, container]}>
      {drawing ? (
        <IconVector
          drawing={drawing}
          width={side}
          height={side}
          color={DSColors[color]}
          fill={DSColors[fill]}
          strokeWidth={strokeWidth}
        />
      ) : (
        <View style={{ height: side }} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({ container: { flexShrink: 0 } });
