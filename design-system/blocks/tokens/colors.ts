/**
 * The colours of the design system. Higher numbers are darker. Screens should use the roles in `DSColors` if
 * possible.
 */
export const colorPalette = {
  brand: {
    yellow: { 100: '#FFED99', 200: '#FFE366', 300: '#FFDA33', 400: '#FFD100', 500: '#E6B940' },
    blue: { 100: '#ABADB5', 200: '#9296A3', 300: '#4B4F60', 400: '#2D3246', 500: '#242838' },
  },
  core: {
    lightNeutral: { 100: '#FFFFFF', 200: '#F7F7F7', 300: '#EEEEEF', 400: '#E2E2E2', 500: '#D6D4D2' },
    darkNeutral: { 500: '#AAACAD', 600: '#939596', 700: '#6F7273', 800: '#4E5254', 900: '#0B0B0D' },
  },
  system: {
    green: { 100: '#D5E6DA', 200: '#ABCCB6', 300: '#58996D', 400: '#2E8048', 500: '#1C4D2B' },
    red: { 100: '#F6DAD4', 200: '#EDB4A9', 300: '#EB7159', 400: '#BD3D24', 500: '#7D2918' },
    indigo: { 100: '#CECDF0', 200: '#A6A6E5', 300: '#7D7CD9', 400: '#5654CD', 500: '#312FC2' },
    violet: { 100: '#D8CDE6', 200: '#B9A5D2', 300: '#997BBD', 400: '#7A53AA', 500: '#5D2D97' },
  },
  decorative: {
    orange: { 100: '#FFF0E0', 200: '#FFE1C1', 300: '#FFD2A1', 400: '#FFC382', 500: '#FFB463' },
    brown: { 100: '#F4EEEB', 200: '#E9DDD7', 300: '#DFCBC3', 400: '#D4BAAF', 500: '#C9A99B' },
    pink: { 100: '#FCF1ED', 200: '#FAE4DB', 300: '#F7D6C9', 400: '#F5C9B7', 500: '#F2BBA5' },
    purple: { 100: '#F0F1F5', 200: '#E1E2EB', 300: '#D2D4E0', 400: '#C3C5D6', 500: '#B4B7CC' },
    lime: { 100: '#F3F6EE', 200: '#E7EDDC', 300: '#DBE4CB', 400: '#CFDBB9', 500: '#C3D2A8' },
    teal: { 100: '#F1F7F6', 200: '#E3F0EC', 300: '#D5E8E3', 400: '#C7E1D9', 500: '#B9D9D0' },
    cream: { 100: '#FAF8F5', 200: '#F6F2EC', 300: '#F1EBE2', 400: '#EDE5D9', 500: '#E8DECF' },
  },
  scores: { bad: '#FF8A00', poor: '#FFBF19', average: '#FFEA2F', good: '#C0D904', excellent: '#98AB02' },
} as const;

const { brand, core, system, decorative, scores } = colorPalette;

/** Colours by their role. Components use these names instead of colour values. */
export const DSColors = {
  textPrimary: core.darkNeutral[900],
  textSecondary: core.darkNeutral[800],
  textTertiary: core.darkNeutral[700],
  textQuaternary: core.darkNeutral[600],
  textInverse: core.lightNeutral[100],
  textLinkActive: system.indigo[500],
  textLinkPressed: system.violet[500],
  textSuccess: system.green[500],
  textFailure: system.red[500],
  surfaceBrandPrimary: brand.yellow[400],
  surfacePrimary: core.lightNeutral[100],
  surfaceSecondary: decorative.cream[200],
  surfaceTertiary: core.lightNeutral[300],
  surfaceQuaternary: core.lightNeutral[400],
  surfaceQuinary: core.lightNeutral[200],
  surfaceSenary: decorative.purple[100],
  surfaceInverse: core.darkNeutral[900],
  transparent: 'transparent',
  borderPrimary: core.lightNeutral[400],
  borderSecondary: core.lightNeutral[300],
  borderTertiary: core.darkNeutral[700],
  borderQuaternary: core.darkNeutral[900],
  borderSuccess: system.green[400],
  borderFailure: system.red[400],
  borderWhite: core.lightNeutral[100],
  scoresNone: core.lightNeutral[300],
  scoresBad: scores.bad,
  scoresPoor: scores.poor,
  scoresAverage: scores.average,
  scoresGood: scores.good,
  scoresExcellent: scores.excellent,
  successUI: system.green[400],
  successDecorative: system.green[100],
  failureUI: system.red[400],
  failureDecorative: system.red[100],
  primaryBrandDefault: brand.yellow[400],
  primaryBrandPressed: brand.yellow[500],
  secondaryBrandDefault: brand.blue[400],
  secondaryBrandPressed: brand.blue[500],
  lightTealDecorative: decorative.teal[100],
  tealDecorative: decorative.teal[500],
  limeDecorative: decorative.lime[200],
  pinkDecorative: decorative.pink[100],
  creamDecorativePressed: decorative.cream[300],
} as const;

export type ColorRole = keyof typeof DSColors;

/** Dims what lies behind a sheet or a dialog. */
export const DSBackdrop = 'rgba(0, 0, 0, 0.5)';
