import { recordMeta } from './record';

/** Names of fields with secrets. The device id is a secret because guests can sign in with it alone. */
const SECRET = /password|token|credential|deviceId|^(?:dev)?code$/i;

/** Returns class name and record for the logger, or only the name if the record contains a secret. */
export function toLogArguments(record: object): [name: string, record?: object] {
  const name = recordMeta(record).class ?? 'unknown';
  const secret = Object.entries(record).some(
    ([field, value]) => typeof value === 'string' && SECRET.test(field),
  );
  return secret ? [name] : [name, record];
}
