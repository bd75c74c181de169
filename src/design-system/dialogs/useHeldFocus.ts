import { useEffect, type RefObject } from 'react';
import type { View } from 'react-native';

const reachable = 'a[href], :is(button, input, select, textarea, [tabindex]):not(:disabled, [tabindex="-1"])';
/** The open dialogs, the uppermost last. */
const open: HTMLElement[] = [];

/**
 * Keeps the keyboard within a dialog while it is the uppermost: it starts there and goes round in it. Escape calls `onEscape`. With
 * `givesBack` the keyboard then returns to where it was: navigation does that only for dialogs with a route.
 */
export function useHeldFocus(dialog: RefObject<View | null>, onEscape: () => void, { givesBack = false } = {}) {
  useEffect(() => {
    const element = dialog.current as unknown as HTMLElement;
    const before = givesBack ? document.activeElement : null;
    open.push(element);
    element.style.setProperty('outline', 'none'); // it has the focus, but is no control
    if (!element.contains(document.activeElement)) element.focus({ preventScroll: true }); // its heading may have it already

    return () => {
      open.splice(open.indexOf(element), 1);
      if (before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, [dialog, givesBack]);

  useEffect(() => {
    const element = dialog.current as unknown as HTMLElement;

    function onKeyDown(event: KeyboardEvent) {
      const { activeElement } = document;
      // After a press beside the card, an element around it has the focus. The platform's windows handle keys themselves.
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
