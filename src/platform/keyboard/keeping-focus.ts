/**
 * For what is pressed while the member types: by mouse it would take the focus from the field, and what shows only
 * meanwhile would go, and everything move, before the press ends.
 */
export const keepingFocus = {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
};
