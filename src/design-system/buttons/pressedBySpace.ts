/** For controls that are no buttons: browsers press only buttons with the space key, and leave switches and boxes to us. */
export const pressedBySpace = {
  onKeyDown: (event: { key?: string; preventDefault(): void; currentTarget: unknown }) => {
    if (event.key !== ' ') return;
    event.preventDefault();
    (event.currentTarget as { click?: () => void }).click?.();
  },
};
