/** Gaps, paddings and sizes in points. */
export const DSGrid = {
  2: 2,
  4: 4,
  6: 6,
  8: 8,
  12: 12,
  16: 16,
  20: 20,
  24: 24,
  32: 32,
  40: 40,
  48: 48,
  56: 56,
  64: 64,
  72: 72,
  80: 80,
  200: 200,
} as const;

export const DSDefaultScreenHorizontalPadding = DSGrid[16];

/** Screens are designed for phones. In a wider window, their content is in the middle. */
export const DSScreenColumn = { alignSelf: 'center', maxWidth: 480, width: '100%' } as const;

/** Corner radii; `full` makes pills and circles. */
export const DSBorderRadius = { 4: 4, 6: 6, 8: 8, 12: 12, 16: 16, full: 1000 } as const;

export const DSShadowStyleByElevation = {
  5: {
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 3.84,
    elevation: 5,
  },
} as const;
