import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { takeFocus } from '@/platform/focus';

const reachable = 'a[href], button, input, select, textarea, [contenteditable], [tabindex]';
const textField = 'input, textarea, [contenteditable]';

const focus = (element: HTMLElement) => takeFocus(element as unknown as View);

/** A screen on the way here, and what was last pressed on it: that has opened the next one. */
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
 * Browsers leave keyboard and screen reader on nothing when what they were on goes out of sight. Call the result with each screen's
 * key: a new screen gets them, and going back returns them to what was pressed there.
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

    // The steps of a sheet are screens too, and lie in it: the page is what is beneath.
    const page = [...document.querySelectorAll<HTMLElement>('main, [role="main"], [aria-modal="true"]')].filter(isReachable).at(-1);
    const holder = document.activeElement;
    // A sheet's way back goes with the step that needed it.
    const isBackInSheet = known !== -1 && page?.matches('[aria-modal="true"]');
    // A tab that was pressed keeps the keyboard, as does a dialog or a field that has taken it.
    if (isFirst || !page || (isReachable(holder) && holder !== page && !isBackInSheet)) return;

    const pressed = trail.at(-1)?.pressed;
    // From the page as a whole the next stop is the new screen's first button, and reading begins at its top.
    if (!pressed?.isConnected || !isReachable(pressed)) focus(page);
    // In a field the on-screen keyboard would open, and one that opens a page on focus would open it again.
    else focus((pressed.matches(textField) && pressed.parentElement) || pressed);
  };
}
