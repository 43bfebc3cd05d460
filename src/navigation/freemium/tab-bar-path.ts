export interface TabBarShapeProps {
  fill: string;
  stroke: string;
}

/** A bar of 1000 by 101 units, with a bump in the middle for the capture button. */
export const tabBarPath = 'M-2 14 H448 C464 14 466 1 500 1 C534 1 536 14 552 14 H1002 V103 H-2 Z';
