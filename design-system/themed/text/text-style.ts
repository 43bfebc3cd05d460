import type { TextStyle } from 'react-native';

import type { DSTheme } from '../theme/DSThemeProvider';

export type ThemedTypographyName = keyof DSTheme['typography']['text'];
export type ThemedTextColor = keyof DSTheme['palette']['typography'];
type TextDecorationLine = NonNullable<TextStyle['textDecorationLine']>;

export interface ThemedTextStyleOptions extends Pick<TextStyle, 'textAlign' | 'textDecorationLine'> {
  typography: ThemedTypographyName;
  color?: ThemedTextColor;
  isBold?: boolean;
  isItalic?: boolean;
  shouldVerticalAlignCenter?: boolean;
}

/** Returns the style for italic text. The font file is already slanted, so `fontStyle` stays "normal". */
export function getItalicTextStyle(fontFamily: string) {
  return {
    fontStyle: 'normal',
    fontFamily: fontFamily.endsWith('It') ? fontFamily : `${fontFamily}It`,
  } as const;
}

export function getBoldFontFamily(fontFamily: string) {
  const [stem] = fontFamily.split('-', 1);
  return `${stem}-SemiBold${fontFamily.endsWith('It') ? 'It' : ''}`;
}

/** Adds a line to the current ones: "line-through" and "underline" give "underline line-through". */
export function getTextDecorationLine(
  current: TextDecorationLine | undefined,
  wanted: 'underline' | 'line-through',
): TextDecorationLine {
  if (current?.includes(wanted)) return current;
  return current && current !== 'none' ? 'underline line-through' : wanted;
}

export function buildTextStyle(
  {
    typography,
    color = 'default',
    isBold,
    isItalic,
    shouldVerticalAlignCenter,
    ...others
  }: ThemedTextStyleOptions,
  { palette, typography: { text } }: DSTheme,
): TextStyle {
  const { fontFamilyType, weight, fontSize, lineHeight, verticalCenterMargin } = text[typography];
  const fontFamily = `${fontFamilyType.replaceAll(' ', '')}-${isBold ? 'SemiBold' : weight}`;
  return {
    ...others,
    ...(isItalic ? getItalicTextStyle(fontFamily) : { fontStyle: 'normal', fontFamily }),
    color: palette.typography[color] ?? palette.typography.default,
    fontSize,
    lineHeight,
    marginTop: shouldVerticalAlignCenter ? verticalCenterMargin : undefined,
  };
}
