import { View, type ViewProps } from 'react-native';

export interface StoryPageFrameProps extends ViewProps {
  /** If false, screen readers can't reach the page. */
  isCurrent: boolean;
}

export function StoryPageFrame({ isCurrent, ...props }: StoryPageFrameProps) {
  // Without `collapsable={false}`, phones may remove the native view of the current page. Then a video would
  // disappear from the screen whenever the page is turned.
  return <View {...props} collapsable={false} aria-hidden={!isCurrent} />;
}
