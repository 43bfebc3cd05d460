import { DSBorderRadius, DSButton, DSColors, DSGrid, DSImage, DSPressableScale, DSText } from 'design-system';
import { useBusyPress } from 'design-system/base/use-busy-press';
import { StyleSheet, View } from 'react-native';

import type { BannerContent } from './process-banner-items';

const MAX_FONT_SCALE = 1.2;

interface Props extends Pick<BannerContent, 'text' | 'buttonText' | 'onPress' | 'imageUri'> {
  /** If false, this banner lies behind another one. */
  isFront: boolean;
}

/** A speech bubble of the character below it. */
export function Banner({ text, buttonText, onPress, imageUri, isFront }: Props) {
  // The card and its button share one handler, so that a second tap on either is ignored while it runs.
  const { isBusy, press } = useBusyPress(onPress);

  const content = (
    <View style={styles.card}>
      <View style={[styles.column, isBusy && styles.busy]}>
        <DSText typography="p1Light" isMarkdownEnabled maxFontSizeMultiplier={MAX_FONT_SCALE}>
          {text}
        </DSText>
        {buttonText ? (
          <DSButton
            variant="secondary"
            size="s"
            shouldFitContainer={false}
            maxFontSizeMultiplier={MAX_FONT_SCALE}
            accessible={isFront}
            text={buttonText}
            onPress={press}
          />
        ) : null}
      </View>
      {imageUri ? <DSImage source={{ uri: imageUri }} resizeMode="contain" style={styles.image} /> : null}
    </View>
  );

  return (
    <View style={styles.bubble} aria-hidden={!isFront}>
      {onPress ? (
        <DSPressableScale accessible={false} scale={1.02} onPress={press}>
          {content}
        </DSPressableScale>
      ) : (
        content
      )}
      <View style={styles.tip} />
    </View>
  );
}

const TIP_HEIGHT = 12;

const styles = StyleSheet.create({
  bubble: { flexGrow: 1 },
  busy: { opacity: 0.6 },
  card: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    boxShadow: `0 -3px 3px ${DSColors.creamDecorativePressed}`,
    flexDirection: 'row',
    gap: DSGrid[16],
    minHeight: 131,
    padding: DSGrid[16],
  },
  column: { flex: 1, gap: DSGrid[8] },
  image: { height: 88, width: 88 },
  tip: {
    alignSelf: 'center',
    borderColor: 'transparent',
    borderTopColor: DSColors.surfacePrimary,
    borderTopWidth: TIP_HEIGHT,
    borderLeftWidth: TIP_HEIGHT,
    borderRightWidth: TIP_HEIGHT,
    height: 0,
    width: 0,
  },
});
