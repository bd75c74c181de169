import { z } from 'zod';

/** The request headers of a signed-in patient. */
export const authenticationHeadersSchema = z.object({ Authorization: z.string() });

const authenticationPayloadSchema = z.object({ id_token: z.string(), refresh_token: z.string() });
export type AuthenticationPayload = z.output<typeof authenticationPayloadSchema>;

export const isConformingToSchema = <S extends z.ZodType>(value: unknown, schema: S): value is z.output<S> =>
  schema.safeParse(value).success;

export const isAuthenticationPayload = (value: unknown): value is AuthenticationPayload =>
  isConformingToSchema(value, authenticationPayloadSchema);
