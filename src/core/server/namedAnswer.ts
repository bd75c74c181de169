import type { z } from 'zod';

import { assertSuccess, decodeJSON } from './answers';
import { UnexpectedResponse } from './errors';
import type { ResponseHandler } from './httpRequest';

/** As `schemaResponseHandler`; reports know a wrong answer by the message given. */
export const namedAnswer =
  <S extends z.ZodType>(message: string, schema: S): ResponseHandler<z.output<S>> =>
  async answer => {
    assertSuccess(answer);
    const result = schema.safeParse(await decodeJSON(answer));
    if (!result.success) throw new UnexpectedResponse(message, result.error);
    return result.data;
  };
