import { CommonActions } from '@react-navigation/native';

import type { AppNavigation, AppRoutes } from '~/utils/navigation';

type Step = keyof Pick<AppRoutes, keyof AppRoutes>;

/** Takes finished steps out of the open screens, so that nobody goes back to them. What comes next lies on top. */
export function leaveSteps(
  { dispatch }: AppNavigation,
  finished: readonly Step[],
  next?: { name: Step; params?: object },
) {
  const names: readonly string[] = finished;
  dispatch((state) => {
    const left = state.routes.filter(({ name }) => !names.includes(name));
    const routes = next ? [...left, next] : left;
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
}
