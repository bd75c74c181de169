import { CommonActions, StackActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';

import type { HomeTabs, MainRoutes, RootRoutes, Screens } from './routes';

/** The navigators, from the root, in which a screen lies. The root's own screens need no entry. */
const top = ['Main', 'Top'] as const;
const home = [...top, 'Home'] as const;

const mainRoutes: Record<keyof MainRoutes, true> = { Onboarding: true, Top: true };
export const homeTabs: Record<keyof HomeTabs, true> = {
  Explore: true,
  PausedTreatment: true,
  Activities: true,
  Messages: true,
  Groups: true,
  Store: true,
  Profile: true,
};
const rootRoutes: Record<keyof RootRoutes, true> = {
  Main: true,
  Login: true,
  Signup: true,
  WebView: true,
  Debug: true,
  MarketSelection: true,
  LocaleSelection: true,
  Error: true,
  GenericDialog: true,
  Logout: true,
};

function within(name: string): readonly string[] {
  if (name in rootRoutes) return [];
  if (name in mainRoutes) return ['Main'];
  return name in homeTabs ? home : top;
}

type Place<N extends keyof Screens> = undefined extends Screens[N] ? [name: N, params?: Screens[N]] : [name: N, params: Screens[N]];
/** A screen's own navigation, or the container's. */
export type Navigation = Pick<NavigationProp<ParamListBase>, 'dispatch'>;

/**
 * Opens a screen wherever it lies. If it is open already, this goes back to it, which closes what lies above. Its navigator need not be
 * mounted yet.
 */
export function go<N extends keyof Screens>(navigation: Navigation, ...[name, params]: Place<N>): void {
  const way = [...within(name), name];
  const inner = ([screen, ...below]: string[]): object | undefined =>
    screen === undefined ? params : { screen, params: inner(below), pop: true, initial: false };
  navigation.dispatch(CommonActions.navigate(way[0] ?? name, inner(way.slice(1)), { pop: true }));
}

interface StackState {
  key?: string;
  routeNames?: string[];
  routes: { state?: StackState }[];
}

/** The key of the stack that has such a screen: this one, or one within it. Stacks around it get the action by themselves. */
export function stackOf(name: string, state: StackState): string | undefined {
  if (state.routeNames?.includes(name)) return state.key;
  return state.routes.map(route => route.state && stackOf(name, route.state)).find(Boolean);
}

/**
 * Puts a screen on top and closes nothing: for dialogs, questions, and all that a timer or an answer opens. A page that is pushed from a
 * dialog shows once the dialog has closed.
 */
export function push<N extends Exclude<keyof Screens, keyof HomeTabs | keyof MainRoutes>>(
  navigation: Navigation,
  ...[name, params]: Place<N>
): void {
  navigation.dispatch(state => ({ ...StackActions.push(name, params), target: stackOf(name, state) }));
}
