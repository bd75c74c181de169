/** iPhones tell of their keyboard before it moves, so that the page can move along. */
export const keyboardEvents = { opens: 'keyboardWillShow', closes: 'keyboardWillHide' } as const;
