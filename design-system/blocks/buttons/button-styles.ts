import type { ColorRole } from '../tokens/colors';
import type { TypographyName } from '../tokens/typography';

interface SizeStyle {
  padding: { vertical: number; horizontal: number };
  minWidth: number;
  typography: TypographyName;
}

export const buttonStylesMapBySize = {
  xs: { padding: { vertical: 4, horizontal: 8 }, minWidth: 48, typography: 'p3Regular' },
  s: { padding: { vertical: 4, horizontal: 12 }, minWidth: 80, typography: 'p2Regular' },
  m: { padding: { vertical: 8, horizontal: 16 }, minWidth: 120, typography: 'p2Regular' },
  l: { padding: { vertical: 12, horizontal: 16 }, minWidth: 120, typography: 'p2Regular' },
  xl: { padding: { vertical: 16, horizontal: 20 }, minWidth: 120, typography: 'p2Regular' },
} satisfies Record<string, SizeStyle>;

/**
 * Without a background colour, the background is transparent. `pressedColor` and `pressedBorderWidth` default
 * to `color` and `borderWidth`.
 */
export interface VariantStyle {
  backgroundColor?: ColorRole;
  pressedBackgroundColor?: ColorRole;
  color: ColorRole;
  pressedColor?: ColorRole;
  borderWidth?: number;
  pressedBorderWidth?: number;
  borderColor?: ColorRole;
  pressedBorderColor?: ColorRole;
}

export const buttonStylesMapByVariant: Record<
  'primary' | 'secondary' | 'tertiary' | 'quaternary',
  VariantStyle
> = {
  primary: {
    backgroundColor: 'primaryBrandDefault',
    pressedBackgroundColor: 'primaryBrandPressed',
    color: 'secondaryBrandDefault',
  },
  secondary: {
    backgroundColor: 'secondaryBrandDefault',
    pressedBackgroundColor: 'secondaryBrandPressed',
    color: 'textInverse',
  },
  tertiary: {
    color: 'secondaryBrandDefault',
    borderWidth: 1,
    pressedBorderWidth: 2,
    borderColor: 'borderSecondary',
    pressedBorderColor: 'borderTertiary',
  },
  quaternary: {
    backgroundColor: 'surfacePrimary',
    pressedBackgroundColor: 'surfaceTertiary',
    color: 'textSecondary',
  },
};
