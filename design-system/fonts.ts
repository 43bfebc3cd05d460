/**
 * The fonts, by the names that text styles use. A phone finds each by its file in `assets/fonts`, which the
 * app carries; the browser through `public/fonts/fonts.css`. Nothing has to be loaded before text is drawn.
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
