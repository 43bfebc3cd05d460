import { shapesOf, type IconVectorProps } from './icon-shapes';

// Plain SVG elements: the browser needs no drawing library for them.
export function IconVector({ drawing, fill = 'none', strokeWidth = 1.5, ...root }: IconVectorProps) {
  return (
    <svg
      {...root}
      viewBox="0 0 24 24"
      fill={fill}
      stroke="currentColor"
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
      aria-hidden
    >
      {shapesOf(drawing).map((shape, index) => (
        <path key={index} {...shape} />
      ))}
    </svg>
  );
}
