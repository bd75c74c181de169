/**
 * Lays an element above all others of the page, until the next one is lifted. Browsers that know no popovers leave it where it is;
 * phones have no such elements.
 */
export function lift(view: unknown) {
  const element = view as Partial<HTMLElement> | null;
  if (!element?.showPopover) return;
  if (element.popover) element.hidePopover?.();
  element.popover = 'manual';
  element.showPopover();
}
