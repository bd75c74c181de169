import { CommonActions, type NavigationContainerRef, type ParamListBase } from '@react-navigation/native';

import { stackOf } from '@/core/navigation/go';

interface State {
  key?: string;
  index?: number;
  routeNames?: string[];
  routes: { state?: State }[];
}

/** The navigators that hold the screen in front, the innermost first. */
function navigatorsInFront(state: State): State[] {
  const inner = state.routes[state.index ?? 0]?.state;
  return [...(inner ? navigatorsInFront(inner) : []), state];
}

/** Opens a screen of any navigator that is mounted. A name that none of them knows changes nothing. */
export function openScreen(container: NavigationContainerRef<ParamListBase>, name: string, params: object) {
  const state: State | undefined = container.getRootState();
  if (!state) return;
  const nearest = navigatorsInFront(state).find(({ routeNames }) => routeNames?.includes(name));
  const target = nearest?.key ?? stackOf(name, state);
  if (target) container.dispatch({ ...CommonActions.navigate(name, params), target });
}
