import { StyleSheet } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import type { Shape } from './drawing';

/** Shapes on a canvas no larger than they are: the phone keeps a picture of every canvas. */
export function ShapesCanvas({ shapes, scale }: { shapes: readonly Shape[]; scale: number }) {
  const [left, top, right, bottom] = boundsOf(shapes);
  const [width, height] = [right - left, bottom - top];
  return (
    <Svg
      style={[styles.canvas, { left: left * scale, top: top * scale }]}
      width={width * scale}
      height={height * scale}
      viewBox={`${left} ${top} ${width} ${height}`}
    >
      {shapes.map((shape, index) => (
        <Path key={index} fill="none" strokeLinecap="round" strokeLinejoin="round" {...shape} />
      ))}
    </Svg>
  );
}

function boundsOf(shapes: readonly Shape[]) {
  const bounds: [number, number, number, number] = [Infinity, Infinity, -Infinity, -Infinity];
  for (const { d, strokeWidth = 0 } of shapes) {
    const numbers = d.match(/-?[\d.]+/g) ?? [];
    numbers.map(Number).forEach((value, index) => {
      const axis = index % 2;
      bounds[axis] = Math.min(bounds[axis] ?? value, value - strokeWidth / 2);
      bounds[axis + 2] = Math.max(bounds[axis + 2] ?? value, value + strokeWidth / 2);
    });
  }
  return bounds;
}

const styles = StyleSheet.create({ canvas: { position: 'absolute' } });
