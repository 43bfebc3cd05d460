import type { Drawing } from './drawing';

/** A drawing as seen through a frame: the part of it that fills the view, in the drawing's units. */
export interface Artboard {
  drawing: Drawing;
  view: { x: number; y: number; width: number; height: number };
  /** It takes the shape of the view, whatever that is. */
  stretches?: boolean;
}

/** A drawing shown as a whole. */
export function wholeOf(drawing: Drawing): Artboard {
  const [width, height] = drawing.size;
  return { drawing, view: { x: 0, y: 0, width, height } };
}
