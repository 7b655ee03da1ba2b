import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { AuthProvider, ErrorCode } from '@/proto-enums';
import { refuse } from '../../world/refusal';

/** Provider tokens are only valid until the server restarts. */
const secret = randomBytes(32);
const sign = (body: string) => createHmac('sha256', secret).update(body).digest('base64url');

/** Creates a token like those of Apple and Google, for tests. */
export function makeProviderToken(provider: AuthProvider, address: string) {
  const body = Buffer.from(JSON.stringify({ provider, address })).toString('base64url');
  return `${body}.${sign(body)}`;
}

/** Returns the e-mail address in the token. Refuses the request if the token is invalid. */
export function readProviderToken(provider?: AuthProvider | null, token = ''): string {
  const [body = '', signature = ''] = token.split('.');
  const [received, expected] = [Buffer.from(signature), Buffer.from(sign(body))];
  if (received.length !== expected.length || !timingSafeEqual(received, expected))
    return refuse(ErrorCode.BAD_CREDENTIAL);
  const content = JSON.parse(Buffer.from(body, 'base64url').toString()) as {
    provider: AuthProvider;
    address: string;
  };
  return content.provider === provider ? content.address : refuse(ErrorCode.BAD_CREDENTIAL);
}
