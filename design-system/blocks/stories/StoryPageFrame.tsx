import { View, type ViewProps } from 'react-native';

export interface StoryPageFrameProps extends ViewProps {
  /** The other pages can't be reached but by turning to them. */
  isCurrent: boolean;
}

export function StoryPageFrame({ isCurrent, ...props }: StoryPageFrameProps) {
  return <View {...props} aria-hidden={!isCurrent} />;
}
