/** One part of a drawing, on a square of 24 units. What it leaves out it takes from the icon. */
export interface IconShape {
  d: string;
  /** "currentColor" is the icon's colour; "none" leaves the shape open whatever fill the icon has. */
  fill?: string;
  stroke?: string;
  strokeWidth?: number;
  fillRule?: 'evenodd';
}

/** Most drawings are a single path, whose lines take the icon's colour and width. */
export type IconDrawing = string | readonly IconShape[];
