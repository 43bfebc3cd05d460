import { DSBorderRadius, DSColors, DSGrid, DSRoundButton, DSText, DSTopNavigation } from 'design-system';
import type { ScrollOffset } from 'design-system/blocks/screen/scroll-offset';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  back: () => void;
  /** For what can be kept and shared. */
  actions?: { heart: ReactNode; shareLabel: string; share: () => unknown };
  /** Shows once the content has moved over the picture. */
  scrolled?: { title: string | undefined; score?: ReactNode; scrollY: ScrollOffset; from: number };
}

/** The bar over the picture of a meal or a recipe. Its buttons show on the white content, too, which moves below it. */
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
