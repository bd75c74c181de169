import { StatusBar } from 'expo-status-bar';

/** For screens that draw up to the top edge: dark signs on whatever the screen shows there. */
export function TransparentStatusBar() {
  return <StatusBar style="dark" />;
}
