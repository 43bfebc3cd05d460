import { DSGrid } from 'design-system';

export const COMPANION_RAIL_ITEM_GAP = DSGrid[12];
/** Around every entry of the home tab. What must reach the edges takes it back. */
export const COMPANION_HORIZONTAL_PADDING_TOKEN = DSGrid[16];
export const COMPANION_RAIL_ITEM_WIDTH = 150;
export const COMPANION_RAIL_ITEM_BIG_HEIGHT = 332;

/** A large item of a rail takes the place of two small ones. */
export const companionListItemDimensions = {
  width: 2 * COMPANION_RAIL_ITEM_WIDTH + COMPANION_RAIL_ITEM_GAP,
  height: COMPANION_RAIL_ITEM_BIG_HEIGHT,
};

/**
 * For a list of cards, which are much to draw. The next one comes in time only while it has room in the window: the rest
 * waits until the browser is idle, which it isn't while a mouse wheel turns.
 */
export const drawnOneByOne = {
  initialNumToRender: 2,
  maxToRenderPerBatch: 1,
  windowSize: 5,
  onEndReachedThreshold: 0,
};
