import {
  DSBorderRadius,
  DSButton,
  DSGrid,
  DSImage,
  DSPressableScale,
  DSRow,
  DSScreen,
  DSShadowStyleByElevation,
  DSText,
} from 'design-system';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { LumoInputs, RiveModelNames, STATE_MACHINE } from '~/shared/animation/names';
import { RiveAnimation, type RiveAnimationHandle } from '~/shared/animation/RiveAnimation';
import { setHasCompletedOnboarding } from '~/store/slices/freemium-onboarding';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/first-meal';
import { t } from '~/translations/i18n';
import {
  CoreLoopScreens,
  FreemiumOnboardingScreens,
  useAppNavigation,
  useAppRoute,
} from '~/utils/navigation';

import { createSnapOrPreDefinedMealScreenTappedEvent } from '../onboarding-events';
import { PageTitle } from '../page-templates/PageTitle';
import { PreDefinedMealImageAssets } from '../pre-defined-meals/pre-defined-meals';
import { useTrackPageView } from '../use-track-page-view';

const examples = [
  { meal: 'GRILLED_HALLOUMI', texts: 'grilled-halloumi' },
  { meal: 'STUFFED_PEPPERS', texts: 'stuffed-peppers' },
  { meal: 'CHICKEN_POKE', texts: 'chicken-poke' },
] as const;

const trackTap = (tapLocation: 'cta' | 'pre_defined_meal', ctaTitle: string) =>
  freemiumAnalyticsService.track(createSnapOrPreDefinedMealScreenTappedEvent({ tapLocation, ctaTitle }));

/** Lets newcomers photograph their first meal or choose an example. */
export function SnapOrPreDefinedMealScreen() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const { params } = useAppRoute<'SnapOrPreDefinedMeal'>();
  const character = useRef<RiveAnimationHandle>(null);
  useTrackFreemiumAppScreenView(FreemiumOnboardingScreens.SnapOrPreDefinedMeal);
  useTrackPageView('snap_or_pre_defined_meal', 'pre_defined_meal');

  const family = params?.hasFoodInView ? 'has-food' : 'no-food';
  const buttonText = t(`pre-defined-meal.${family}.cta`);
  const openCamera = () => {
    trackTap('cta', buttonText);
    dispatch(setHasCompletedOnboarding(true));
    navigation.navigate(CoreLoopScreens.Capture);
  };

  return (
    <DSScreen scrollDisabled backgroundColor="surfaceSecondary">
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom + DSGrid[24] }]}>
        <RiveAnimation
          ref={character}
          modelName={RiveModelNames.Lumo}
          style={styles.character}
          onPlay={() => character.current?.fireState(STATE_MACHINE, LumoInputs.StartPointTap)}
        />
        <PageTitle typography="nantesH4Light" textAlign="center" maxFontSizeMultiplier={1.3}>
          {t(`pre-defined-meal.${family}.body`)}
        </PageTitle>
        <DSButton
          variant="secondary"
          size="xl"
          iconName="Camera"
          text={buttonText}
          accessibilityLabel={t(`pre-defined-meal.${family}.accessibility-label`)}
          accessibilityHint={t(`pre-defined-meal.${family}.accessibility-hint`)}
          onPress={openCamera}
        />
        <View style={styles.gap} />
        <DSText typography="p2Light" textAlign="center" maxFontSizeMultiplier={1.3}>
          {t('pre-defined-meal.select-example')}
        </DSText>
        <DSRow style={styles.examples}>
          {examples.map(({ meal, texts }) => (
            <View key={meal} style={styles.example}>
              <DSPressableScale
                accessibilityLabel={t(`pre-defined-meal.pre-defined-meals.${texts}.accessibility-label`)}
                accessibilityHint={t(`pre-defined-meal.pre-defined-meals.${texts}.accessibility-hint`)}
                onPress={() => {
                  trackTap('pre_defined_meal', meal);
                  navigation.navigate(FreemiumOnboardingScreens.PreDefinedMealSnap, {
                    selectedPreDefinedMeal: meal,
                  });
                }}
                style={styles.frame}
              >
                <DSImage source={PreDefinedMealImageAssets[meal]} style={styles.picture} />
              </DSPressableScale>
            </View>
          ))}
        </DSRow>
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  character: { flexShrink: 1, height: 340, width: '100%' },
  example: { flex: 1 },
  examples: { gap: DSGrid[12] },
  frame: { ...DSShadowStyleByElevation[5], borderRadius: DSBorderRadius[16] },
  gap: { flex: 1 },
  page: { flex: 1, gap: DSGrid[16] },
  picture: { aspectRatio: 1, borderRadius: DSBorderRadius[16], width: '100%' },
});
