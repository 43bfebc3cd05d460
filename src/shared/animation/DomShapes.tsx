import { useId, type CSSProperties } from 'react';

import type { Gradient, Point, Shape } from './drawing';

type DomShapesProps = { shapes: readonly Shape[]; size: Point; stretches: boolean };

/**
 * Draws shapes on a canvas as large as the whole drawing. Browsers only keep the part that the shapes cover.
 */
export function DomShapes({ shapes, size, stretches }: DomShapesProps) {
  const id = useId();
  return (
    <svg
      viewBox={`0 0 ${size.join(' ')}`}
      preserveAspectRatio={stretches ? 'none' : undefined}
      style={CANVAS}
    >
      {shapes.map(({ fill = 'none', ...shape }, index) =>
        typeof fill === 'string' ? (
          <path key={index} fill={fill} {...shape} />
        ) : (
          <g key={index}>
            {drawGradient(fill, id + index)}
            <path fill={`url(#${id + index})`} {...shape} />
          </g>
        ),
      )}
    </svg>
  );
}

function drawGradient(gradient: Gradient, id: string) {
  const [x, y] = gradient.from;
  const stops = gradient.stops.map(([at, color, opacity]) => (
    <stop key={at} offset={at} stopColor={color} stopOpacity={opacity} />
  ));
  if ('radius' in gradient) {
    return (
      <radialGradient id={id} cx={x} cy={y} r={gradient.radius}>
        {stops}
      </radialGradient>
    );
  }
  return (
    <linearGradient id={id} x1={x} y1={y} x2={gradient.to[0]} y2={gradient.to[1]}>
      {stops}
    </linearGradient>
  );
}

const CANVAS: CSSProperties = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  overflow: 'visible',
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
};
