interface State {
  routeNames?: readonly string[];
  routes: readonly { name: string; state?: State }[];
}

/** Every screen of the navigators that are mounted, the root's first. Each name stands once. */
export function routeNames(state: State | undefined): string[] {
  const visit = ({ routeNames: registered = [], routes }: State): string[] => [
    ...registered,
    ...routes.flatMap(({ name, state: inner }) => [name, ...(inner ? visit(inner) : [])]),
  ];
  return state ? [...new Set(visit(state))] : [];
}
