import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { takeFocus } from '@/platform/focus';

const reachable = 'a[href], button, input, select, textarea, [contenteditable], [tabindex]';
const textField = 'input, textarea, [contenteditable]';

const focus = (element: HTMLElement) => takeFocus(element as unknown as View);

/** A screen on the way to the present one, with what was last pressed on it: that opened the next one. */
interface Step {
  screen: string;
  pressed?: HTMLElement | null;
}

const isReachable = (element: Element | null) =>
  element !== null &&
  element !== document.body &&
  !element.closest('[aria-hidden="true"]') &&
  (element.checkVisibility?.({ visibilityProperty: true }) ?? true);

/**
 * Browsers focus nothing once the focused element is gone. Call the result with the key of each screen that comes into view: a new screen
 * gets the focus, and going back returns it to what was pressed there.
 */
export function useScreenFocus() {
  const way = useRef<Step[]>([]);

  useEffect(() => {
    function remember({ target }: Event) {
      const step = way.current.at(-1);
      if (step && target instanceof Element) step.pressed = target.closest<HTMLElement>(reachable);
    }
    const events = ['keydown', 'click'];
    events.forEach(name => document.addEventListener(name, remember, true));
    return () => events.forEach(name => document.removeEventListener(name, remember, true));
  }, []);

  return (screen: string | undefined) => {
    const trail = way.current;
    if (!screen || trail.at(-1)?.screen === screen) return;
    const isFirst = trail.length === 0;
    const known = trail.findIndex(step => step.screen === screen);
    if (known === -1) trail.push({ screen });
    else trail.length = known + 1;

    // For a step within a sheet this is the sheet.
    const page = [...document.querySelectorAll<HTMLElement>('main, [role="main"], [aria-modal="true"]')].filter(isReachable).at(-1);
    const holder = document.activeElement;
    // The back button that has the focus is about to disappear with its step.
    const isBackInSheet = known !== -1 && page?.matches('[aria-modal="true"]');
    // The focus stays on a pressed tab, and in a dialog or a field that has taken it.
    if (isFirst || !page || (isReachable(holder) && holder !== page && !isBackInSheet)) return;

    const pressed = trail.at(-1)?.pressed;
    // From the page itself, the Tab key leads to the screen's first button, and screen readers begin at its top.
    if (!pressed?.isConnected || !isReachable(pressed)) focus(page);
    // Never a text field itself: the on-screen keyboard would open, and a field that opens a page on focus would open it again.
    else focus((pressed.matches(textField) && pressed.parentElement) || pressed);
  };
}
