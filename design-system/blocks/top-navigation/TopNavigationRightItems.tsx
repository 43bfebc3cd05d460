import { StyleSheet } from 'react-native';

import { DSRoundButton, type DSRoundButtonProps } from '../buttons/DSRoundButton';
import { DSRow } from '../../base/DSRow';
import { DSSpacer } from '../../base/DSSpacer';
import type { ScrollOffset } from '../screen/scroll-offset';
import { DSGrid } from '../tokens/spacing';
import type { ItemGroup } from './types';
import { useTopNavigationAnimation } from './use-top-navigation-animation';

interface Props extends ItemGroup {
  close?: () => void;
  buttonVariant?: DSRoundButtonProps['variant'];
  scrollY?: ScrollOffset;
  scrollYOffset?: number;
}

export function TopNavigationRightItems({
  defaultState,
  scrolledState,
  close,
  buttonVariant = 'quaternary',
  scrollY,
  scrollYOffset,
}: Props) {
  const { showScrolledState, renderNavigationItems } = useTopNavigationAnimation(
    scrollY,
    scrollYOffset,
    scrolledState,
  );
  const activeState = showScrolledState ? scrolledState : defaultState;

  return (
    <DSRow style={styles.group}>
      <DSSpacer size={DSGrid[8]} orientation="row" />
      <DSRow style={[styles.items, activeState?.containerStyle]}>
        {renderNavigationItems(activeState)}
        {close ? (
          <DSRoundButton
            size="m"
            variant={buttonVariant}
            iconName="CloseSmall"
            onPress={close}
            accessibilityLabel="Dialog Close"
          />
        ) : null}
      </DSRow>
    </DSRow>
  );
}

const styles = StyleSheet.create({
  group: { alignItems: 'center' },
  items: { alignItems: 'center', gap: DSGrid[8], justifyContent: 'flex-end' },
});
