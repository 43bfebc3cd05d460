import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface NavigationItem {
  item: ReactNode;
  /** If false, the item doesn't take part in the cross-fade, and is always fully visible. Default: true. */
  animate?: boolean;
  /** If true, the item shrinks when the bar is too narrow. For texts, which are then cut off. */
  canShrink?: boolean;
}

export interface ItemState {
  items: NavigationItem[];
  containerStyle?: StyleProp<ViewStyle>;
}

/** Items of one part of the bar, before and after the member has scrolled down. */
export interface ItemGroup {
  defaultState?: ItemState;
  scrolledState?: ItemState;
}
