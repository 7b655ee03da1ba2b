import { recordMeta } from './record';

/** A guest signs in with nothing but the device id, so it is a secret as well. */
const SECRET = /password|token|credential|deviceId|^(?:dev)?code$/i;

/** Class name and record, or the name alone when the record carries a secret. */
export function loggable(record: object): [name: string, record?: object] {
  const name = recordMeta(record).class ?? 'unknown';
  const secret = Object.entries(record).some(
    ([field, value]) => typeof value === 'string' && SECRET.test(field),
  );
  return secret ? [name] : [name, record];
}
