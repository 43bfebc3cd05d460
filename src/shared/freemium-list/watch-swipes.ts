/**
 * Tells the presses of a row from its swipes. A phone does by itself; a browser takes the end of a swipe by mouse for a
 * click, and lets clicks through that are meant to close the row.
 */
export function watchSwipes() {
  let isOpen = false;
  let isSwipe = false;
  const swipe = () => {
    isSwipe = true;
  };
  return {
    beginPress() {
      isSwipe = isOpen;
    },
    isPress: () => !isSwipe,
    handlers: {
      onSwipeableOpenStartDrag: swipe,
      onSwipeableCloseStartDrag: swipe,
      onSwipeableWillOpen() {
        isOpen = true;
      },
      onSwipeableWillClose() {
        isOpen = false;
      },
    },
  };
}
