import { DSColors, DSGrid, DSImage, DSScreen, ScreenFoot, SquareWithCorners, Touchable } from 'design-system';
import { BlackToClearGradientDown } from 'design-system/blocks/media/BlackToClearGradientDown';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { LoggingProcessing } from '~/shared/photo-capture/processing/LoggingProcessing';
import { startMealLoggingSpan } from '~/shared/photo-capture/spans';
import '~/translations/en/first-meal';
import { t } from '~/translations/i18n';
import { FreemiumOnboardingScreens, useAppRoute } from '~/utils/navigation';

import { PageTitle } from '../page-templates/PageTitle';
import { useTrackPageView } from '../use-track-page-view';
import { PreDefinedMealImageAssets } from './pre-defined-meals';
import { SnapButton } from './SnapButton';
import { useSnap } from './use-snap';

/** Looks like a camera that points at an example meal. */
export function PreDefinedMealSnapScreen() {
  const { top, bottom } = useSafeAreaInsets();
  const { params } = useAppRoute<'PreDefinedMealSnap'>();
  const image = params && PreDefinedMealImageAssets[params.selectedPreDefinedMeal];
  const { cameraState, handleOnCancel, snap } = useSnap(image);
  useTrackFreemiumAppScreenView(FreemiumOnboardingScreens.PreDefinedMealSnap);
  useTrackPageView('pre_defined_meal_snap', 'pre_defined_meal');
  useEffect(() => {
    startMealLoggingSpan('meal-logging-root');
  }, []);

  return (
    <DSScreen
      scrollDisabled
      disableInsets
      horizontalPadding={false}
      backgroundColor="surfaceInverse"
      statusBarStyle="light-content"
    >
      {cameraState.type === 'PROCESSING' ? (
        <LoggingProcessing
          imageUri={cameraState.photoUri}
          handleOnCancel={handleOnCancel}
          shouldFlash={false}
        />
      ) : (
        <View style={[styles.view, { paddingTop: top + DSGrid[24] }]}>
          <DSImage source={typeof image === 'string' ? { uri: image } : image} style={styles.meal} />
          <BlackToClearGradientDown style={[styles.shade, styles.upper]} />
          <BlackToClearGradientDown isInverted style={[styles.shade, styles.lower]} />
          <PageTitle
            typography="nantesH4Light"
            color="textInverse"
            textAlign="center"
            maxFontSizeMultiplier={1.2}
          >
            {t('pre-defined-meal.capture-instruction')}
          </PageTitle>
          <Touchable accessible={false} onPress={() => snap('image')} style={styles.frameArea}>
            <SquareWithCorners color={DSColors.surfacePrimary} style={styles.frame} />
          </Touchable>
          <ScreenFoot
            role="group"
            accessibilityLabel={t('pre-defined-meal.capture-button.accessibility-label')}
            accessibilityHint={t('pre-defined-meal.capture-button.accessibility-hint')}
            style={[styles.shutter, { paddingBottom: bottom + DSGrid[24] }]}
          >
            <SnapButton onPress={() => snap('snap')} />
          </ScreenFoot>
        </View>
      )}
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  frame: { height: '70%', maxWidth: 400, width: '100%' },
  frameArea: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  lower: { bottom: 0 },
  meal: { ...StyleSheet.absoluteFill, opacity: 0.75 },
  shade: { height: '30%', left: 0, pointerEvents: 'none', position: 'absolute', right: 0 },
  shutter: { alignItems: 'center' },
  upper: { top: 0 },
  view: { flex: 1, paddingHorizontal: DSGrid[24] },
});
