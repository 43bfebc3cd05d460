import { CommonActions } from '@react-navigation/native';

import { isFreemiumAppScreen, isFreemiumAppTabScreen } from '~/analytics/screens/routes';
import { AppNavigators, navigationRef, ReadinessScoreScreens, type SearchParams } from '~/utils/navigation';

import { rememberLinkedScreen } from './linked-screen';
import { getStackOfTargets, type Target } from './stack-of-targets';

/** Leaves these screens open and no others, the last of them in view. */
export function resetTo(routes: readonly Target[]) {
  navigationRef.dispatch(CommonActions.reset({ index: routes.length - 1, routes: [...routes] }));
}

export const performDeepLinkNavigation = (targets: readonly Target[]) => resetTo(getStackOfTargets(targets));

/** A screen of the Classic search, which has a stack of its own. */
export const openInSearch = (screen: keyof SearchParams, params: object, others?: object) =>
  performDeepLinkNavigation([{ name: 'SearchStack', params: { screen, params, ...others } }]);

const navigate = (name: string, params?: object) =>
  navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true }));

/** Opens a screen of either edition by its name. */
export function openScreen(name: string) {
  rememberLinkedScreen(name);
  if (name === 'CheckinsV2') return performDeepLinkNavigation([{ name, params: { origin: 'deeplink' } }]);
  if (!isFreemiumAppScreen(name)) return performDeepLinkNavigation([{ name }]);
  if (!isFreemiumAppTabScreen(name)) return navigate(name);
  const isReadinessScore = name === ReadinessScoreScreens.ReadinessScore;
  const params = isReadinessScore ? { origin: 'DeepLink' } : undefined;
  navigate(AppNavigators.FreemiumTabNavigator, { screen: name, params });
}
