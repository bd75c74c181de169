/**
 * Writes and removes the separators of a date format while the patient types digits. Only the end of the text is looked at:
 * what is pasted or changed in the middle stays as it is, and the rules of the field judge it.
 */
export function maskDate(next: string, held: string, format: string): string {
  const following = format.charAt(next.length);
  if (!/[^a-z]/i.test(following)) return next;
  return next.length < held.length ? next.slice(0, -1) : next + following;
}
