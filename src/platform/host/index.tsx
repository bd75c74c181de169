import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useHeld } from '../held';
import { AlertWindow } from './AlertWindow';
import { PanelWindow } from './PanelWindow';
import { SplashLayer } from './SplashLayer';
import { windows } from './windows';

/** Wraps the whole app, its error boundary included: the app, above it the start picture, above that the small windows. */
export function PlatformHost({ children }: { children: ReactNode }) {
  const open = useHeld(windows);
  const alert = open.find(window => window.kind === 'alert');
  const panel = open.find(window => window.kind !== 'alert');
  return (
    <View role="main" style={styles.host}>
      {children}
      <SplashLayer />
      {panel && <PanelWindow key={`panel-${panel.kind}`} window={panel} />}
      {alert && <AlertWindow window={alert} />}
    </View>
  );
}

const styles = StyleSheet.create({ host: { flex: 1 } });
