import type { IconDrawing } from './icon-drawing';

export const iconData: Record<string, IconDrawing> = {
  ArrowLeftSmallCentreAligned: 'M19 12H5M11 18L5 12L11 6',
  CloseSmall: 'M18 6L6 18M6 6L18 18',
  Plus: 'M12 5V19M5 12H19',
  Search: 'M10 3a7 7 0 1 0 0 14a7 7 0 1 0 0-14M21 21L15 15',
};
