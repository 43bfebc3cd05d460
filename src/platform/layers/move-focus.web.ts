import type { View } from 'react-native';

/** Takes the keyboard to a layer that has opened over the others, where Escape is a way out. */
export function moveFocus(layer: View, onEscape: () => void): () => void {
  const element = layer as unknown as HTMLElement;
  const leave = ({ key }: KeyboardEvent) => {
    if (key === 'Escape') onEscape();
  };
  element.addEventListener('keydown', leave);
  element.style.outline = 'none';
  if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
  return () => element.removeEventListener('keydown', leave);
}
