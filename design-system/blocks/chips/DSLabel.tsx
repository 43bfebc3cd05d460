import { StyleSheet } from 'react-native';

import { DSIcon, type IconName } from '../icon/DSIcon';
import { DSRow } from '../../base/DSRow';
import { DSText } from '../text/DSText';
import { DSColors, type ColorRole } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';

export const labelStylesMapBySize = {
  s: { padding: { vertical: 2, horizontal: 6 } },
  m: { padding: { vertical: 2, horizontal: 12 } },
} as const;

interface VariantStyle {
  backgroundColor: ColorRole;
  color: ColorRole;
  borderWidth?: number;
}

export const labelStylesMapByVariant = {
  primary: { backgroundColor: 'surfacePrimary', color: 'textPrimary' },
  secondary: { backgroundColor: 'surfaceSecondary', color: 'textPrimary' },
  tertiary: { backgroundColor: 'surfaceTertiary', color: 'textPrimary' },
  quaternary: { backgroundColor: 'textPrimary', color: 'textInverse' },
  brand: { backgroundColor: 'primaryBrandDefault', color: 'textPrimary' },
  outline: { backgroundColor: 'surfacePrimary', color: 'textPrimary', borderWidth: 1 },
  transparent: { backgroundColor: 'transparent', color: 'textPrimary' },
} satisfies Record<string, VariantStyle>;

export interface DSLabelProps {
  variant: keyof typeof labelStylesMapByVariant;
  size: keyof typeof labelStylesMapBySize;
  text?: string;
  iconName?: IconName;
  iconPosition?: 'left' | 'right';
  /** If true, the label is as wide as its parent. */
  shouldFitContainer?: boolean;
}

/** A small tag. */
export function DSLabel({
  variant,
  size,
  text,
  iconName,
  iconPosition = 'left',
  shouldFitContainer = false,
}: DSLabelProps) {
  const { backgroundColor, color, borderWidth }: VariantStyle = labelStylesMapByVariant[variant];
  const { padding } = labelStylesMapBySize[size];
  return (
    <DSRow
      style={[
        styles.label,
        {
          backgroundColor: DSColors[backgroundColor],
          borderWidth,
          paddingVertical: padding.vertical,
          paddingHorizontal: padding.horizontal,
        },
        iconPosition === 'left' && styles.iconFirst,
        shouldFitContainer && styles.fitting,
      ]}
    >
      {text ? (
        <DSText
          typography={size === 'm' ? 'p2Light' : 'p4Regular'}
          color={color}
          numberOfLines={1}
          shouldVerticalAlignCenter
          style={styles.text}
        >
          {text}
        </DSText>
      ) : null}
      {iconName ? <DSIcon name={iconName} size="s" color={color} /> : null}
    </DSRow>
  );
}

const styles = StyleSheet.create({
  label: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    borderColor: DSColors.borderPrimary,
    borderRadius: DSBorderRadius[4],
    gap: DSGrid[8],
    justifyContent: 'center',
    maxWidth: '100%',
  },
  iconFirst: { flexDirection: 'row-reverse' },
  fitting: { width: '100%' },
  text: { flexShrink: 1 },
});
