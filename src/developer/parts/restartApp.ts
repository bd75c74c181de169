import { trace } from '@/core/telemetry/trace';
import { updates } from '@/platform/updates';

/** The configuration reads what developers have stored only when the app starts. */
export function restartApp() {
  trace('app', 'restarting with the settings of a developer', 'info');
  return updates.restart();
}
