import type { View } from 'react-native';

/** Takes the keyboard to a layer that has opened over the others, where Escape is a way out. */
export function moveFocus(layer: View, onEscape: () => void): () => void {
  const element = layer as unknown as HTMLElement;
  // The focus leaves the layer when its last control is passed, or when the focused one goes.
  const leave = ({ key, target }: KeyboardEvent) => {
    if (key === 'Escape' && (target === document.body || element.contains(target as Node))) onEscape();
  };
  // Text fields keep their keys to themselves, so it is heard on its way down.
  document.addEventListener('keydown', leave, true);
  element.style.outline = 'none';
  if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
  return () => document.removeEventListener('keydown', leave, true);
}

/** Gives the focus to the open screen where nobody has it, such as after a sheet whose opener is gone. */
export function returnFocusToScreen() {
  requestAnimationFrame(() => {
    if (document.activeElement !== document.body) return;
    const screen = document.querySelector<HTMLElement>('[role=main]:not([aria-hidden=true] *, [inert] *)');
    screen?.focus({ preventScroll: true });
  });
}
