/*
 * Translates between plain JSON data and the values that the CBOR encoder and decoder work with,
 * where an object is a `Map` and a tagged value is a `CborTagged`. Both directions recurse and
 * build new lists and maps, but return binary data as it is.
 */
import { setOwn, type WireMap } from './record';

export class CborTagged {
  constructor(
    readonly tag: number,
    readonly value: unknown,
  ) {}
}

/** Converts JSON data for `cborEncode`: objects become maps. */
export function jsonToCbor(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(jsonToCbor);
  if (value === null || ArrayBuffer.isView(value) || /^(boolean|number|string)$/.test(typeof value))
    return value;
  // Undefined ends up here too, so `{ a: undefined }` is an error instead of an omitted property.
  if (typeof value !== 'object') throw new TypeError(`Unsupported JSON value for CBOR: ${typeof value}`);
  return new Map(Object.entries(value).map(([key, item]) => [key, jsonToCbor(item)]));
}

/** Converts decoded CBOR to JSON data: maps become objects, tags are removed, and undefined becomes null. */
export function cborToJson(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value ?? null;
  if (Array.isArray(value)) return value.map(cborToJson);
  if (value instanceof CborTagged) return cborToJson(value.value);
  if (!(value instanceof Map)) return value;
  const result: WireMap = {};
  for (const [key, item] of value as Map<unknown, unknown>) setOwn(result, cborMapKey(key), cborToJson(item));
  return result;
}

/**
 * The number 5 and the text "5" give the same name.
 */
export function cborMapKey(key: unknown): string {
  if (typeof key === 'string') return key;
  if (Number.isSafeInteger(key)) return String(key);
  throw new TypeError('CBOR map key must be a text string or safe integer');
}
