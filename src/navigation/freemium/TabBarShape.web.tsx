import { tabBarPath, type TabBarShapeProps } from './tab-bar-path';

export function TabBarShape({ fill, stroke }: TabBarShapeProps) {
  return (
    <svg width="100%" height="100%" viewBox="0 0 1000 101" preserveAspectRatio="none" aria-hidden>
      <path d={tabBarPath} fill={fill} stroke={stroke} strokeWidth={1} />
    </svg>
  );
}
