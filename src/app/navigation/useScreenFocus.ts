import { useEffect, useRef } from 'react';

const reachable = 'a[href], button, input, select, textarea, [contenteditable], [tabindex]';
const textField = 'input, textarea, [contenteditable]';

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

/** Also something that is nothing to press can hold the keyboard's place; it must not keep it on later clicks. */
function focus(element: HTMLElement) {
  if (!element.matches(reachable)) {
    element.tabIndex = -1;
    element.style.setProperty('outline', 'none');
    element.addEventListener('blur', () => element.removeAttribute('tabindex'), { once: true });
  }
  element.focus({ preventScroll: true });
}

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

    const page = document.querySelector<HTMLElement>('main, [role="main"]');
    const holder = document.activeElement;
    // A tab that was pressed keeps the keyboard, as does a dialog or a field that has taken it.
    if (isFirst || !page || (isReachable(holder) && holder !== page)) return;

    const pressed = trail.at(-1)?.pressed;
    // From the page as a whole the next stop is the new screen's first button, and reading begins at its top.
    if (!pressed?.isConnected || !isReachable(pressed)) focus(page);
    // In a field the on-screen keyboard would open, and one that opens a page on focus would open it again.
    else focus((pressed.matches(textField) && pressed.parentElement) || pressed);
  };
}
