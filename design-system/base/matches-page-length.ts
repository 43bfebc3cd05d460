/**
 * Whether a scroller's position matches pages of this length. False right after a resize, when the position
 * still belongs to the old pages. True for a hidden scroller, whose length is 0.
 */
export const matchesPageLength = (frameLength: number, pageLength: number) =>
  frameLength === 0 || Math.abs(frameLength - pageLength) < 1;
