import { StackActions, useNavigation, useRoute, type NavigationProp, type ParamListBase } from '@react-navigation/native';

/** Closes the route that the caller stands in, whatever has been opened above it meanwhile. */
export function usePopOwnRoute() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key } = useRoute();

  return () => {
    const state = navigation.getState();
    if (!state.routes.some(route => route.key === key)) return;
    navigation.dispatch({ ...StackActions.pop(), source: key, target: state.key });
  };
}
