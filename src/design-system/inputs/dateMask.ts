/** Digits alone, each in its place: "196002" becomes "1960-02-". */
function separate(digits: string, format: string): string {
  let text = '';
  let taken = 0;
  for (const sign of format) {
    const isPlace = /[a-z]/i.test(sign);
    if (isPlace && taken === digits.length) break;
    text += isPlace ? digits.charAt(taken++) : sign;
  }
  return text;
}

/** After how many digits year, month and day end: 4, 6 and 8 of "YYYY-MM-DD". */
const endsOf = (format: string) => [...format.matchAll(/[^a-z]|$/gi)].map(({ index }, before) => index - before);

/** The digits of a date in the format's order, whatever separates them. Undefined for any other text. */
function digitsOf(text: string, format: string): string | undefined {
  const ends = endsOf(format);
  const groups = text.split(/[\s./\p{Pd}]+/u);
  const last = groups.pop() ?? '';
  let digits = '';
  for (const group of groups) {
    const isShort = group.length === 1 && ends.includes(digits.length + 2); // the 3 of 3/12/1960
    digits += isShort ? `0${group}` : group;
    if (group && !ends.includes(digits.length)) return undefined;
  }
  digits += last;
  return /^\d*$/.test(digits) ? digits : undefined;
}

/**
 * Writes and removes the separators of a date format while the patient types digits, and puts its own in place of those that are
 * typed or pasted. Otherwise only the end of the text is looked at: what is changed in the middle stays as it is, and the rules of
 * the field judge it.
 */
export function maskDate(next: string, held: string, format: string): string {
  const digits = digitsOf(next, format);
  const isWhole = digits?.length === 8 && next.replaceAll(/\D/g, '') === digits; // pasted over what stood there
  const isAdded = next.length > held.length && next.startsWith(held);
  if (digits !== undefined && (isWhole || isAdded)) return separate(digits, format);
  const following = format.charAt(next.length);
  if (!/[^a-z]/i.test(following)) return next;
  if (next.length < held.length) return next.slice(0, -1);
  return digits === undefined ? next : next + following;
}
