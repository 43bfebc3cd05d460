import type { IconDrawing, IconShape } from '../icons/icon-drawing';

export interface IconVectorProps {
  drawing: IconDrawing;
  width: number;
  height: number;
  color: string;
  /** Paint of the shapes that set none of their own. */
  fill?: string;
  /** Width of the lines that set none of their own. */
  strokeWidth?: number;
}

export const shapesOf = (drawing: IconDrawing): readonly IconShape[] =>
  typeof drawing === 'string' ? [{ d: drawing }] : drawing;
