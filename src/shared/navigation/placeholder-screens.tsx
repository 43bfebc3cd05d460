import type { StackNavigationOptions } from '@react-navigation/stack';

import type { RootParams } from '~/utils/navigation';

import { PlaceholderScreen } from './PlaceholderScreen';
import type { RootStack } from './root-stack';

/** Plain screens for the routes whose feature is still to come. */
export const placeholderScreens = (
  stack: typeof RootStack,
  names: readonly (keyof RootParams)[],
  options?: StackNavigationOptions,
) =>
  names.map((name) => (
    <stack.Screen key={name} name={name} component={PlaceholderScreen} options={options} />
  ));
