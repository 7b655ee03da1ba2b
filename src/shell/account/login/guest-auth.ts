import { resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { Session } from '@/net/session';
import { TokenStore } from '@/net/token-store';
import { deviceId } from '@/platform/device';

export const GUEST_DEVICE_ID_KEY = 'guest-device-id';
const MAX_LENGTH = 64;
const ALLOWED = /^[A-Za-z\d-]+$/;

/** Converts the id of a device to one that the server accepts. Returns null if that's impossible. */
export function normalizeDeviceId(raw: string) {
  const id = raw.trim();
  if (!id) return null;
  if (id.length >= 20 && id.length <= MAX_LENGTH && ALLOWED.test(id)) return id;
  const prefixed = `guest-${id}`;
  if (prefixed.length > MAX_LENGTH) return prefixed.slice(0, MAX_LENGTH);
  return ALLOWED.test(prefixed) ? prefixed : null;
}

/** `crypto.randomUUID` exists only on HTTPS pages. */
const randomId = () =>
  Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) => byte.toString(16).padStart(2, '0')).join(
    '',
  );

/** Fallback if the browser can't store the guest's id. After a reload, the user is then a new guest. */
let unstoredId: string | undefined;

/** Creates the id on first use. Never replace a stored id: the guest would lose their account. */
function storedGuestDeviceId() {
  try {
    const stored = localStorage.getItem(GUEST_DEVICE_ID_KEY);
    if (stored) return stored;
    unstoredId ??= randomId();
    localStorage.setItem(GUEST_DEVICE_ID_KEY, unstoredId);
  } catch (error) {
    logger.warn('The guest id could not be stored', error);
  }
  return (unstoredId ??= randomId());
}

export async function guestDeviceId() {
  const nativeId = await deviceId().catch((error: unknown) =>
    logger.warn('The device id could not be read', error),
  );
  return (nativeId && normalizeDeviceId(nativeId)) || storedGuestDeviceId();
}

export class GuestAuth {
  async auth() {
    if (await resolve(TokenStore).guest(await guestDeviceId())) await resolve(Session).login();
  }
}
