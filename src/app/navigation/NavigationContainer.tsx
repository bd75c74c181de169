import { NavigationContainer as Container, useNavigationContainerRef } from '@react-navigation/native';
import { useState } from 'react';

import type { Navigation } from '@/core/navigation/go';
import type { RootRoutes } from '@/core/navigation/routes';
import type { ScreenTracking } from '@/core/navigation/trackScreen';
import { hardwareBackSteps } from '@/platform/hardwareBack';

import { createScreenRecorder } from '../recordScreens';
import { RootNavigator } from './RootNavigator';
import { useScreenFocus } from './useScreenFocus';
import { countSteps } from './countSteps';
import { navigationTheme } from './theme';

/** Screens have no addresses. Links from outside are read by `useUniversalLink`. */
const noAddresses = { enabled: false, prefixes: [] };

interface Props {
  onNavigationReady: () => void;
  /** Hands the container to a test, which opens its screen with it. */
  onReady?: (navigation: Navigation) => void;
}

export function NavigationContainer({ onNavigationReady, onReady }: Props) {
  const container = useNavigationContainerRef<RootRoutes>();
  const [recordScreen] = useState(createScreenRecorder);
  const focusScreen = useScreenFocus();
  function onScreen() {
    recordScreen(container.getCurrentRoute(), (container.getCurrentOptions() ?? {}) as ScreenTracking);
    focusScreen(container.getCurrentRoute()?.key);
  }

  return (
    <Container
      ref={container}
      theme={navigationTheme}
      linking={noAddresses}
      documentTitle={{ enabled: false }} // the page's title holds the number of unread messages
      onReady={() => {
        onNavigationReady();
        onScreen();
        hardwareBackSteps.lead({
          count: () => (container.isReady() ? countSteps(container.getRootState()) : 0),
          goBack: () => container.goBack(),
        });
        onReady?.(container);
      }}
      onStateChange={() => {
        onScreen();
        hardwareBackSteps.moved();
      }}
    >
      <RootNavigator />
    </Container>
  );
}
