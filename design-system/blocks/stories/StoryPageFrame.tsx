import { View, type ViewProps } from 'react-native';

export interface StoryPageFrameProps extends ViewProps {
  /** The other pages can't be reached but by turning to them. */
  isCurrent: boolean;
}

export function StoryPageFrame({ isCurrent, ...props }: StoryPageFrameProps) {
  // Left to itself a phone gives up the view of the current page, and takes a film off the screen at each turn.
  return <View {...props} collapsable={false} aria-hidden={!isCurrent} />;
}
