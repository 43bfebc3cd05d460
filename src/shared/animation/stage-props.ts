import type { Ref } from 'react';

import type { Artboard } from './artboard';
import type { Stage } from './playback';

export interface StageProps {
  ref: Ref<Stage>;
  artboard: Artboard;
  /** Show all of the artboard, or make it as wide as the view, however high that is. */
  fit: 'contain' | 'fitWidth';
}
