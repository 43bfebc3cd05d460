import type { ComponentType } from 'react';

import { DSColumn } from '../base/DSColumn';
import { DSColors } from '../blocks/tokens/colors';
import { DSGrid } from '../blocks/tokens/spacing';

/** Lays white components under each other on the ground that most screens have. */
export function CreamGround(Story: ComponentType) {
  return (
    <DSColumn style={{ backgroundColor: DSColors.surfaceSecondary, gap: DSGrid[16], padding: DSGrid[16] }}>
      <Story />
    </DSColumn>
  );
}
