/** Phones read texts in the language of the system. */
export function setPageLanguage(_tag: string): void {}
