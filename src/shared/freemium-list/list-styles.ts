import { DSGrid } from 'design-system';

export const FreemiumListVariant = { Default: 'default', SearchResult: 'searchResult' } as const;
export type FreemiumListVariant = (typeof FreemiumListVariant)[keyof typeof FreemiumListVariant];

/** Between a list and the sides of the screen. */
export const LIST_MARGIN = DSGrid[16];

/** Rows with gaps between them, or joined to one sheet. */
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
  /** The footer closes the group in the last row's place. */
  hasFooter?: boolean;
}

/** The ends of a group are rounded, and those of a joined one have more room. */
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
