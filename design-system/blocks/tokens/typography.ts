const NANTES_BOOK = 'Nantes-Book';
const LOTA_LIGHT = 'LotaGrotesqueAlt1-Light';
const LOTA_REGULAR = 'LotaGrotesqueAlt1-Regular';

interface TypeStyle {
  /** Name of the font file, which also determines the weight. */
  fontFamily: string;
  fontSize: number;
  lineHeight: number;
  /** Top margin that centres the text visually in its line. Only used with `shouldVerticalAlignCenter`. */
  verticalCenterMargin: number;
}

const style = (
  fontFamily: string,
  fontSize: number,
  lineHeight: number,
  verticalCenterMargin: number,
): TypeStyle => ({ fontFamily, fontSize, lineHeight, verticalCenterMargin });

export const DSTypography = {
  nantesD1Light: style(NANTES_BOOK, 80, 88, 0),
  nantesD2Light: style(NANTES_BOOK, 72, 80, 0),
  nantesD3Light: style(NANTES_BOOK, 54, 72, 0),
  nantesH1Light: style(NANTES_BOOK, 48, 60, 0),
  nantesH2Light: style(NANTES_BOOK, 40, 48, 0),
  nantesH3Light: style(NANTES_BOOK, 32, 40, 0),
  nantesH4Light: style(NANTES_BOOK, 28, 36, 0),
  nantesH5Light: style(NANTES_BOOK, 24, 32, 0),
  nantesH6Light: style(NANTES_BOOK, 20, 26, 0),
  nantesP1Light: style(NANTES_BOOK, 18, 24, 0),
  lotaD1Light: style(LOTA_LIGHT, 80, 88, 0),
  lotaD2Light: style(LOTA_LIGHT, 72, 80, 0),
  lotaD3Light: style(LOTA_LIGHT, 64, 72, 0),
  lotaH1Light: style(LOTA_LIGHT, 48, 60, 3),
  lotaH2Light: style(LOTA_LIGHT, 40, 48, -1),
  lotaH3Light: style(LOTA_LIGHT, 32, 40, 3),
  lotaH4Light: style(LOTA_LIGHT, 28, 36, 0),
  lotaH5Light: style(LOTA_LIGHT, 24, 32, -1),
  lotaH6Light: style(LOTA_LIGHT, 20, 26, 0),
  p1Light: style(LOTA_LIGHT, 18, 24, 0),
  p2Light: style(LOTA_LIGHT, 16, 22, -2),
  p3Light: style(LOTA_LIGHT, 14, 20, -2),
  p4Light: style(LOTA_LIGHT, 12, 16, -1),
  lotaD1Regular: style(LOTA_REGULAR, 80, 88, -4),
  lotaD2Regular: style(LOTA_REGULAR, 72, 80, -4),
  lotaD3Regular: style(LOTA_REGULAR, 64, 72, -4),
  lotaH1Regular: style(LOTA_REGULAR, 48, 60, 3),
  lotaH2Regular: style(LOTA_REGULAR, 40, 48, -1),
  lotaH3Regular: style(LOTA_REGULAR, 32, 40, 3),
  lotaH4Regular: style(LOTA_REGULAR, 28, 36, 0),
  lotaH5Regular: style(LOTA_REGULAR, 24, 32, -1),
  lotaH6Regular: style(LOTA_REGULAR, 20, 26, 0),
  p1Regular: style(LOTA_REGULAR, 18, 24, 0),
  p2Regular: style(LOTA_REGULAR, 16, 22, -2),
  p3Regular: style(LOTA_REGULAR, 14, 20, -2),
  p4Regular: style(LOTA_REGULAR, 12, 16, -1),
} as const;

export type TypographyName = keyof typeof DSTypography;
