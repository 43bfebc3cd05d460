import type { IconDrawing, IconShape } from '../icons/icon-drawing';

export interface IconVectorProps {
  drawing: IconDrawing;
  width: number;
  height: number;
  color: string;
  /** Fill of the shapes that have none of their own. */
  fill?: string;
  /** Line width of the shapes that have none of their own. */
  strokeWidth?: number;
}

export const shapesOf = (drawing: IconDrawing): readonly IconShape[] =>
  typeof drawing === 'string' ? [{ d: drawing }] : drawing;
