import { ErrorCode } from '@/proto-enums';
import { refuse } from './refusal';
import { world } from './world';

const RESEND_MS = 60_000;

/** The local server sends no e-mails: it only logs the codes. */
const codes = new Map<string, string>();

export function sendEmailCode(address = '') {
  const code = String(world().random.between(0, 999_999)).padStart(6, '0');
  codes.set(address, code);
  console.log(`Mail to ${address}: your code is ${code}`);
  return { resendAt: Date.now() + RESEND_MS, code };
}

export const lastEmailCode = (address: string) => codes.get(address);

export function consumeEmailCode(address = '', code = '') {
  if (!code || codes.get(address) !== code) refuse(ErrorCode.EMAIL_VERIFICATION_CODE_INVALID);
  codes.delete(address);
}
