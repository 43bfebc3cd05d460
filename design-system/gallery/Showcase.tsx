import { Fragment, type ReactNode } from 'react';

import { DSColumn } from '../base/DSColumn';
import { DSText } from '../blocks/text/DSText';
import { DSGrid } from '../blocks/tokens/spacing';

/** Shows several states of a component in a column, each with its name above it. */
export function Showcase({ states }: { states: Record<string, ReactNode> }) {
  return (
    <DSColumn style={{ gap: DSGrid[8] }}>
      {Object.entries(states).map(([name, state]) => (
        <Fragment key={name}>
          <DSText typography="p4Light" color="textTertiary">
            {name}
          </DSText>
          {state}
        </Fragment>
      ))}
    </DSColumn>
  );
}
