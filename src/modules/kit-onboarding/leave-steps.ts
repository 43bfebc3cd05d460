import { CommonActions } from '@react-navigation/native';

import type { AppNavigation, AppRoutes } from '~/utils/navigation';

type Step = keyof Pick<AppRoutes, keyof AppRoutes>;

/** Closes finished steps, so that the member can't go back to them. Then opens `next`, if it is given. */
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
