import { Path, Svg } from 'react-native-svg';

import { shapesOf, type IconVectorProps } from './icon-shapes';

export function IconVector({ drawing, fill = 'none', strokeWidth = 1.5, ...root }: IconVectorProps) {
  return (
    <Svg
      {...root}
      viewBox="0 0 24 24"
      fill={fill}
      stroke="currentColor"
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      {shapesOf(drawing).map((shape, index) => (
        <Path key={index} {...shape} />
      ))}
    </Svg>
  );
}
