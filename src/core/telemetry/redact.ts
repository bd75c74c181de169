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
    'http.query', // the crash service's own name for the query of an address
  ].map(name => name.toLowerCase()),
);

const hidden = '[redacted]';
const tokenInText = /\beyJ[\w-]+\.[\w-]+\.[\w-]+/g;
const queryInText = /(\b\w+:\/\/[^\s?#"'<>)]+)[?#][^\s"'<>)]*/g;

/**
 * A copy that may leave the device: secrets hidden at any depth, functions and components dropped, addresses without their
 * query. Errors stay errors, so that reports still group them. Call it before anything becomes text.
 */
export function redact<T>(value: T): T {
  return clean(value, new Map()) as T;
}

function clean(value: unknown, copies: Map<object, unknown>): unknown {
  if (isDropped(value)) return undefined;
  if (typeof value === 'string') return value.replace(queryInText, '$1').replace(tokenInText, hidden);
  if (typeof value !== 'object' || value === null || value instanceof Date) return value;
  if (copies.has(value)) return copies.get(value);

  if (Array.isArray(value)) {
    const list: unknown[] = [];
    copies.set(value, list);
    list.push(...value.filter(item => !isDropped(item)).map(item => clean(item, copies)));
    return list;
  }

  const copy = value instanceof Error ? new Error() : {};
  copies.set(value, copy);
  for (const [name, member] of members(value)) {
    if (isDropped(member)) continue;
    // Also an error's message and cause become members that JSON shows.
    const enumerable = name !== 'stack';
    Object.defineProperty(copy, name, { value: cleanMember(name, member, copies), enumerable, writable: true, configurable: true });
  }
  return copy;
}

function cleanMember(name: string, member: unknown, copies: Map<object, unknown>) {
  if (secretNames.has(name.toLowerCase()) && member !== undefined && member !== null) return hidden;
  const copy = clean(member, copies);
  return name.toLowerCase() === 'url' && typeof copy === 'string' ? copy.replace(/[?#].*$/s, '') : copy;
}

function members(value: object): [string, unknown][] {
  const own = Object.entries(value);
  if (!(value instanceof Error)) return own;
  const { name, message, stack, cause } = value;
  return [
    ...own,
    ['name', name],
    ['message', message],
    ['stack', stack],
    ...(cause === undefined ? [] : [['cause', cause] as [string, unknown]]),
  ];
}

const isDropped = (value: unknown) => typeof value === 'function' || (typeof value === 'object' && value !== null && '$$typeof' in value);
