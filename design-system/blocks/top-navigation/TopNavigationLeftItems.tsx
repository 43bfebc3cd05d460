import { Animated, StyleSheet } from 'react-native';

import { DSRoundButton, type DSRoundButtonProps } from '../buttons/DSRoundButton';
import { DSRow } from '../../base/DSRow';
import type { ScrollOffset } from '../screen/scroll-offset';
import { DSText } from '../text/DSText';
import { DSGrid } from '../tokens/spacing';
import type { ItemGroup, ItemState } from './types';
import { useTopNavigationAnimation } from './use-top-navigation-animation';

interface Props extends ItemGroup {
  back?: () => void;
  buttonVariant?: DSRoundButtonProps['variant'];
  title?: string;
  onlyShowTitleOnScroll?: boolean;
  scrollY?: ScrollOffset;
  scrollYOffset?: number;
}

/**
 * Limits the font size of the title. On a small phone, there is room for one long word between the buttons.
 */
const MAX_TITLE_SCALE = 1.5;

const noItems: ItemState = { items: [] };

export function TopNavigationLeftItems({
  defaultState,
  scrolledState,
  back,
  buttonVariant = 'quinary',
  title,
  onlyShowTitleOnScroll = false,
  scrollY,
  scrollYOffset,
}: Props) {
  const isTitleAlone = !defaultState?.items.length;
  // `useTopNavigationAnimation` only tracks the scroll offset if there is a scrolled state. A title that
  // appears on scroll needs one, even without other items.
  const followedState = scrolledState ?? (onlyShowTitleOnScroll && isTitleAlone ? noItems : undefined);
  const { showScrolledState, animatedStyle, renderNavigationItems } = useTopNavigationAnimation(
    scrollY,
    scrollYOffset,
    followedState,
  );
  if (!defaultState && !scrolledState && !back && !title) return null;

  const activeState = showScrolledState ? followedState : defaultState;
  const hasItems = Boolean(activeState?.items.length);
  const isWaitingForScroll = onlyShowTitleOnScroll && scrollY && !hasItems;
  const isTitleShown = Boolean(title) && (!isWaitingForScroll || showScrolledState);

  return (
    <DSRow style={[styles.group, activeState?.containerStyle]}>
      {back ? (
        <DSRoundButton
          size="m"
          variant={buttonVariant}
          iconName="ArrowLeftSmallCentreAligned"
          onPress={back}
          accessibilityLabel="Go back"
          accessibilityHint="Go back to previous screen"
        />
      ) : null}
      {renderNavigationItems(activeState)}
      {isTitleShown ? (
        <Animated.View style={[styles.title, (hasItems || isWaitingForScroll) && animatedStyle]}>
          <DSText
            typography="p1Light"
            maxFontSizeMultiplier={MAX_TITLE_SCALE}
            shouldVerticalAlignCenter
            accessibilityRole="header"
          >
            {title}
          </DSText>
        </Animated.View>
      ) : null}
    </DSRow>
  );
}

const styles = StyleSheet.create({
  group: { alignItems: 'center', flexShrink: 1, gap: DSGrid[8] },
  title: { flexShrink: 1 },
});
