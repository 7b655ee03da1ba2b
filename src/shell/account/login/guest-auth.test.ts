/*
 * Tests how a guest's device id is made: normalizeDeviceId with sample inputs, then guestDeviceId
 * with a mocked device module and a fake localStorage that either works or throws.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { logger } from '@/core/logger';
import { GUEST_DEVICE_ID_KEY, guestDeviceId, normalizeDeviceId } from './guest-auth';

/**
 * Hoisted because vi.mock runs before the imports. The mock looks up id at each call, so a test
 * can replace it later.
 */
const device = vi.hoisted(() => ({ id: async (): Promise<string | null> => null }));
vi.mock('@/platform/device', () => ({ deviceId: () => device.id() }));

const uuid = '1b9d6bcd-bbfd-4b2d-9b5d-ab8dfbbd4bed';

// Ids under 20 characters get a prefix of 6; the 70 letters are cut to 58, as 6 + 58 = 64. The
// UUID has 36 characters and stays as it is.
it.each([
  [' abc ', 'guest-abc'],
  ['9774d56d682e549c', 'guest-9774d56d682e549c'],
  [uuid, uuid],
  ['a'.repeat(70), `guest-${'a'.repeat(58)}`],
  ['has a blank', null],
  ['  ', null],
])('converts the device id "%s" to %s', (raw, id) => expect(normalizeDeviceId(raw)).toBe(id));

describe.each(['can', 'cannot'])('if the browser %s store data', (ability) => {
  const kept = new Map<string, string>();
  beforeEach(() => {
    kept.clear();
    vi.spyOn(logger, 'warn').mockImplementation(() => {});
    const refuse = () => {
      throw new Error('blocked');
    };
    vi.stubGlobal('localStorage', {
      getItem: ability === 'can' ? (key: string) => kept.get(key) ?? null : refuse,
      setItem: ability === 'can' ? (key: string, value: string) => kept.set(key, value) : refuse,
    });
  });

  it('a guest keeps the same id, even without a device id', async () => {
    const first = await guestDeviceId();
    // Whether the device gives null or fails, the stored or remembered id must be used.
    device.id = () => Promise.reject(new Error('no such device'));
    expect(await guestDeviceId()).toBe(first);
    expect(first).toMatch(/^[\da-f]{32}$/);
    expect(kept.get(GUEST_DEVICE_ID_KEY)).toBe(ability === 'can' ? first : undefined);
  });
});
