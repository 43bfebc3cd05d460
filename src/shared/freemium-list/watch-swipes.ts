/**
 * Tells the presses of a row from its swipes. A phone does by itself; a browser takes the end of a swipe by mouse for a
 * click, and lets clicks through that are meant to close the row.
 */
export function watchSwipes() {
  // By a finger: the keyboard opens the row in passing, and a press that follows is one.
  let isOpen = false;
  let isSwipe = false;
  let isNew = false;
  return {
    beginPress() {
      isSwipe = isOpen;
    },
    isPress: () => !isSwipe,
    /** Once for each time that a finger opens the row: the focus of its buttons opens it again. */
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
