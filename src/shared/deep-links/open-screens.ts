import { CommonActions } from '@react-navigation/native';

import { isFreemiumAppScreen, isFreemiumAppTabScreen } from '~/analytics/screens/routes';
import { leaveAppModal } from '~/shared/app-modal/AppModalProvider';
import { AppNavigators, navigationRef, ReadinessScoreScreens, type SearchParams } from '~/utils/navigation';

import { rememberLinkedScreen } from './linked-screen';

/** Replaces all open screens with these. The last one is in view. */
export function resetTo(routes: readonly Target[]) {
  navigationRef.dispatch(CommonActions.reset({ index: routes.length - 1, routes: [...routes] }));
}

export function performDeepLinkNavigation(targets: readonly Target[]) {
  leaveAppModal();
  resetTo(getStackOfTargets(targets));
}

/** Opens these screens over a tab, unless the member has left the tab meanwhile. */
export function openOverTab(tab: string, screens: readonly Target[]) {
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  // Until the tabs have rendered, the current route is `HomeTabs`, with the name of the tab in its params.
  const tabInView = name === 'HomeTabs' ? (params as { screen?: string } | undefined)?.screen : name;
  if (tabInView === tab) resetTo([...(navigationRef.getRootState()?.routes ?? []), ...screens]);
}

/** Opens a screen of the Classic search, which has its own navigation stack. */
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

export interface Target {
  name: string;
  params?: object;
}

const tabs = new Set(['HomeScreen', 'FoodsHomeScreen', 'JournalScreen', 'ImproveScreen', 'Community']);

/** Returns the Classic screens that a link leaves open: its targets, with the home tabs below them. */
export function getStackOfTargets(targets: readonly Target[]): readonly Target[] {
  if (targets[0]?.name === 'HomeTabs') return targets;
  const screens = targets.map((target) =>
    tabs.has(target.name) ? { name: 'HomeTabs', params: { screen: target.name } } : target,
  );
  return [{ name: 'HomeTabs' }, ...screens];
}
