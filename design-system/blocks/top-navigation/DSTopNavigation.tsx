import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DSRow } from '../../base/DSRow';
import { DSSpacer } from '../../base/DSSpacer';
import type { ScrollOffset } from '../screen/scroll-offset';
import { DSColors } from '../tokens/colors';
import { DSDefaultScreenHorizontalPadding } from '../tokens/spacing';
import { TopNavigationLeftItems } from './TopNavigationLeftItems';
import { TopNavigationMiddleItems } from './TopNavigationMiddleItems';
import { TopNavigationRightItems } from './TopNavigationRightItems';
import type { ItemGroup } from './types';
import { useTopBarHeight } from './use-top-bar-height';

export const topNavStyleVariants = {
  white: { backgroundColor: DSColors.surfacePrimary, buttonVariant: 'quinary' },
  grey: { backgroundColor: DSColors.surfaceSecondary, buttonVariant: 'quaternary' },
  transparent: { backgroundColor: DSColors.transparent, buttonVariant: 'quaternary' },
} as const;

interface Props {
  colorVariant: keyof typeof topNavStyleVariants;
  back?: () => void;
  title?: string;
  close?: () => void;
  leftItems?: ItemGroup;
  middleItems?: ItemGroup;
  rightItems?: ItemGroup;
  /**
   * Scroll offset of the content. If set, the items fade from `defaultState` to `scrolledState` as the member
   * scrolls.
   */
  scrollY?: ScrollOffset;
  /** Scroll offset at which the cross-fade begins, in points. */
  scrollYOffset?: number;
  onlyShowTitleOnScroll?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
}

/** The bar at the top of a screen. */
export function DSTopNavigation({
  colorVariant,
  back,
  title,
  close,
  leftItems,
  middleItems,
  rightItems,
  scrollY,
  scrollYOffset,
  onlyShowTitleOnScroll,
  ...accessibilityProps
}: Props) {
  const { top } = useSafeAreaInsets();
  const minHeight = useTopBarHeight();
  const { backgroundColor, buttonVariant } = topNavStyleVariants[colorVariant];
  const scroll = { scrollY, scrollYOffset };

  return (
    <DSRow {...accessibilityProps} style={[styles.bar, { backgroundColor, minHeight, paddingTop: top }]}>
      <DSRow style={styles.left}>
        <DSSpacer size={DSDefaultScreenHorizontalPadding} orientation="row" />
        <TopNavigationLeftItems
          {...leftItems}
          {...scroll}
          back={back}
          buttonVariant={buttonVariant}
          title={title}
          onlyShowTitleOnScroll={onlyShowTitleOnScroll}
        />
      </DSRow>
      {middleItems ? (
        <DSRow style={styles.middle}>
          <TopNavigationMiddleItems {...middleItems} {...scroll} />
        </DSRow>
      ) : null}
      <DSRow>
        <TopNavigationRightItems {...rightItems} {...scroll} close={close} buttonVariant={buttonVariant} />
        <DSSpacer size={DSDefaultScreenHorizontalPadding} orientation="row" />
      </DSRow>
    </DSRow>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', justifyContent: 'space-between' },
  // High enough for the touch areas of the buttons, which `overflow` would otherwise cut off.
  left: { alignItems: 'center', flexShrink: 1, minHeight: 44, overflow: 'hidden' },
  middle: { flex: 1 },
});
