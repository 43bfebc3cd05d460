/**
 * Props for buttons that members press while typing. Without them, a click takes the focus from the text
 * field. Everything that is only visible while typing disappears, and the button may move before the press
 * ends.
 */
export const keepingFocus = {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
};
