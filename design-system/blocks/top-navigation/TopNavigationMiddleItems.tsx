import { StyleSheet } from 'react-native';

import { DSRow } from '../../base/DSRow';
import type { ScrollOffset } from '../screen/scroll-offset';
import type { ItemGroup } from './types';
import { useTopNavigationAnimation } from './use-top-navigation-animation';

interface Props extends ItemGroup {
  scrollY?: ScrollOffset;
  scrollYOffset?: number;
}

export function TopNavigationMiddleItems({ defaultState, scrolledState, scrollY, scrollYOffset }: Props) {
  const { showScrolledState, renderNavigationItems } = useTopNavigationAnimation(
    scrollY,
    scrollYOffset,
    scrolledState,
  );
  if (!defaultState && !scrolledState) return null;

  const activeState = showScrolledState ? scrolledState : defaultState;
  return (
    <DSRow style={[styles.group, activeState?.containerStyle]}>
      {renderNavigationItems(activeState, true)}
    </DSRow>
  );
}

const styles = StyleSheet.create({ group: { alignItems: 'center', flex: 1 } });
