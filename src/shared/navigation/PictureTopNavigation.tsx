import { DSBorderRadius, DSColors, DSGrid, DSRoundButton, DSText, DSTopNavigation } from 'design-system';
import type { ScrollOffset } from 'design-system/blocks/screen/scroll-offset';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  back: () => void;
  /** For content that can be added to the favourites and shared. */
  actions?: { heart: ReactNode; shareLabel: string; share: () => unknown };
  /** Shown once the content has scrolled over the picture. */
  scrolled?: { title: string | undefined; score?: ReactNode; scrollY: ScrollOffset; from: number };
}

/**
 * The top bar over the picture of a meal or a recipe. Its buttons are also visible on the white content that
 * scrolls below them.
 */
export function PictureTopNavigation({ back, actions, scrolled }: Props) {
  const backButton = {
    animate: false,
    item: (
      <DSRoundButton
        variant="quinary"
        size="m"
        iconName="ArrowLeftSmallCentreAligned"
        accessibilityLabel="Go back"
        accessibilityHint="Go back to previous screen"
        onPress={back}
      />
    ),
  };
  const title = {
    canShrink: true,
    item: (
      <DSText typography="p1Light" numberOfLines={1}>
        {scrolled?.title}
      </DSText>
    ),
  };
  return (
    <DSTopNavigation
      colorVariant="transparent"
      scrollY={scrolled?.scrollY}
      scrollYOffset={scrolled?.from}
      leftItems={{
        defaultState: { items: [backButton] },
        scrolledState: scrolled?.title ? { items: [backButton, title] } : undefined,
      }}
      rightItems={
        actions
          ? {
              defaultState: {
                items: [
                  { item: <View style={styles.holder}>{actions.heart}</View> },
                  {
                    item: (
                      <DSRoundButton
                        variant="quinary"
                        size="m"
                        iconName="Share"
                        accessibilityLabel={actions.shareLabel}
                        onPress={() => void actions.share()}
                      />
                    ),
                  },
                ],
              },
            }
          : { scrolledState: scrolled?.score ? { items: [{ item: scrolled.score }] } : undefined }
      }
    />
  );
}

const styles = StyleSheet.create({
  holder: {
    alignItems: 'center',
    backgroundColor: DSColors.surfaceQuinary,
    borderRadius: DSBorderRadius[16],
    height: DSGrid[32],
    justifyContent: 'center',
    width: DSGrid[32],
  },
});
