import type { Focus } from './types';

const reachable = 'a[href], button, input, select, textarea, [contenteditable], [tabindex]';

const entered = new WeakSet<object>();

export const { takeFocus, goOnWriting, isWithoutPointer }: Focus = {
  takeFocus(view) {
    const element = view as unknown as HTMLElement | null;
    if (!element) return;
    // What is no control can have the focus only with a tabindex, which goes again: later clicks would otherwise focus it.
    if (!element.matches(reachable)) {
      element.tabIndex = -1;
      element.style.setProperty('outline', 'none');
      element.addEventListener('blur', () => element.removeAttribute('tabindex'), { once: true });
    }
    element.focus({ preventScroll: true });
  },
  // When a field that came with a text is focused for the first time, browsers put the caret before that text. After a press, Firefox has
  // already put it where the press was.
  goOnWriting({ target }) {
    const field = target as unknown as HTMLTextAreaElement;
    if (!field.matches('textarea') || entered.has(field)) return;
    entered.add(field);
    if (field.selectionEnd === 0) field.setSelectionRange(field.value.length, field.value.length);
  },
  // A finger or a mouse focuses things, too, but `:focus-visible` then does not match.
  isWithoutPointer: async view => (view as unknown as HTMLElement).querySelector(':focus-visible') !== null,
};
