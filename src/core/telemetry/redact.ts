const secretNames = new Set(
  [
    'password',
    'password_confirmation',
    'contactInformation',
    'id_token',
    'refresh_token',
    'refreshToken',
    'Authorization',
    'authHeaders',
    'token',
    'polling_token',
    'auto_start_token',
    'rkv_auth_id_token',
    'cookie',
    'client_secret',
    'clientSecret',
    'personal_number',
  ].map(name => name.toLowerCase()),
);

const hidden = '[redacted]';
const tokenInText = /\beyJ[\w-]+\.[\w-]+\.[\w-]+/g;

/**
 * A copy that may leave the device: secrets hidden at any depth, functions and components dropped, addresses without their
 * query. Errors stay errors, so that reports still group them. Call it before anything becomes text.
 */
export function redact<T>(value: T): T {
  return clean(value, new Map()) as T;
}

function clean(value: unknown, copies: Map<object, unknown>): unknown {
  if (typeof value === 'string') return value.replace(tokenInText, hidden);
  if (typeof value !== 'object' || value === null || value instanceof Date) return isDropped(value) ? undefined : value;
  if (isDropped(value)) return undefined;
  if (copies.has(value)) return copies.get(value);

  if (Array.isArray(value)) {
    const list: unknown[] = [];
    copies.set(value, list);
    for (const item of value) if (!isDropped(item)) list.push(clean(item, copies));
    return list;
  }

  const copy: Record<string, unknown> = value instanceof Error ? errorCopy(value) : {};
  copies.set(value, copy);
  for (const [name, member] of members(value)) {
    if (isDropped(member)) continue;
    copy[name] = cleanMember(name, member, copies);
  }
  return copy;
}

function cleanMember(name: string, member: unknown, copies: Map<object, unknown>) {
  if (secretNames.has(name.toLowerCase()) && member !== undefined && member !== null) return hidden;
  const copy = clean(member, copies);
  return name.toLowerCase() === 'url' && typeof copy === 'string' ? copy.replace(/[?#].*$/s, '') : copy;
}

const members = (value: object): [string, unknown][] =>
  value instanceof Error
    ? [
        ['name', value.name],
        ['message', value.message],
        ...(value.cause === undefined ? [] : [['cause', value.cause] as [string, unknown]]),
        ...Object.entries(value),
      ]
    : Object.entries(value);

function errorCopy(error: Error): Record<string, unknown> {
  const stack = error.stack?.replace(tokenInText, hidden);
  return Object.create(Object.getPrototypeOf(error) as object, { stack: { value: stack, configurable: true, writable: true } });
}

const isDropped = (value: unknown) => typeof value === 'function' || (typeof value === 'object' && value !== null && '$$typeof' in value);
