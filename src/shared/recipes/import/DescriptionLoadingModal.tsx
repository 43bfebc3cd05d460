import processingText from 'assets/animations/processingText.json';
import { DSBorderRadius, DSColors, DSGrid, DSRoundButton, DSText } from 'design-system';
import { LottieAnimation } from 'design-system/blocks/media/LottieAnimation';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomModal } from '~/shared/bottom-modal/BottomModal';
import { useIsInMealLoggingFlow } from '~/shared/search-stack/search-stack-context';
import '~/translations/en/recipe-import';
import { t } from '~/translations/i18n';

interface Props {
  isOpen: boolean;
  /** Called when the member asks to close it. */
  onCancel: () => void;
}

/** Shows an animation while a recipe is created from the member's description. */
export const DescriptionLoadingModal = ({ isOpen, onCancel }: Props) => (
  <BottomModal
    isOpen={isOpen}
    setIsOpen={onCancel}
    topRightButton={
      <DSRoundButton
        variant="quinary"
        size="m"
        iconName="CloseSmall"
        accessibilityLabel={t('recipe-import-description.stop')}
        onPress={onCancel}
      />
    }
  >
    <ImportRecipeDescriptionLoadingFooter />
  </BottomModal>
);

const phases = ['analysing', 'generating', 'scoring', 'final-touches'] as const;
const PHASE_MS = 5000;

function ImportRecipeDescriptionLoadingFooter() {
  const kind = useIsInMealLoggingFlow() ? 'meal' : 'recipe';
  const [index, setIndex] = useState(0);
  const isLast = index === phases.length - 1;
  useEffect(() => {
    if (isLast) return;
    const timer = setTimeout(() => setIndex(index + 1), PHASE_MS);
    return () => clearTimeout(timer);
  }, [index, isLast]);

  const phase = phases[index] ?? 'analysing';
  return (
    <View style={styles.panel}>
      <View style={styles.frame}>
        <LottieAnimation source={processingText} isPlaying isLooping style={styles.animation} />
      </View>
      <View aria-live="polite" style={styles.texts}>
        <DSText typography="p1Regular" textAlign="center" accessibilityRole="header">
          {t(`recipe-import-description.import-phase.${kind}.${phase}.title`)}
        </DSText>
        <DSText typography="p3Light" color="textTertiary" textAlign="center">
          {t(`recipe-import-description.import-phase.${kind}.${phase}.body`)}
        </DSText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  animation: { height: 148, width: 148 },
  frame: {
    alignItems: 'center',
    backgroundColor: DSColors.surfaceTertiary,
    borderRadius: DSBorderRadius.full,
    height: 148,
    justifyContent: 'center',
    overflow: 'hidden',
    width: 148,
  },
  panel: { alignItems: 'center', gap: DSGrid[24], minHeight: 280 },
  texts: { gap: DSGrid[8], minHeight: 120 },
});
