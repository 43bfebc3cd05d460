import type { TextStyle } from 'react-native';

import { DSColors, type ColorRole } from '../tokens/colors';
import { DSTypography, type TypographyName } from '../tokens/typography';

/** Maximum factor by which the phone's font size setting enlarges a text. Components can set a lower one. */
export const DEFAULT_MAX_FONT_SIZE_MULTIPLIER = 2;

const GREATEST_SIZE = 44;

/** Returns a lower factor for titles. They are large already, and their words must still fit on a line. */
export const getMaxFontSizeMultiplier = (typography: TypographyName) =>
  Math.min(DEFAULT_MAX_FONT_SIZE_MULTIPLIER, Math.max(1, GREATEST_SIZE / DSTypography[typography].fontSize));

export const DSTextAlign = { left: 'left', center: 'center', right: 'right' } as const;
export type DSTextAlign = keyof typeof DSTextAlign;

export const DSTextDecorationLine = {
  none: 'none',
  underline: 'underline',
  'line-through': 'line-through',
  'underline line-through': 'underline line-through',
} as const;
export type DSTextDecorationLine = keyof typeof DSTextDecorationLine;

export interface TextStyleOptions {
  typography: TypographyName;
  isItalic?: boolean;
  color?: ColorRole;
  textAlign?: DSTextAlign;
  textDecorationLine?: DSTextDecorationLine;
  shouldVerticalAlignCenter?: boolean;
}

const italicFamilies: Record<string, string> = {
  'LotaGrotesqueAlt1-Light': 'LotaGrotesqueAlt1-LightIt',
  'LotaGrotesqueAlt1-Regular': 'LotaGrotesqueAlt1-RegularIt',
  'Nantes-Book': 'Nantes-BookItalic',
};

/** Italics have their own font files, so `fontStyle` stays "normal". */
export function getItalicTextStyle(fontFamily: string) {
  return { fontStyle: 'normal', fontFamily: italicFamilies[fontFamily] ?? fontFamily } as const;
}

export function getBoldFontFamily(fontFamily: string) {
  return fontFamily === 'LotaGrotesqueAlt1-Light' ? 'LotaGrotesqueAlt1-Regular' : fontFamily;
}

export function buildTextStyle({
  typography,
  isItalic = false,
  color = 'textPrimary',
  textAlign = 'left',
  textDecorationLine = 'none',
  shouldVerticalAlignCenter = false,
}: TextStyleOptions): TextStyle {
  const { verticalCenterMargin, ...typeStyle } = DSTypography[typography];
  return {
    ...typeStyle,
    fontStyle: 'normal',
    ...(isItalic && getItalicTextStyle(typeStyle.fontFamily)),
    letterSpacing: 0,
    color: DSColors[color],
    textAlign,
    textDecorationLine,
    marginTop: shouldVerticalAlignCenter ? verticalCenterMargin : 0,
  };
}
