import type { Focus } from './types';

const reachable = 'a[href], button, input, select, textarea, [contenteditable], [tabindex]';

const entered = new WeakSet<object>();

export const { takeFocus, goOnWriting, isWithoutPointer }: Focus = {
  takeFocus(view) {
    const element = view as unknown as HTMLElement | null;
    if (!element) return;
    // Also something that is nothing to press can hold the keyboard's place; it must not keep it on later clicks.
    if (!element.matches(reachable)) {
      element.tabIndex = -1;
      element.style.setProperty('outline', 'none');
      element.addEventListener('blur', () => element.removeAttribute('tabindex'), { once: true });
    }
    element.focus({ preventScroll: true });
  },
  // Browsers would begin before a text that was there when its field came. Later they know where the caret stood, and Firefox also at the
  // first press, which it has followed by now.
  goOnWriting({ target }) {
    const field = target as unknown as HTMLTextAreaElement;
    if (!field.matches('textarea') || entered.has(field)) return;
    entered.add(field);
    if (field.selectionEnd === 0) field.setSelectionRange(field.value.length, field.value.length);
  },
  // A finger or mouse leaves the focus behind too, but browsers then do not mark it.
  isWithoutPointer: async view => (view as unknown as HTMLElement).querySelector(':focus-visible') !== null,
};
