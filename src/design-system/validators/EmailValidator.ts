const address = /^[\w.!#$%&'*+/=?^`{|}~-]+@(?:[a-z0-9](?:[a-z0-9-]{0,61}[a-z0-9])?\.)+[a-z]{2,63}$/i;

export const EmailValidator = {
  validate(value: unknown) {
    if (typeof value !== 'string' || !address.test(value)) throw 'EmailValidator.error';
  },
} as const;
