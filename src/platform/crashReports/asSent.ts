const longest = 1024;

const cutTexts = (_key: string, value: unknown) => (typeof value === 'string' ? value.slice(0, longest) : value);

/** A copy with long texts cut. Fails for what cannot be written down. */
export const asSent = <T extends object>(value: T): T => JSON.parse(JSON.stringify(value, cutTexts)) as T;
