/*
 * Replaces `localStorage` with failing stubs and checks that reading and writing return a fallback
 * instead of throwing.
 */
import { expect, test, vi } from 'vitest';
import { readStored, writeStored } from './storage';

const refuse = () => {
  throw new DOMException('The operation is insecure', 'SecurityError');
};

test.each([
  ['is full', { getItem: () => null, setItem: refuse }],
  ['is blocked', { getItem: refuse, setItem: refuse }],
  ['contains invalid data', { getItem: () => '{broken', setItem: refuse }],
])('returns null and false if storage %s', (_, localStorage) => {
  vi.stubGlobal('localStorage', localStorage);
  // Writes false because null would call `removeItem` instead of `setItem`.
  expect([readStored('key'), writeStored('key', false)]).toEqual([null, false]);
});
