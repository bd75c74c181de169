import { StackActions, useNavigation, useRoute, type NavigationProp, type ParamListBase } from '@react-navigation/native';

/** Closes the route that the caller stands in, whatever has been opened above it meanwhile; not one that was opened anew in its place. */
export function usePopOwnRoute() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key, params } = useRoute();

  return () => {
    const state = navigation.getState();
    if (!state.routes.some(route => route.key === key && route.params === params)) return;
    navigation.dispatch({ ...StackActions.pop(), source: key, target: state.key });
  };
}
