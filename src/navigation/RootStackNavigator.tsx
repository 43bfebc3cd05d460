import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { RootStack } from '~/shared/navigation/root-stack';
import { ScaleFromCenterAnimation, ScreenWithinWindow } from '~/shared/navigation/transitions';
import { authScreensGroup } from '~/modules/auth/screens';

import { classicScreensGroup } from './classic/classic-screens-group';
import { freemiumScreensGroup } from './freemium/freemium-screens-group';
import { transitionListeners } from './screen-transitions';
import { ScreenFrame } from '~/shared/navigation/ScreenFrame';

/** The edition's screens follow the member's role; a change of role starts at the first screen of its group. */
export function RootStackNavigator() {
  const { isClassicMember, isFreemiumMember, isFreemiumAnonymous } = useFirebaseAuthContext();

  const getScreensGroup = () => {
    if (isClassicMember) return classicScreensGroup;
    return isFreemiumMember || isFreemiumAnonymous ? freemiumScreensGroup : authScreensGroup;
  };

  return (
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
      {getScreensGroup()(RootStack)}
    </RootStack.Navigator>
  );
}
