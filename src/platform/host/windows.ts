import type { AlertButton } from '../alert/types';
import { held } from '../held';
import type { Unsubscribe } from '../types';

/** The small windows of the platform layer; `PlatformHost` draws them above everything else. */
export type HostWindow =
  | { kind: 'alert'; title: string; message?: string; buttons: AlertButton[] }
  | { kind: 'link'; address: string }
  | { kind: 'settings' }
  | { kind: 'share'; text: string; onClosed: (copied: boolean) => void }
  | { kind: 'bank'; address: string; onClosed: () => void };

export const windows = held<HostWindow[]>([]);

/** Gives the function that closes the window; a window of the same kind waits until then. */
export function openWindow(window: HostWindow): Unsubscribe {
  windows.set([...windows.get(), window]);
  return () => closeWindow(window);
}

export function closeWindow(window: HostWindow): void {
  if (windows.get().includes(window)) windows.set(windows.get().filter(other => other !== window));
}

export const showLinkWindow = (address: string): void => void openWindow({ kind: 'link', address });
export const showSettingsWindow = (): void => void openWindow({ kind: 'settings' });
