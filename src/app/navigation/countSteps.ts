import type { NavigationState, PartialState } from '@react-navigation/native';

/** How often the patient can go back: over the screens of every stack, those below others included, and from another tab to the first. */
export function countSteps(state: NavigationState | PartialState<NavigationState> | undefined): number {
  if (!state) return 0;
  const index = state.index ?? 0;
  if (state.type === 'tab') return (state.history?.length ?? 1) - 1;
  return state.routes.slice(0, index + 1).reduce((steps, route) => steps + countSteps(route.state), index);
}
