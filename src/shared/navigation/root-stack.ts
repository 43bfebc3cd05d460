import { createStackNavigator } from '@react-navigation/stack';
import type { ReactElement } from 'react';

import type { AppRoutes } from '~/utils/navigation';

type Routes = Pick<AppRoutes, keyof AppRoutes>;

/** The one stack at the root of the app, on which every feature registers its screens. */
export const RootStack = createStackNavigator<Routes>();

/** Registers the screens of a feature on the root stack. */
export type ScreensGroup = (stack: typeof RootStack) => ReactElement;
