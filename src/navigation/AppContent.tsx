import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { DSColors } from 'design-system';
import { noteNewView } from 'design-system/base/haste';
import { useEffect } from 'react';

import { BugReportHost } from '~/platform/bug-reports';
import { DevOverlay } from '~/developer/overlay/DevOverlay';
import { routingInstrumentation } from '~/platform/crash-reports/navigation-spans';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { useHardwareBack } from '~/platform/hardware-back/use-hardware-back';
import { hideSplash } from '~/platform/splash';
import { AppModal } from '~/shared/app-modal/AppModal';
import { BehindAppModal } from '~/shared/app-modal/BehindAppModal';
import { useCheckForceUpdate } from '~/shared/app-updates/use-check-force-update';
import { DialogHost } from '~/shared/dialogs/DialogHost';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { MessagingContainer } from '~/shared/messages/MessagingContainer';
import { ToastHost } from '~/shared/messages/ToastHost';
import { lazyScreen } from '~/shared/navigation/lazy-screen';
import { ScreenFrame } from '~/shared/navigation/ScreenFrame';
import { selectIsAnalyticsReady } from '~/store/slices/app';
import { useAppSelector } from '~/store/store';
import { isNotProdBuild } from '~/utils/build-info';
import { navigationRef } from '~/utils/navigation';

import { AppAsyncInitialiser } from './initialisers/AppAsyncInitialiser';
import { useApiRoute } from './initialisers/use-api-route';
import { createNavigationStateHandler } from './navigation-state-handler';
import { PerMember } from './PerMember';
import { RootStackNavigator } from './RootStackNavigator';
import { toastConfig } from './toast-config';

const { onStateChange } = createNavigationStateHandler();

const AppModalWindow = lazyScreen(async () => (await import('./AppModalWindow')).AppModalWindow);
const FreemiumAsyncInitialiser = lazyScreen(
  async () => (await import('./initialisers/FreemiumAsyncInitialiser')).FreemiumAsyncInitialiser,
);
const ClassicMemberServices = lazyScreen(
  async () => (await import('./initialisers/ClassicMemberServices')).ClassicMemberServices,
);

/** Sets the background that is visible while the code of a screen loads. */
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: DSColors.surfaceSecondary } };

const LONGEST_SPLASH_MS = 5000;

function goBackOneScreen() {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

export function AppContent() {
  const { isClassicMember, isFreemiumMember, isFreemiumAnonymous } = useFirebaseAuthContext();
  const isAnalyticsReady = useAppSelector(selectIsAnalyticsReady);
  useApiRoute();
  useHardwareBack(goBackOneScreen);
  useCheckForceUpdate();

  // Normally, the first screen hides the splash screen. This hides it if the code of that screen doesn't
  // load.
  useEffect(() => {
    if (isAnalyticsReady) setTimeout(hideSplash, LONGEST_SPLASH_MS);
  }, [isAnalyticsReady]);

  return (
    <NavigationContainer
      theme={theme}
      ref={navigationRef}
      onReady={() => routingInstrumentation.registerNavigationContainer(navigationRef)}
      onStateChange={(state) => {
        noteNewView();
        void onStateChange(state);
      }}
      onUnhandledAction={(action) => {
        const message = JSON.stringify(action);
        sentryService.captureException({ title: 'Unhandled Navigation Action', message });
        // Tells developers and testers when a press leads to no screen. `RESET` is excluded: links use it,
        // and they can name any screen.
        // oxlint-disable-next-line no-console
        if (isNotProdBuild() && action.type !== 'RESET') console.error(`No screen takes ${message}`);
      }}
      documentTitle={{ enabled: false }}
    >
      <BehindAppModal>{isAnalyticsReady ? <RootStackNavigator /> : null}</BehindAppModal>
      <AppAsyncInitialiser />
      <PerMember>
        {isFreemiumMember || isFreemiumAnonymous ? (
          <ScreenFrame isOptional>
            <FreemiumAsyncInitialiser isAnalyticsReady={isAnalyticsReady} />
          </ScreenFrame>
        ) : null}
        {isClassicMember ? (
          <ScreenFrame isOptional>
            <ClassicMemberServices />
          </ScreenFrame>
        ) : null}
      </PerMember>
      <AppModal window={AppModalWindow} />
      <MessagingContainer />
      <ToastHost config={toastConfig} />
      <BugReportHost />
      <DialogHost />
      <DevOverlay />
    </NavigationContainer>
  );
}
