import { use, useEffect } from 'react';

import { authScreensGroup } from '~/modules/auth/screens';
import { whenIdle } from '~/platform/idle/when-idle';
import { useParkLinks } from '~/shared/deep-links/use-park-links';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { lastMember } from '~/shared/identity/last-member';
import { lazyValue } from '~/shared/navigation/lazy-screen';
import { RootStack } from '~/shared/navigation/root-stack';
import { ScreenFrame } from '~/shared/navigation/ScreenFrame';
import { StackScreen } from '~/shared/navigation/StackScreen';
import { ScaleFromCenterAnimation, ScreenWithinWindow } from '~/shared/navigation/transitions';

import { LinkedScreenBoundary } from './links/LinkedScreenBoundary';
import { ParkedLinkOpener } from './links/ParkedLinkOpener';
import { transitionListeners } from './screen-transitions';
import { useAttribution } from './use-attribution';
import { editionOf, useEdition, type Edition } from './use-edition';
import { useScreenSessions } from './use-screen-sessions';

/** The screens of each edition load separately, when a member needs them. */
const screensGroups = {
  classic: lazyValue(async () => (await import('./classic/classic-screens-group')).classicScreensGroup),
  freemium: lazyValue(async () => (await import('./freemium/freemium-screens-group')).freemiumScreensGroup),
};

// The last member will most likely use the app again, so their edition loads while the app starts.
void lastMember.then(({ memberClaims }) => {
  const edition = editionOf(memberClaims);
  if (edition !== 'none') screensGroups[edition].preload();
});

function Screens({ edition }: { edition: Edition }) {
  const screensGroup = edition === 'none' ? authScreensGroup : use(screensGroups[edition].load());
  return (
    <>
      <RootStack.Navigator
        screenListeners={transitionListeners}
        screenLayout={({ route, navigation, children }) => (
          <StackScreen>
            <LinkedScreenBoundary name={route.name} leave={navigation.goBack}>
              {children}
            </LinkedScreenBoundary>
          </StackScreen>
        )}
        screenOptions={{
          headerShown: false,
          gestureEnabled: false,
          ...ScaleFromCenterAnimation,
          ...ScreenWithinWindow,
        }}
      >
        {/* The new key closes all screens when the member changes, even if the next member opens the same
            ones. */}
        <RootStack.Group navigationKey={useFirebaseAuthContext().store.key}>
          {screensGroup(RootStack)}
        </RootStack.Group>
      </RootStack.Navigator>
      {/* Rendered here, because links can only open a screen once the edition's screens have loaded. */}
      <ParkedLinkOpener edition={edition} />
    </>
  );
}

/**
 * Shows the screens of the member's edition. If the edition changes, starts at the first screen of the new
 * one.
 */
export function RootStackNavigator() {
  const edition = useEdition();
  useAttribution();
  useParkLinks();
  useScreenSessions(edition);

  // Before the sign-in, preloads both editions: the member will need one of them.
  useEffect(
    () =>
      whenIdle(() => {
        if (edition !== 'none') return;
        screensGroups.freemium.preload();
        screensGroups.classic.preload();
      }),
    [edition],
  );

  return (
    <ScreenFrame>
      <Screens edition={edition} />
    </ScreenFrame>
  );
}
