import { createStackNavigator } from '@react-navigation/stack';
import type { ReactElement } from 'react';

import type { RootParams, SearchParams } from '~/utils/navigation';

/** The one stack at the root of the app, on which every feature registers its screens. */
export const RootStack = createStackNavigator<RootParams>();

/** Registers the screens of a feature on the root stack. */
export type ScreensGroup = (stack: typeof RootStack) => ReactElement;

/** What begins with a search for food, in the Classic edition. */
export const SearchStack = createStackNavigator<SearchParams>();

export type SearchScreensGroup = (stack: typeof SearchStack) => ReactElement;
