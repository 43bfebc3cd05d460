import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface NavigationItem {
  item: ReactNode;
  /** Whether it takes part in the cross-fade; an item that doesn't is always fully drawn. */
  animate?: boolean;
  /** For a text, which is cut off where the bar is too narrow for it. */
  canShrink?: boolean;
}

export interface ItemState {
  items: NavigationItem[];
  containerStyle?: StyleProp<ViewStyle>;
}

/** What a group of the bar shows at the top of the screen, and once its content has scrolled. */
export interface ItemGroup {
  defaultState?: ItemState;
  scrolledState?: ItemState;
}
