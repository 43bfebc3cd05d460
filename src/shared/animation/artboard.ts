import type { Drawing } from './drawing';

/** The section of a drawing that fills the view. `view` is in the drawing's units. */
export interface Artboard {
  drawing: Drawing;
  view: { x: number; y: number; width: number; height: number };
  /** If true, the drawing is stretched to the shape of the view. */
  stretches?: boolean;
}

/** Returns an artboard that shows the whole drawing. */
export function wholeDrawing(drawing: Drawing): Artboard {
  const [width, height] = drawing.size;
  return { drawing, view: { x: 0, y: 0, width, height } };
}
