import type { ComponentType } from 'react';

import { DSColumn } from '../base/DSColumn';
import { DSColors } from '../blocks/tokens/colors';
import { DSGrid } from '../blocks/tokens/spacing';

/** Shows white components in a column, on the background colour that most screens have. */
export function CreamGround(Story: ComponentType) {
  return (
    <DSColumn style={{ backgroundColor: DSColors.surfaceSecondary, gap: DSGrid[16], padding: DSGrid[16] }}>
      <Story />
    </DSColumn>
  );
}
