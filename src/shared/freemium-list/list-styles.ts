import { DSGrid } from 'design-system';

export const FreemiumListVariant = { Default: 'default', SearchResult: 'searchResult' } as const;
export type FreemiumListVariant = (typeof FreemiumListVariant)[keyof typeof FreemiumListVariant];

/** Space between a list and the sides of the screen, in points. */
export const LIST_MARGIN = DSGrid[16];

/** `default` has gaps between the rows, `searchResult` joins them. */
export const listVariantStyles = {
  default: { gap: DSGrid[2], paddingTop: 0 },
  searchResult: { gap: 0, paddingTop: DSGrid[16] },
} as const;

const rowStyles = {
  default: { outerRadius: 24, innerRadius: 4, outerPadding: DSGrid[16], innerPadding: DSGrid[16] },
  searchResult: { outerRadius: 16, innerRadius: 0, outerPadding: DSGrid[16], innerPadding: DSGrid[8] },
} as const;

export interface PlaceInList {
  isFirst: boolean;
  isLast: boolean;
  /** If true, the footer is rounded at the end of the list instead of the last row. */
  hasFooter?: boolean;
}

/**
 * Returns the corners and padding of a row. The first and last rows are rounder. In `searchResult`, they also
 * have more padding.
 */
export function getListItemVariantStyles(
  variant: FreemiumListVariant,
  { isFirst, isLast, hasFooter = false }: PlaceInList,
) {
  const { outerRadius, innerRadius, outerPadding, innerPadding } = rowStyles[variant];
  const topRadius = isFirst ? outerRadius : innerRadius;
  const bottomRadius = isLast && !hasFooter ? outerRadius : innerRadius;
  return {
    corners: {
      borderTopLeftRadius: topRadius,
      borderTopRightRadius: topRadius,
      borderBottomLeftRadius: bottomRadius,
      borderBottomRightRadius: bottomRadius,
    },
    padding: {
      paddingTop: isFirst ? outerPadding : innerPadding,
      paddingBottom: isLast ? outerPadding : innerPadding,
    },
  };
}
