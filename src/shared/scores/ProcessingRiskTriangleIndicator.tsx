import Svg, { Path } from 'react-native-svg';

interface Props {
  color: string;
  width: number;
  height: number;
}

export function ProcessingRiskTriangleIndicator({ color, width, height }: Props) {
  return (
    <Svg width={width} height={height} viewBox="0 0 16 14" aria-hidden>
      <Path
        d="M6.7 .75a1.5 1.5 0 0 1 2.6 0l6.2 10.95a1.5 1.5 0 0 1-1.3 2.3H1.8a1.5 1.5 0 0 1-1.3-2.3z"
        fill={color}
      />
      <Path d="M8 4.6v4.1M8 11.2v.1" stroke="#FFFFFF" strokeWidth={1.6} strokeLinecap="round" />
    </Svg>
  );
}
