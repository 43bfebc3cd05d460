/** One part of an icon, drawn on a grid of 24 by 24 units. Missing properties are taken from the icon. */
export interface IconShape {
  d: string;
  /** "currentColor" is the icon's colour. "none" leaves the shape unfilled, even if the icon has a fill. */
  fill?: string;
  stroke?: string;
  strokeWidth?: number;
  fillRule?: 'evenodd';
}

/** Most icons are a single path, given as a string. Its lines take the icon's colour and width. */
export type IconDrawing = string | readonly IconShape[];
