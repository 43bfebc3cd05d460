import { COLOR_TOKENS as DARK_COLOR_TOKENS } from '../../tokens/colors/dark';
import { COLOR_TOKENS as LIGHT_COLOR_TOKENS } from '../../tokens/colors/light';
import { MOTION_TOKENS } from '../../tokens/motion';
import { MOBILE_SMALL_SPACING_TOKENS, MOBILE_SPACING_TOKENS } from '../../tokens/spacing';
import { DSTypography } from '../../tokens/typography/styles';
import { TYPOGRAPHY_TOKENS, type IconTokenSize } from '../../tokens/typography/tokens';

export type PaletteScheme = 'light' | 'dark';
export type SpacingSize = 'regular' | 'small';

const SMALLEST_REGULAR_WIDTH = 375;

export const getSpacingSize = (width: number): SpacingSize =>
  width >= SMALLEST_REGULAR_WIDTH ? 'regular' : 'small';

export const createThemeMotion = () => MOTION_TOKENS;

export const createThemePalette = (mode: PaletteScheme) => ({
  ...(mode === 'dark' ? DARK_COLOR_TOKENS : LIGHT_COLOR_TOKENS),
  mode,
});

export const createThemeSpacing = (mode: SpacingSize) => ({
  ...(mode === 'small' ? MOBILE_SMALL_SPACING_TOKENS : MOBILE_SPACING_TOKENS),
  mode,
});

export function createThemeTypography() {
  const { boxSize, vectorSize, weight } = TYPOGRAPHY_TOKENS.icon;
  const measuresOf = (size: IconTokenSize) => ({
    boxSize: boxSize[size],
    vectorSize: vectorSize[size],
    weight: weight[size],
  });
  return {
    text: DSTypography,
    icon: {
      '2XS': measuresOf('2XS'),
      XS: measuresOf('XS'),
      S: measuresOf('S'),
      M: measuresOf('M'),
      L: measuresOf('L'),
      XL: measuresOf('XL'),
      '2XL': measuresOf('2XL'),
    },
  };
}

export const createTheme = (options: { paletteScheme: PaletteScheme; spacingSize: SpacingSize }) => ({
  motion: createThemeMotion(),
  palette: createThemePalette(options.paletteScheme),
  spacing: createThemeSpacing(options.spacingSize),
  typography: createThemeTypography(),
});
