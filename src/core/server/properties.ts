import { redact } from '../telemetry/redact';
import { safeJSONStringify } from '../telemetry/safeJSONStringify';

type Json = Record<string, unknown>;

const text = (value: unknown) => safeJSONStringify(redact(value));

const isRecord = (value: unknown): value is Json => typeof value === 'object' && value !== null;

function accessor<T>(isKind: (value: unknown) => value is T, complaint: string) {
  return (record: unknown, name: string): T => {
    if (!isRecord(record)) throw new TypeError(`not an object: ${text(record)}`);
    if (!(name in record)) throw new TypeError(`missing property '${name}' in: ${text(record)}`);
    const value = record[name];
    if (!isKind(value)) throw new TypeError(`${complaint} '${text(value)}' for property '${name}' in: ${text(record)}`);
    return value;
  };
}

// Readers of answers that have no schema. Their failures are plain errors: wrap them in an UnexpectedResponse.
export const getString = accessor((value): value is string => typeof value === 'string', 'not a string');
export const getNumber = accessor((value): value is number => typeof value === 'number', 'not a number');
export const getBoolean = accessor((value): value is boolean => typeof value === 'boolean', 'not a boolean');
export const getObject = accessor(isRecord, 'not an object');
