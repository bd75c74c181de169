/** Android tells of its keyboard once it stands, or is gone. */
export const keyboardEvents = { opens: 'keyboardDidShow', closes: 'keyboardDidHide' } as const;
