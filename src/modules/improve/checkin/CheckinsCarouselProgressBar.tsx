import { DSColors, DSGrid, DSRoundButton, DSRow, DSScreenColumn, DSText } from 'design-system';
import { PageBars } from 'design-system/blocks/stories/PageBars';
import { StyleSheet, View } from 'react-native';

interface Props {
  currentIndex: number;
  numberOfElements: number;
  /** Title beside the back button. */
  text?: string;
  onPressBack: () => void;
}

/** A header with the back button and the member's progress through the check-in. */
export const CheckinsCarouselProgressBar = ({ currentIndex, numberOfElements, text, onPressBack }: Props) => (
  <View style={styles.head}>
    <View style={DSScreenColumn}>
      <PageBars
        currentIndex={currentIndex}
        numberOfElements={numberOfElements}
        style={styles.bars}
        renderBar={(isViewed) => <View style={[styles.bar, isViewed && styles.passed]} />}
      />
      <DSRow style={styles.row}>
        <DSRoundButton
          variant="quaternary"
          size="m"
          iconName="ArrowLeftSmallCentreAligned"
          accessibilityLabel="Close"
          onPress={onPressBack}
        />
        {text ? (
          <DSText
            typography="p1Regular"
            accessibilityRole="header"
            maxFontSizeMultiplier={1.2}
            style={styles.text}
          >
            {text}
          </DSText>
        ) : null}
      </DSRow>
    </View>
  </View>
);

const styles = StyleSheet.create({
  head: {
    left: DSGrid[16],
    pointerEvents: 'box-none',
    position: 'absolute',
    right: DSGrid[16],
    top: DSGrid[48],
  },
  bars: { marginBottom: DSGrid[12] },
  bar: { backgroundColor: DSColors.surfacePrimary, borderRadius: 2, flex: 1, height: DSGrid[4] },
  passed: { backgroundColor: DSColors.surfaceBrandPrimary },
  row: { alignItems: 'center', gap: DSGrid[12] },
  text: { flex: 1 },
});
