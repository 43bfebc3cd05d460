import { DSColors, DSGrid, DSText } from 'design-system';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CaptureScreen } from '~/modules/core-loop/screens';
import { FreemiumOnboardingScreen } from '~/modules/freemium-onboarding/screens';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { afterInteractions } from '~/platform/deferred-work';
import { rewardsEndpoints } from '~/services/rewards/endpoints';
import { LumoInputs, RiveModelNames } from '~/shared/animation/names';
import { RiveAnimation, type RiveAnimationHandle } from '~/shared/animation/RiveAnimation';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import {
  selectHasCompletedOnboarding,
  selectHasCompletedPostCoreLoopOnboarding,
} from '~/store/slices/freemium-onboarding';
import { useAppSelector } from '~/store/store';
import '~/translations/en/shell';
import { t } from '~/translations/i18n';
import { AppNavigators, FreemiumOnboardingScreens, useAppNavigation } from '~/utils/navigation';
import { getTimeZone } from '~/utils/time-zone';

import { leaveSplash } from './leave-splash';

const AFTER_FOOT_TAP_MS = 1700;
/** Longest wait for the character to start tapping its foot. The app goes on `AFTER_FOOT_TAP_MS` later. */
const FOOT_TAP_LIMIT_MS = 5000;

function useDestination() {
  const { isFreemiumAnonymous } = useFirebaseAuthContext();
  const hasCompletedOnboarding = useAppSelector(selectHasCompletedOnboarding);
  const hasCompletedPostCoreLoopOnboarding = useAppSelector(selectHasCompletedPostCoreLoopOnboarding);
  if (isFreemiumAnonymous && !hasCompletedOnboarding) return FreemiumOnboardingScreens.FreemiumOnboarding;
  if (isFreemiumAnonymous && hasCompletedPostCoreLoopOnboarding)
    return FreemiumOnboardingScreens.CreateAccount;
  return AppNavigators.FreemiumTabNavigator;
}

function useOnboardingTrace(isOnTheWay: boolean) {
  useEffect(() => {
    if (!isOnTheWay) return;
    const trace = { name: 'freemium-splash-screen-onboarding', source: 'freemium' };
    sentryService.trace({ ...trace, status: 'start' });
    return () => sentryService.trace({ ...trace, status: 'stop' });
  }, [isOnTheWay]);
}

/** Preloads the next screens for members without an account, so that they don't have to wait. */
function usePreloadedOnboarding() {
  const { isFreemiumAnonymous } = useFirebaseAuthContext();
  useEffect(() => {
    if (!isFreemiumAnonymous) return;
    FreemiumOnboardingScreen.preload();
    // Preloads the camera after the splash screen, because it is needed later and would delay that screen.
    return () => void afterInteractions(CaptureScreen.preload);
  }, [isFreemiumAnonymous]);
}

/** If the home tab is next, loads today's numbers now, so that the tab can show them at once. */
function usePrefetchedProgress(isNext: boolean) {
  const askFor = rewardsEndpoints.usePrefetch('getRewardsSummary');
  useEffect(() => {
    if (isNext) askFor({ timeZone: getTimeZone() }, { force: true });
  }, [isNext, askFor]);
}

/** Shows an animated character while the app loads, then opens the first screen that suits the member. */
export function FreemiumSplashScreen() {
  const navigation = useAppNavigation();
  const destination = useDestination();
  const character = useRef<RiveAnimationHandle>(null);
  const [isFootTapping, setIsFootTapping] = useState(false);
  const [isDone, setIsDone] = useState(false);
  usePreloadedOnboarding();
  usePrefetchedProgress(destination === AppNavigators.FreemiumTabNavigator);
  useOnboardingTrace(destination === FreemiumOnboardingScreens.FreemiumOnboarding);

  useEffect(() => {
    const timer = setTimeout(() => setIsFootTapping(true), FOOT_TAP_LIMIT_MS);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    if (!isFootTapping) return;
    const timer = setTimeout(() => setIsDone(true), AFTER_FOOT_TAP_MS);
    return () => clearTimeout(timer);
  }, [isFootTapping]);

  useEffect(() => {
    if (isDone) leaveSplash(navigation, destination);
  }, [isDone, destination, navigation]);

  return (
    <View style={styles.screen}>
      <View style={styles.character}>
        <RiveAnimation
          ref={character}
          modelName={RiveModelNames.Lumo}
          autoplay
          style={styles.animation}
          onPlay={() => character.current?.fireState('State Machine 1', LumoInputs.StartFootTap)}
          onRiveEventReceived={({ name }) => name === 'foottapStarted' && setIsFootTapping(true)}
        />
      </View>
      <DSText typography="p2Regular" color="textSecondary" textAlign="center">
        {t('freemium-splash-screen.title')}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  animation: { height: 437, width: '100%' },
  character: { marginBottom: DSGrid[80], width: '100%' },
  screen: {
    alignItems: 'center',
    backgroundColor: DSColors.surfaceSecondary,
    flex: 1,
    justifyContent: 'center',
  },
});
