import { useId } from 'react';
import { StyleSheet } from 'react-native';
import { LinearGradient, Path, RadialGradient, Stop, Svg } from 'react-native-svg';

import type { Gradient, Shape } from './drawing';

/** Draws shapes on a canvas that is no larger than they are. Phones keep a bitmap of every canvas. */
export function ShapesCanvas({ shapes, scale }: { shapes: readonly Shape[]; scale: number }) {
  const id = useId();
  const [left, top, right, bottom] = boundsOf(shapes);
  const [width, height] = [right - left, bottom - top];
  return (
    <Svg
      style={[styles.canvas, { left: left * scale, top: top * scale }]}
      width={width * scale}
      height={height * scale}
      viewBox={`${left} ${top} ${width} ${height}`}
    >
      {shapes.flatMap(({ fill = 'none', ...shape }, index) => {
        const isGradient = typeof fill !== 'string';
        const color = isGradient ? `url(#${id + index})` : fill;
        return [
          isGradient && drawGradient(fill, id + index),
          <Path key={index} fill={color} strokeLinecap="round" strokeLinejoin="round" {...shape} />,
        ];
      })}
    </Svg>
  );
}

function drawGradient(gradient: Gradient, id: string) {
  const [x, y] = gradient.from;
  const stops = gradient.stops.map(([at, color, opacity = 1]) => (
    <Stop key={at} offset={at} stopColor={color} stopOpacity={opacity} />
  ));
  if ('radius' in gradient) {
    return (
      <RadialGradient key={id} id={id} cx={x} cy={y} r={gradient.radius}>
        {stops}
      </RadialGradient>
    );
  }
  return (
    <LinearGradient key={id} id={id} x1={x} y1={y} x2={gradient.to[0]} y2={gradient.to[1]}>
      {stops}
    </LinearGradient>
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
