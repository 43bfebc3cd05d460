import { Path, Svg } from 'react-native-svg';

import { tabBarPath, type TabBarShapeProps } from './tab-bar-path';

export function TabBarShape({ fill, stroke }: TabBarShapeProps) {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 1000 101" preserveAspectRatio="none">
      <Path d={tabBarPath} fill={fill} stroke={stroke} strokeWidth={1} />
    </Svg>
  );
}
