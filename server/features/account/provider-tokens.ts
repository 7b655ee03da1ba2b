import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { AuthProvider, ErrorCode } from '@/proto-enums';
import { refuse } from '../../world/refusal';

/** Changes with each start of the server, which invalidates earlier tokens. */
const secret = randomBytes(32);
const sign = (body: string) => createHmac('sha256', secret).update(body).digest('base64url');

/** Creates a token like the one that Apple or Google return after a sign-in, for tests. */
export function makeProviderToken(provider: AuthProvider, address: string) {
  const body = Buffer.from(JSON.stringify({ provider, address })).toString('base64url');
  return `${body}.${sign(body)}`;
}

/** Returns the e-mail address in the token. Refuses tokens that this server hasn't created. */
export function readProviderToken(provider?: AuthProvider | null, token = ''): string {
  const [body = '', signature = ''] = token.split('.');
  const [given, own] = [Buffer.from(signature), Buffer.from(sign(body))];
  if (given.length !== own.length || !timingSafeEqual(given, own)) return refuse(ErrorCode.BAD_CREDENTIAL);
  const said = JSON.parse(Buffer.from(body, 'base64url').toString()) as {
    provider: AuthProvider;
    address: string;
  };
  return said.provider === provider ? said.address : refuse(ErrorCode.BAD_CREDENTIAL);
}
