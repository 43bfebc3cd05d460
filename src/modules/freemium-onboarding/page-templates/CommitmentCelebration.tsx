import { DSBorderRadius, DSColors, DSGrid, DSImage, DSText } from 'design-system';
import { useIsLowWindow } from 'design-system/base/use-is-low-window';
import { LinearGradient } from 'design-system/blocks/utils/LinearGradient';
import { StyleSheet, View, type ImageSourcePropType, type TextStyle } from 'react-native';

const BORDER = 2;
const PICTURE_WIDTH = 90;
const HEIGHT = 120;
/** Height in a low window, where the full height would cover the answers. */
const LEAST_HEIGHT = 80;

interface Props {
  text: string;
  imageSource: ImageSourcePropType;
}

/** Shows the character with a text that praises the member's choice. */
export function CommitmentCelebration({ text, imageSource }: Props) {
  const height = useIsLowWindow() ? LEAST_HEIGHT : HEIGHT;
  return (
    <LinearGradient colors={borderColors} towards="right" style={[styles.border, { minHeight: height }]}>
      <View aria-live="polite" style={styles.card}>
        <DSText
          isMarkdownEnabled
          typography="p1Light"
          // On a small phone, larger words wouldn't fit beside the picture.
          maxFontSizeMultiplier={1.4}
          style={styles.text}
        >
          {text}
        </DSText>
      </View>
      <DSImage source={imageSource} resizeMode="contain" style={[styles.picture, { height }]} />
    </LinearGradient>
  );
}

const borderColors = [DSColors.surfaceBrandPrimary, '#FF8B3A'];

const styles = StyleSheet.create({
  border: { borderRadius: DSBorderRadius[16] + BORDER, padding: BORDER, width: '100%' },
  card: {
    backgroundColor: DSColors.surfaceSecondary,
    borderRadius: DSBorderRadius[16],
    flexGrow: 1,
    justifyContent: 'center',
    paddingEnd: DSGrid[16],
    paddingStart: DSGrid[16] + PICTURE_WIDTH + DSGrid[8],
    paddingVertical: DSGrid[16],
  },
  picture: { position: 'absolute', start: DSGrid[16], top: 0, width: PICTURE_WIDTH },
  // Makes the lines about equally long in browsers. Phones don't support it.
  text: { textWrap: 'balance' } as TextStyle,
});
