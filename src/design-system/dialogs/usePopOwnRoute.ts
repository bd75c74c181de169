import { StackActions, useNavigation, useRoute, type NavigationProp, type ParamListBase } from '@react-navigation/native';

/** Closes the caller's own route, also below others. Does nothing once the route has new parameters: it then shows something else. */
export function usePopOwnRoute() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key, params } = useRoute();

  return () => {
    const state = navigation.getState();
    if (!state.routes.some(route => route.key === key && route.params === params)) return;
    navigation.dispatch({ ...StackActions.pop(), source: key, target: state.key });
  };
}
