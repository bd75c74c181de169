/** At most two decimals. A text that is written so already keeps its zeros. */
const readable = /^-?\d+(\.\d{1,2})?$/;

/** An amount as patients read it: 1990 becomes "1.990", "1990.00" becomes "1.990,00", and "199.00" stays. */
export function formatPrice(value: number | string): string {
  const text = readable.test(String(value)) ? String(value) : String(Number(Number(value).toFixed(2)));
  const [whole = '', decimals] = text.split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, '.');
  if (decimals === undefined) return grouped;
  return `${grouped}${grouped === whole ? '.' : ','}${decimals}`;
}

/** An amount in dollars, as US patients read it. */
export const formatDollars = (dollars: number) => `$${dollars.toFixed(2)}`;
