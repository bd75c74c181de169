/** A card as the simulated provider takes it. */
export interface Card {
  number: string;
  exp_month: number;
  exp_year: number;
  cvc: string;
}

/** The published test cards. Any other number is refused in the field and never leaves it. */
const brands: Record<string, string> = {
  '4242424242424242': 'visa',
  '5555555555554444': 'mastercard',
  '4000000000000002': 'visa',
  '4000000000009995': 'visa',
  '4000002760003184': 'visa',
};

const numberLength = 16;
const digits = (text: string, most: number) => text.replace(/\D/g, '').slice(0, most);

export const groupedNumber = (text: string): string => digits(text, numberLength).replace(/(\d{4})(?=\d)/g, '$1 ');

/** "1" may still become 10 to 12; any other first digit is a month of its own. */
export function groupedExpiry(text: string): string {
  const typed = digits(text, 4);
  const padded = /^[2-9]/.test(typed) ? `0${typed}`.slice(0, 4) : typed;
  return padded.length > 2 ? `${padded.slice(0, 2)}/${padded.slice(2)}` : padded;
}

export const securityCode = (text: string): string => digits(text, 3);

export interface CardEntry {
  number: string;
  expiry: string;
  code: string;
}

interface CardState {
  card: Card | null;
  brand?: string;
  wrong: { number: boolean; expiry: boolean };
}

/** Checks what was typed. `card` is null until everything is complete and valid. */
export function readEntry({ number, expiry, code }: CardEntry, today: Date): CardState {
  const plain = digits(number, numberLength);
  const brand = brands[plain];
  const [month = 0, shortYear = 0] = expiry.split('/').map(Number);
  const year = 2000 + shortYear;
  const isWhole = expiry.length === 5;
  const isValid = isWhole && month >= 1 && month <= 12 && year * 12 + month > today.getFullYear() * 12 + today.getMonth();
  return {
    card: brand && isValid && code.length === 3 ? { number: plain, exp_month: month, exp_year: year, cvc: code } : null,
    brand,
    wrong: { number: plain.length === numberLength && !brand, expiry: isWhole && !isValid },
  };
}
