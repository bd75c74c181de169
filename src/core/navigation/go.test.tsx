import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';

import { go, push } from './go';

const Root = createNativeStackNavigator();
const Main = createNativeStackNavigator();
const Top = createNativeStackNavigator();
const Page = () => null;

const container = createNavigationContainerRef();

const TopScreens = () => (
  <Top.Navigator>
    {['Home', 'InviteAFriend', 'PreviousAppointments', 'AppUpdatesScreen'].map(name => (
      <Top.Screen key={name} name={name} component={Page} />
    ))}
  </Top.Navigator>
);
const MainScreens = () => (
  <Main.Navigator>
    <Main.Screen name="Top" component={TopScreens} />
  </Main.Navigator>
);
const App = () => (
  <NavigationContainer ref={container}>
    <Root.Navigator>
      <Root.Screen name="Main" component={MainScreens} />
      <Root.Screen name="MarketSelection" component={Page} />
      <Root.Screen name="Logout" component={Page} />
    </Root.Navigator>
  </NavigationContainer>
);

/** Root routes, then those of the top stack. */
function open() {
  type State = { routes: { name: string; state?: State }[] };
  const root = container.getRootState() as State;
  const top = root.routes[0]?.state?.routes[0]?.state;
  return [root, top].map(state => state?.routes.map(({ name }) => name).join(' '));
}

test('a screen opens wherever it lies, and one that is open is gone back to', () => {
  render(<App />);
  act(() => go(container, 'AppUpdatesScreen'));
  act(() => go(container, 'InviteAFriend'));
  expect(open()).toEqual(['Main', 'Home AppUpdatesScreen InviteAFriend']);
  act(() => go(container, 'MarketSelection'));
  expect(open()[0]).toBe('Main MarketSelection');
  act(() => go(container, 'AppUpdatesScreen'));
  expect(open()).toEqual(['Main', 'Home AppUpdatesScreen']);
  act(() => go(container, 'Home'));
  expect(open()).toEqual(['Main', 'Home']);
});

test('what is pushed closes nothing, not even a dialog above the page that it opens', () => {
  render(<App />);
  act(() => push(container, 'InviteAFriend'));
  act(() => push(container, 'Logout'));
  act(() => push(container, 'Logout'));
  expect(open()).toEqual(['Main Logout Logout', 'Home InviteAFriend']);
  act(() => push(container, 'AppUpdatesScreen'));
  expect(open()).toEqual(['Main Logout Logout', 'Home InviteAFriend AppUpdatesScreen']);
});
