import type { View } from 'react-native';

/**
 * Moves the focus to a layer that has opened over the others. Calls `onEscape` when Escape is pressed there.
 */
export function moveFocus(layer: View, onEscape: () => void): () => void {
  const element = layer as unknown as HTMLElement;
  // The target is `document.body` if the focus has left the layer, for example because the focused control
  // was removed.
  const leave = ({ key, target }: KeyboardEvent) => {
    if (key === 'Escape' && (target === document.body || element.contains(target as Node))) onEscape();
  };
  // Text fields stop this event from bubbling, so the listener uses the capture phase.
  document.addEventListener('keydown', leave, true);
  element.style.outline = 'none';
  if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
  return () => document.removeEventListener('keydown', leave, true);
}

/**
 * Moves the focus to the open screen if no element has it. This happens after a sheet if the button that
 * opened it is gone.
 */
export function returnFocusToScreen() {
  requestAnimationFrame(() => {
    if (document.activeElement !== document.body) return;
    const screen = document.querySelector<HTMLElement>('[role=main]:not([aria-hidden=true] *, [inert] *)');
    screen?.focus({ preventScroll: true });
  });
}
