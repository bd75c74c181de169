/** Browsers press only buttons by key. Other controls need this: links take the enter key, switches and boxes the space key. */
export const pressedByKey = (role: string) => ({
  onKeyDown: (event: { key?: string; preventDefault(): void; currentTarget: unknown }) => {
    if (event.key !== (role === 'link' ? 'Enter' : ' ')) return;
    event.preventDefault();
    (event.currentTarget as { click?: () => void }).click?.();
  },
});
