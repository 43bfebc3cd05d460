import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { isIconName, useIconDrawing } from '../../icons/icon-drawings';
import { IconVector } from '../../base/IconVector';
import { DSColumn } from '../../base/DSColumn';
import { useTheme, type DSTheme } from '../theme/DSThemeProvider';
import { drawingNameOf, type ThemedIconName } from './icon-map';
import { getPropertyValue, type PalettePath } from './palette-path';

export type ThemedIconSize = keyof DSTheme['typography']['icon'];

interface Props {
  name: ThemedIconName;
  size?: ThemedIconSize;
  strokeColor?: PalettePath;
}

export const DSIcon = memo(function DSIcon({ name, size = 'M', strokeColor = 'typography.default' }: Props) {
  const { palette, typography } = useTheme();
  const drawingName = drawingNameOf(name);
  const drawing = useIconDrawing(drawingName);
  if (!isIconName(drawingName)) return null;

  const { boxSize, vectorSize, weight } = typography.icon[size];
  return (
    <DSColumn testID={`icon-${name}`} style={[styles.box, { height: boxSize, width: boxSize }]}>
      {drawing ? (
        <IconVector
          drawing={drawing}
          width={vectorSize}
          height={vectorSize}
          color={getPropertyValue(palette, strokeColor) ?? palette.typography.default}
          strokeWidth={weight}
        />
      ) : null}
    </DSColumn>
  );
});

const styles = StyleSheet.create({
  box: { alignItems: 'center', flexShrink: 0, justifyContent: 'center' },
});
