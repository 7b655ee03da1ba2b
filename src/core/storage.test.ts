import { expect, test, vi } from 'vitest';
import { readStored, writeStored } from './storage';

const refuse = () => {
  throw new DOMException('The operation is insecure', 'SecurityError');
};

test.each([
  ['is full', { getItem: () => null, setItem: refuse }],
  ['is closed to the page', { getItem: refuse, setItem: refuse }],
  ['holds broken data', { getItem: () => '{broken', setItem: refuse }],
])('a storage that %s breaks nothing', (_, localStorage) => {
  vi.stubGlobal('localStorage', localStorage);
  expect([readStored('key'), writeStored('key', false)]).toEqual([null, false]);
});
