/*
 * Asks the API host for the verification code of an e-mail address, in development and local
 * environments only. Elsewhere, or without a user id, it returns undefined before sending a
 * request.
 */
import { resolve } from '@/core/container';
import { EnvConfig } from '@/core/env-config';
import { authState } from '@/net/auth-state';
import { fetchWithTimeout } from '@/net/fetch-with-timeout';
import { HostManager } from '@/net/host-manager';

const TIMEOUT_MS = 5000;

/** Development servers don't send e-mails. They return the code on request. */
export async function fetchDevEmailCode(purpose: 'bind', email: string): Promise<string | undefined> {
  if (!EnvConfig.isDev() && !EnvConfig.isLocal()) return undefined;
  const { userId } = authState;
  if (!userId) return undefined;
  try {
    const url = `${await resolve(HostManager).getApiUrl()}/api/dev/email-verification-code`;
    const query = new URLSearchParams({ email, purpose, userId });
    const body = await fetchWithTimeout(TIMEOUT_MS, `${url}?${query}`, {}, (response) => response.text());
    // Anything but exactly six digits gives undefined, without the fallback below: that's for a
    // URL lookup or request that throws.
    return /^\d{6}$/.test(body) ? body : undefined;
  } catch {
    return EnvConfig.devEmailVerificationCode();
  }
}
