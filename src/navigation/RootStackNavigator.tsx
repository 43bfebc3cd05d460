import { RootStack } from '~/shared/navigation/root-stack';
import { ScreenFrame } from '~/shared/navigation/ScreenFrame';
import { ScaleFromCenterAnimation, ScreenWithinWindow } from '~/shared/navigation/transitions';
import { authScreensGroup } from '~/modules/auth/screens';

import { classicScreensGroup } from './classic/classic-screens-group';
import { freemiumScreensGroup } from './freemium/freemium-screens-group';
import { ParkedLinkOpener } from './links/ParkedLinkOpener';
import { transitionListeners } from './screen-transitions';
import { useAttribution } from './use-attribution';
import { useEdition } from './use-edition';
import { useScreenSessions } from './use-screen-sessions';

const screensGroups = {
  classic: classicScreensGroup,
  freemium: freemiumScreensGroup,
  none: authScreensGroup,
};

/** The screens follow the member's edition; a change of edition starts at the first screen of its group. */
export function RootStackNavigator() {
  const edition = useEdition();
  useAttribution();
  useScreenSessions(edition);

  return (
    <>
      <RootStack.Navigator
        screenListeners={transitionListeners}
        screenLayout={({ children }) => <ScreenFrame>{children}</ScreenFrame>}
        screenOptions={{
          headerShown: false,
          gestureEnabled: false,
          ...ScaleFromCenterAnimation,
          ...ScreenWithinWindow,
        }}
      >
        {screensGroups[edition](RootStack)}
      </RootStack.Navigator>
      <ParkedLinkOpener edition={edition} />
    </>
  );
}
