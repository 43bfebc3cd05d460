import {
  DSGrid,
  DSRoundButton,
  DSScreenColumn,
  DSShadowStyleByElevation,
  FadeIn,
  ScreenFoot,
} from 'design-system';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/journal';
import { t } from '~/translations/i18n';

import { AddMealOnboardingTooltip } from './AddMealOnboardingTooltip';
import { useOnboardingTooltip } from './use-onboarding-tooltip';

export const FABSize = DSGrid[56];
export const FABMarginBottom = DSGrid[16];

interface Props {
  onPress: (time: Date) => void;
  /** Extra space for anything else at the bottom of the screen, in points. Default: 0. */
  extraMarginBottom?: number;
}

/** The floating button in the lower right corner that adds a meal. */
export const FAB = memo(function FAB({ onPress, extraMarginBottom = 0 }: Props) {
  const { isShown, close } = useOnboardingTooltip();
  const bottom = FABMarginBottom + extraMarginBottom;

  function press() {
    if (isShown) close();
    onPress(new Date());
  }

  return (
    <>
      {isShown ? <AddMealOnboardingTooltip bottom={bottom + FABSize} onClose={close} /> : null}
      <ScreenFoot style={[styles.place, { paddingBottom: bottom }]}>
        <View style={[DSScreenColumn, styles.corner]}>
          <FadeIn delayType="screen-item" mountOrder={2}>
            <View testID="add-meal-fab" style={[styles.button, DSShadowStyleByElevation[5]]}>
              <DSRoundButton
                variant="primary"
                size="xxl"
                iconName="Plus"
                accessibilityLabel={t('journal.add-meal-fab.accessibility-label')}
                onPress={press}
              />
            </View>
          </FadeIn>
        </View>
      </ScreenFoot>
    </>
  );
});

const styles = StyleSheet.create({
  corner: { alignItems: 'flex-end', paddingHorizontal: DSGrid[16], pointerEvents: 'box-none' },
  place: { bottom: 0, left: 0, pointerEvents: 'box-none', position: 'absolute', right: 0 },
  button: { borderRadius: FABSize / 2 },
});
