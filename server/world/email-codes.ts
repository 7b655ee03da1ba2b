/*
 * Keeps the latest code for each address in memory. Sending again replaces the earlier code, and
 * consuming one deletes it, so a code works once. Codes aren't saved with the world, so a restart
 * forgets them.
 */
import { ErrorCode } from '@/proto-enums';
import { refuse } from './refusal';
import { world } from './world';

const RESEND_MS = 60_000;

const codeByAddress = new Map<string, string>();

/** Logs the code instead of sending it, because the local server can't send e-mails. */
export function sendEmailCode(address = '') {
  // The padding keeps six digits: 42 becomes 000042.
  const code = String(world().random.between(0, 999_999)).padStart(6, '0');
  codeByAddress.set(address, code);
  console.log(`Mail to ${address}: your code is ${code}`);
  return { resendAt: Date.now() + RESEND_MS, code };
}

export const lastEmailCode = (address: string) => codeByAddress.get(address);

export function consumeEmailCode(address = '', code = '') {
  if (!code || codeByAddress.get(address) !== code) refuse(ErrorCode.EMAIL_VERIFICATION_CODE_INVALID);
  codeByAddress.delete(address);
}
