import { useEffect, type RefObject } from 'react';
import type { View } from 'react-native';

const reachable = 'a[href], button, input, select, textarea, [tabindex]:not([tabindex="-1"])';
/** The open dialogs, the uppermost last. */
const open: HTMLElement[] = [];

/**
 * Keeps the keyboard within a dialog while it is the uppermost: it starts there and goes round in it. Escape calls `onEscape`.
 */
export function useHeldFocus(dialog: RefObject<View | null>, onEscape: () => void) {
  useEffect(() => {
    const element = dialog.current as unknown as HTMLElement;
    open.push(element);
    element.style.setProperty('outline', 'none'); // it holds the keyboard, but is nothing to press
    element.focus({ preventScroll: true });

    return () => void open.splice(open.indexOf(element), 1);
  }, [dialog]);

  useEffect(() => {
    const element = dialog.current as unknown as HTMLElement;

    function onKeyDown(event: KeyboardEvent) {
      const { activeElement } = document;
      // A press beside the card leaves the keyboard on what surrounds it. The platform's windows lie elsewhere, and hold it themselves.
      const isHere = element.parentElement?.contains(activeElement) || activeElement?.contains(element);
      if (open.at(-1) !== element || !isHere) return;
      if (event.key === 'Escape') {
        event.preventDefault();
        onEscape();
      }
      if (event.key !== 'Tab') return;

      const stops = [...element.querySelectorAll<HTMLElement>(reachable)];
      const [first] = stops;
      const last = stops.at(-1);
      const isOutermost = activeElement === (event.shiftKey ? first : last) || !element.contains(activeElement) || stops.length === 0;
      if (isOutermost || (event.shiftKey && activeElement === element)) {
        event.preventDefault();
        (event.shiftKey ? last : first)?.focus();
      }
    }
    document.addEventListener('keydown', onKeyDown);
    return () => document.removeEventListener('keydown', onKeyDown);
  }, [dialog, onEscape]);
}
