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

/** Each edition's screens come with its first member. */
const screensGroups = {
  classic: lazyValue(async () => (await import('./classic/classic-screens-group')).classicScreensGroup),
  freemium: lazyValue(async () => (await import('./freemium/freemium-screens-group')).freemiumScreensGroup),
};

// Whoever was here last will most likely go on: their screens load while the app starts.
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
        {/* Whoever comes next opens screens of their own, also the same ones. */}
        <RootStack.Group navigationKey={useFirebaseAuthContext().store.key}>
          {screensGroup(RootStack)}
        </RootStack.Group>
      </RootStack.Navigator>
      {/* Only once the edition's screens have come can a link open one. */}
      <ParkedLinkOpener edition={edition} />
    </>
  );
}

/** The screens follow the member's edition; a change of edition starts at the first screen of its group. */
export function RootStackNavigator() {
  const edition = useEdition();
  useAttribution();
  useParkLinks();
  useScreenSessions(edition);

  // Whoever stands at the door will go on to one of them.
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
