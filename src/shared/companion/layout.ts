import { DSGrid } from 'design-system';

export const COMPANION_RAIL_ITEM_GAP = DSGrid[12];
/**
 * Space around each entry of the home tab. Entries that reach the edges of the screen have a negative margin
 * of this size.
 */
export const COMPANION_HORIZONTAL_PADDING_TOKEN = DSGrid[16];
export const COMPANION_RAIL_ITEM_WIDTH = 150;
export const COMPANION_RAIL_ITEM_BIG_HEIGHT = 332;

/** Size of a large item in a rail. It is as wide as two small ones with the gap between them. */
export const companionListItemDimensions = {
  width: 2 * COMPANION_RAIL_ITEM_WIDTH + COMPANION_RAIL_ITEM_GAP,
  height: COMPANION_RAIL_ITEM_BIG_HEIGHT,
};

/**
 * Props for a list of cards that are slow to render: it renders them one at a time.
 *
 * `windowSize` has to be large enough for the next card. Otherwise, the card would only render once the
 * browser is idle, which it isn't while the mouse wheel turns.
 */
export const slowCardListProps = {
  initialNumToRender: 2,
  maxToRenderPerBatch: 1,
  windowSize: 5,
  onEndReachedThreshold: 0,
};
