import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/**
 * Calls the handler with true each time the app comes to the foreground and with false when it leaves it; with `atMount` once
 * more at the beginning, with the present state.
 */
export function useAppState(handler: (isActive: boolean) => void, atMount = false): void {
  const report = useEffectEvent(handler);

  useEffect(() => {
    if (atMount) report(AppState.currentState === 'active');
    const subscription = AppState.addEventListener('change', state => {
      // "inactive" is only the way between the two, and what iOS calls a look at the control centre
      if (state === 'active' || state === 'background') report(state === 'active');
    });
    return () => subscription.remove();
  }, [atMount]);
}
