import type { NavigationState, PartialState } from '@react-navigation/native';

/** How often the patient can go back: over the screens of every open stack, and from another tab to the first. */
export function countSteps(state: NavigationState | PartialState<NavigationState> | undefined): number {
  if (!state) return 0;
  const index = state.index ?? 0;
  const own = state.type === 'tab' ? (state.history?.length ?? 1) - 1 : index;
  return own + countSteps(state.routes[index]?.state);
}
