import { recordMeta } from './record';

/** Fields with secrets. The device id is one, because guests sign in with nothing else. */
const SECRET = /password|token|credential|deviceId|^(?:dev)?code$/i;

/** Returns class name and record for the logger, or only the name if the record contains a secret. */
export function loggable(record: object): [name: string, record?: object] {
  const name = recordMeta(record).class ?? 'unknown';
  const secret = Object.entries(record).some(
    ([field, value]) => typeof value === 'string' && SECRET.test(field),
  );
  return secret ? [name] : [name, record];
}
