import type { Ref } from 'react';

import type { Artboard } from './artboard';
import type { Stage } from './playback';

export interface StageProps {
  ref: Ref<Stage>;
  artboard: Artboard;
  /**
   * `contain` shows the whole artboard. `fitWidth` makes it as wide as the view, even if its height doesn't
   * fit.
   */
  fit: 'contain' | 'fitWidth';
}
