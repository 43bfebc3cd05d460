import { Moving } from 'design-system';
import { AnimationDurationOnMount as lasts } from 'design-system/motion/timings';
import { useWindowDimensions, type ViewProps } from 'react-native';

interface Props extends ViewProps {
  from: 'left' | 'right';
}

/** Slides its content in from the left or right edge of the window. */
export function SlideIn({ from, ...props }: Props) {
  const { width } = useWindowDimensions();
  const start = from === 'left' ? -width : width;
  return (
    <Moving {...props} motion={{ opacity: [0, { to: 1, lasts }], translateX: [start, { to: 0, lasts }] }} />
  );
}
