import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { AuthProvider, ErrorCode } from '@/proto-enums';
import { refuse } from './refusal';

/** Tokens last as long as the process. */
const secret = randomBytes(32);
const sign = (body: string) => createHmac('sha256', secret).update(body).digest('base64url');

/** Stands in for what Apple or Google hand to somebody who has signed in with them. */
export function makeProviderToken(provider: AuthProvider, address: string) {
  const body = Buffer.from(JSON.stringify({ provider, address })).toString('base64url');
  return `${body}.${sign(body)}`;
}

/** Whose account the token speaks for; one that is not ours speaks for nobody. */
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
