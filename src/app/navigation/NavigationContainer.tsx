import { NavigationContainer as Container, useNavigationContainerRef, type InitialState } from '@react-navigation/native';
import { useState } from 'react';

import type { ScreenTracking } from '@/core/navigation/trackScreen';
import type { RootRoutes } from '@/core/navigation/routes';
import { Toasts } from '@/design-system/dialogs/Toasts';

import { createScreenRecorder } from '../recordScreens';
import { navigationTheme } from './theme';
import { RootNavigator } from './RootNavigator';

interface Props {
  onNavigationReady: () => void;
  /** Where a test begins; patients begin at the route that suits them. */
  startState?: InitialState;
}

export function NavigationContainer({ onNavigationReady, startState }: Props) {
  const container = useNavigationContainerRef<RootRoutes>();
  const [recordScreen] = useState(createScreenRecorder);
  const recordFocused = () => recordScreen(container.getCurrentRoute(), (container.getCurrentOptions() ?? {}) as ScreenTracking);

  return (
    <Container
      ref={container}
      theme={navigationTheme}
      initialState={startState}
      documentTitle={{ formatter: () => 'Korvana' }}
      onReady={() => {
        onNavigationReady();
        recordFocused();
      }}
      onStateChange={recordFocused}
    >
      <RootNavigator />
      <Toasts />
    </Container>
  );
}
