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

/**
 * Writes and removes the separators of a date format while the patient types digits, and writes them into pasted ones. Otherwise
 * only the end of the text is looked at: what is changed in the middle stays as it is, and the rules of the field judge it.
 */
export function maskDate(next: string, held: string, format: string): string {
  const isWhole = next.length === format.replaceAll(/[^a-z]/gi, '').length; // pasted over what stood there, however long that was
  if (/^\d+$/.test(next) && (isWhole || next.length > held.length)) return separate(next, format);
  const following = format.charAt(next.length);
  if (!/[^a-z]/i.test(following)) return next;
  return next.length < held.length ? next.slice(0, -1) : next + following;
}
