import { ErrorCode } from '@/proto-enums';
import { refuse } from './refusal';
import { world } from './world';

const RESEND_MS = 60_000;

/** Codes that a real server would mail. They are shown here and last as long as the process. */
const codes = new Map<string, string>();

export function sendEmailCode(address = '') {
  const code = String(world().random.between(0, 999_999)).padStart(6, '0');
  codes.set(address, code);
  console.log(`Mail to ${address}: your code is ${code}`);
  return { resendAt: Date.now() + RESEND_MS, code };
}

export const lastEmailCode = (address: string) => codes.get(address);

/** A code serves once. */
export function checkEmailCode(address = '', code = '') {
  if (!code || codes.get(address) !== code) refuse(ErrorCode.EMAIL_VERIFICATION_CODE_INVALID);
  codes.delete(address);
}
