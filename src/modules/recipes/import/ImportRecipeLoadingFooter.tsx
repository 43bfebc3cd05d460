import recipeScanning from 'assets/animations/recipeScanning.json';
import { DSBorderRadius, DSColors, DSGrid, DSScreenColumn, DSText } from 'design-system';
import { LottieAnimation } from 'design-system/blocks/media/LottieAnimation';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import '~/translations/en/recipe-import';
import { t } from '~/translations/i18n';

/** Shown over the camera while the photo is being read. */
export function ImportRecipeLoadingFooter() {
  const { bottom } = useSafeAreaInsets();
  return (
    <View aria-live="polite" style={[styles.panel, { paddingBottom: bottom }]}>
      <View style={styles.row}>
        <View style={styles.frame}>
          <LottieAnimation source={recipeScanning} isPlaying isLooping style={styles.animation} />
        </View>
        <DSText typography="p2Light" style={styles.text}>
          {t('recipe-import-image.import-info')}
        </DSText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  animation: { height: 80, width: 80 },
  frame: {
    backgroundColor: DSColors.surfaceTertiary,
    borderRadius: DSBorderRadius.full,
    height: 80,
    overflow: 'hidden',
    width: 80,
  },
  panel: {
    backgroundColor: DSColors.surfacePrimary,
    borderTopLeftRadius: DSBorderRadius[16],
    borderTopRightRadius: DSBorderRadius[16],
  },
  row: {
    ...DSScreenColumn,
    alignItems: 'center',
    flexDirection: 'row',
    gap: DSGrid[12],
    minHeight: 120,
    paddingHorizontal: DSGrid[16],
  },
  text: { flex: 1 },
});
