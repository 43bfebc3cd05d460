/**
 * Names of the fonts, as text styles use them. Phones find a font by its file name in `assets/fonts`,
 * browsers by `public/fonts/fonts.css`. The app can draw text without loading the fonts first.
 */
export const fontNames = [
  'Nantes-Book',
  'Nantes-BookItalic',
  'LotaGrotesqueAlt1-Light',
  'LotaGrotesqueAlt1-LightIt',
  'LotaGrotesqueAlt1-Regular',
  'LotaGrotesqueAlt1-RegularIt',
  'LotaGrotesqueAlt1-SemiBold',
  'LotaGrotesqueAlt1-SemiBoldIt',
] as const;

export type FontName = (typeof fontNames)[number];
