import { z } from 'zod';

import { formatSchemaError } from './formatSchemaError';

const method = z.union([z.object({ password_reset_url: z.string('A') }), z.object({ bankid_redirect_url: z.string('B') })]);
const failureOf = (schema: z.ZodType, value: unknown) => formatSchemaError(schema.safeParse(value).error ?? { issues: [] });

test('a failure tells the place and each alternative', () => {
  expect(failureOf(z.object({ auth: method }), { auth: {} })).toBe(
    ['auth: ', '    password_reset_url: A', '  &', '    bankid_redirect_url: B', ''].join('\n'),
  );
  expect(failureOf(z.object({ auth: z.array(method) }), { auth: [{}] })).toBe(
    ['auth[0]: ', '        password_reset_url: A', '      &', '        bankid_redirect_url: B', ''].join('\n'),
  );
  expect(failureOf(z.object({ user: z.array(z.object({ zip: z.string('C') })) }), { user: [{}] })).toBe('user[0].zip: C\n');
});
