import { DSBorderRadius, DSColors, DSGrid, DSRoundButton, DSTopNavigation } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  back: () => void;
  /** For what can be kept and shared. */
  actions?: { heart: ReactNode; shareLabel: string; share: () => unknown };
}

/** The bar over the picture of a meal or a recipe. Its buttons show on the white content, too, which moves below it. */
export const PictureTopNavigation = ({ back, actions }: Props) => (
  <DSTopNavigation
    colorVariant="transparent"
    leftItems={{
      defaultState: {
        items: [
          {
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
          },
        ],
      },
    }}
    rightItems={
      actions && {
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
    }
  />
);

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
