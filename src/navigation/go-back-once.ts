import type { NavigationAction, NavigationState, PartialState, Router } from '@react-navigation/native';

/** A press on "back" that a screen still takes while it leaves would close the one below, too: it does nothing. */
export const goBackOnce = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const hasLeft = action.type === 'GO_BACK' && action.source && !holds(state, action.source);
    return hasLeft ? state : original.getStateForAction(state, action, options);
  },
});

const holds = (state: NavigationState | PartialState<NavigationState>, key: string): boolean =>
  state.routes.some((route) => route.key === key || (route.state && holds(route.state, key)));
