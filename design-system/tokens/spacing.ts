const sharedTokens = {
  interface: {
    large: { default: 20, narrow: 16, gutter: 8 },
    medium: { default: 12, narrow: 10, gutter: 6 },
    small: { default: 12, narrow: 8, gutter: 4 },
  },
  radius: {
    element: { panel: 24, card: 20, image: 16, avatar: 20 },
    interface: { large: 24, medium: 18, small: 14 },
    focus: { large: 28, medium: 22, small: 18 },
  },
  borderWidth: { default: 1, active: 2, focus: 2, divider: 1 },
};

export const MOBILE_SPACING_TOKENS = {
  padding: {
    aroundScreenDefault: 20,
    aroundScreenFocused: 32,
    aroundCardSmall: 12,
    aroundCardLarge: 24,
    aroundText: 8,
  },
  margin: { betweenSimilar: 8, betweenDifferent: 12, betweenSections: 24 },
  fixedSizes: { clearTopNavigation: 124, headerHeight: 300 },
  ...sharedTokens,
};

export type SpacingTokens = typeof MOBILE_SPACING_TOKENS;

/** For narrow windows: see `getSpacingSize`. */
export const MOBILE_SMALL_SPACING_TOKENS: SpacingTokens = {
  padding: {
    aroundScreenDefault: 12,
    aroundScreenFocused: 20,
    aroundCardSmall: 8,
    aroundCardLarge: 20,
    aroundText: 4,
  },
  margin: { betweenSimilar: 4, betweenDifferent: 8, betweenSections: 20 },
  fixedSizes: { clearTopNavigation: 124, headerHeight: 240 },
  ...sharedTokens,
};
