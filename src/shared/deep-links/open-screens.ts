import { CommonActions } from '@react-navigation/native';

import { isFreemiumAppScreen, isFreemiumAppTabScreen } from '~/analytics/screens/routes';
import { leaveAppModal } from '~/shared/app-modal/AppModalProvider';
import { AppNavigators, navigationRef, ReadinessScoreScreens, type SearchParams } from '~/utils/navigation';

import { rememberLinkedScreen } from './linked-screen';
import { getStackOfTargets, type Target } from './stack-of-targets';

/** Leaves these screens open and no others, the last of them in view. */
export function resetTo(routes: readonly Target[]) {
  navigationRef.dispatch(CommonActions.reset({ index: routes.length - 1, routes: [...routes] }));
}

export function performDeepLinkNavigation(targets: readonly Target[]) {
  leaveAppModal();
  resetTo(getStackOfTargets(targets));
}

/** Opens these screens over a tab, unless the member has gone on from it. */
export function openOverTab(tab: string, screens: readonly Target[]) {
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  // The tabs may not have been drawn yet.
  const tabInView = name === 'HomeTabs' ? (params as { screen?: string } | undefined)?.screen : name;
  if (tabInView === tab) resetTo([...(navigationRef.getRootState()?.routes ?? []), ...screens]);
}

/** A screen of the Classic search, which has a stack of its own. */
export const openInSearch = (screen: keyof SearchParams, params: object, others?: object) =>
  performDeepLinkNavigation([{ name: 'SearchStack', params: { screen, params, ...others } }]);

function navigate(name: string, params?: object) {
  leaveAppModal();
  navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true }));
}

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
