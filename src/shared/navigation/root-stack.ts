import { createStackNavigator } from '@react-navigation/stack';
import type { ReactElement } from 'react';

import type { RootParams, SearchParams } from '~/utils/navigation';

/** The stack at the root of the app. Every feature registers its screens here. */
export const RootStack = createStackNavigator<RootParams>();

/** Registers the screens of a feature on the root stack. */
export type ScreensGroup = (stack: typeof RootStack) => ReactElement;

/** The nested stack for the food search, meal logging and the recipe editor, in the Classic edition. */
export const SearchStack = createStackNavigator<SearchParams>();

export type SearchScreensGroup = (stack: typeof SearchStack) => ReactElement;
