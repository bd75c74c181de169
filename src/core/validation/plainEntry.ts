/** An address or a code without the blanks around it, which phone keyboards add, and the invisible marks of copied text. */
export const plainEntry = (text: string) => text.replaceAll(/\p{Cf}/gu, '').trim();
