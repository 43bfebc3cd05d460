import type { Drawing } from './drawing';

/** A drawing as seen through a frame: the part of it that fills the view, in the drawing's units. */
export type Artboard = { drawing: Drawing; view: { x: number; y: number; width: number; height: number } };
