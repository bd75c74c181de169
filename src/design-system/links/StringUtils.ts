const groupLength = 8;

/** Regroups a text in blocks of eight: the shape of a personal number, wherever the patient edits it. */
export function formatStringWithHyphen(text: string): string {
  const bare = text.replaceAll('-', '');
  if (!bare) return text;
  const groups = [];
  for (let start = 0; start < bare.length; start += groupLength) groups.push(bare.slice(start, start + groupLength));
  return groups.join('-');
}

/** A stored answer as the text that an input shows; what no input can show becomes the empty text. */
export function valueAsString(value: unknown): string {
  if (typeof value === 'string') return value;
  const isShowable = typeof value === 'number' ? !Number.isNaN(value) : typeof value === 'boolean';
  return isShowable ? String(value) : '';
}

export const capitalizeFirstLetter = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** "anna maria ek" gives "AME". */
export const getInitials = (name?: string | null) =>
  (name ?? '')
    .split(' ')
    .map(word => /./u.exec(word)?.[0].toUpperCase()) // an emoji stays whole
    .join('');

/** The whole number at the start of a text: NaN when there is none, 0 for anything that is no text. */
export const stringToNumber = (value: unknown) => (typeof value === 'string' ? parseInt(value) : 0);

/** Leaves letters, digits, blanks and hyphens, so that a product name can only select a product's page. */
export const alphaNumerical = (text: string) => text.replace(/[^A-Za-z0-9 -]/g, '');
