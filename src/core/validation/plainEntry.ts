/**
 * An address or a code without what comes along unseen: the blanks around it, which phone keyboards write too, and the invisible
 * marks of copied text.
 */
export const plainEntry = (text: string) => text.replaceAll(/\p{Cf}/gu, '').trim();
