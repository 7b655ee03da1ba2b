import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { AuthProvider, ErrorCode } from '@/proto-enums';
import { refuse } from '../../world/refusal';

/** Tokens last as long as the process. */
const secret = randomBytes(32);
const sign = (body: string) => createHmac('sha256', secret).update(body).digest('base64url');

/** Stands in for the token that Apple or Google give to a user who has signed in with them. */
export function makeProviderToken(provider: AuthProvider, address: string) {
  const body = Buffer.from(JSON.stringify({ provider, address })).toString('base64url');
  return `${body}.${sign(body)}`;
}

/** The account that a token stands for; none for a token that is not ours. */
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
