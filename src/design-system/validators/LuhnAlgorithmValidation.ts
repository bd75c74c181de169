/** YYYYMMDD-NNNC without its hyphen: the century, the nine digits that count, the check digit. */
const personalNumber = /^..(\d{9})(\d)/s;

function checkDigit(digits: string): number {
  let sum = 0;
  for (const [position, digit] of digits.split('').entries()) {
    const product = Number(digit) * (position % 2 === 0 ? 2 : 1);
    sum += product > 9 ? product - 9 : product;
  }
  return (10 - (sum % 10)) % 10;
}

/** The check digit of a Swedish personal number is right. Its length is a rule of its own. */
export const LuhnAlgorithmValidation = {
  validate(value: unknown) {
    const [, digits, last] = (typeof value === 'string' && personalNumber.exec(value.replace('-', ''))) || [];
    if (!digits || checkDigit(digits) !== Number(last)) throw 'LuhnAlgorithmValidation.errorInvalidPersonalNumber';
  },
} as const;
