/** A scroller that has just got another size still stands where its former pages were. Hidden, it has none. */
export const standsAmongPages = (frameLength: number, pageLength: number) =>
  frameLength === 0 || Math.abs(frameLength - pageLength) < 1;
