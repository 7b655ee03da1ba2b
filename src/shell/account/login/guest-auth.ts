import { resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { Session } from '@/net/session';
import { TokenStore } from '@/net/token-store';
import { deviceId } from '@/platform/device';

export const GUEST_DEVICE_ID_KEY = 'guest-device-id';
const MAX_LENGTH = 64;
const ALLOWED = /^[A-Za-z\d-]+$/;

/** What the device calls itself, as the server takes it; nothing when it can't be made to fit. */
export function normalizeDeviceId(raw: string) {
  const id = raw.trim();
  if (!id) return null;
  if (id.length >= 20 && id.length <= MAX_LENGTH && ALLOWED.test(id)) return id;
  const prefixed = `guest-${id}`;
  if (prefixed.length > MAX_LENGTH) return prefixed.slice(0, MAX_LENGTH);
  return ALLOWED.test(prefixed) ? prefixed : null;
}

/** Browsers offer their own unique ids to secure pages only. */
const randomId = () =>
  Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) => byte.toString(16).padStart(2, '0')).join(
    '',
  );

/** Where the browser keeps nothing, the guest lasts as long as the page. */
let unstored: string | undefined;

/** The account of a guest hangs on this id, so it is never changed. */
function storedGuestDeviceId() {
  try {
    const stored = localStorage.getItem(GUEST_DEVICE_ID_KEY);
    if (stored) return stored;
    unstored ??= randomId();
    localStorage.setItem(GUEST_DEVICE_ID_KEY, unstored);
  } catch (error) {
    logger.warn('The guest could not be stored', error);
  }
  return (unstored ??= randomId());
}

export async function guestDeviceId() {
  const own = await deviceId().catch((error: unknown) => logger.warn('The device has no id', error));
  return (own && normalizeDeviceId(own)) || storedGuestDeviceId();
}

export class GuestAuth {
  async auth() {
    if (await resolve(TokenStore).guest(await guestDeviceId())) await resolve(Session).login();
  }
}
