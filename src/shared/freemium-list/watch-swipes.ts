/**
 * Distinguishes presses on a row from swipes. Phones do this themselves. Browsers treat the end of a mouse
 * swipe as a click, and pass on clicks that should only close the row.
 */
export function watchSwipes() {
  // True if a swipe has opened the row. If the keyboard focus has opened it, presses still count.
  let isOpen = false;
  let isSwipe = false;
  let isNew = false;
  return {
    beginPress() {
      isSwipe = isOpen;
    },
    isPress: () => !isSwipe,
    /**
     * True once for each swipe that opens the row. When its buttons get the focus, the row reports a second
     * opening.
     */
    isFirstOpening() {
      const wasNew = isNew;
      isNew = false;
      return wasNew;
    },
    handlers: {
      onSwipeableOpenStartDrag() {
        isSwipe = true;
        isOpen = true;
        isNew = true;
      },
      onSwipeableCloseStartDrag() {
        isSwipe = true;
      },
      onSwipeableWillClose() {
        isOpen = false;
        isNew = false;
      },
    },
  };
}
