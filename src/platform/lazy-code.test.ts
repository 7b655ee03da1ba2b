/*
 * Checks when `loadRequiredCode` reloads the page after a failed import, and when `importCode`
 * doesn't even start one. The tests set up a situation through the fake globals, and `load` lets
 * an import fail until all waiting is over. The mocks and variables are shared between the tests,
 * so `beforeEach` has to reset them.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { importCode, blockReloadWhile, loadRequiredCode } from './lazy-code';

const reload = vi.fn();
const failedImport = vi.fn(() => Promise.reject(new TypeError('Failed to fetch')));
let isServerReachable = true;
let texts: object[];

beforeEach(() => {
  vi.useFakeTimers();
  reload.mockClear();
  failedImport.mockClear();
  isServerReachable = true;
  const stored = new Map<string, string>();
  vi.stubGlobal('location', { pathname: '/game', reload });
  vi.stubGlobal('navigator', { onLine: true });
  texts = [];
  vi.stubGlobal('document', { activeElement: null, querySelectorAll: () => texts });
  vi.stubGlobal('fetch', () =>
    isServerReachable ? Promise.resolve({ ok: true }) : Promise.reject(new Error('offline')),
  );
  vi.stubGlobal('sessionStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => stored.set(key, value),
  });
  // The module keeps this callback in a variable, so a block set by one test would last into the
  // next.
  blockReloadWhile(() => false);
});

async function load(isManual = false) {
  const failed = expect(loadRequiredCode(() => importCode(failedImport), isManual)).rejects.toThrow('Failed');
  // Covers the wait of 50 ms after each of the two failed imports, and the 10 seconds after
  // `location.reload`.
  await vi.advanceTimersByTimeAsync(20_000);
  await failed;
}

test('reloads the page for missing code: only once automatically, but after each tap on "Retry"', async () => {
  await load();
  await load();
  expect(reload).toHaveBeenCalledTimes(1);
  await load(true);
  await load(true);
  expect(reload).toHaveBeenCalledTimes(3);
});

test.each([
  ['a fight is running', true, () => blockReloadWhile(() => true)],
  ["the server can't be reached", true, () => (isServerReachable = false)],
  [
    'there is unsent text and the player hasn\'t tapped "Retry"',
    false,
    () => texts.push({ value: 'Hi', offsetParent: {} }),
  ],
])("the page doesn't reload if %s", async (_, isManual, begin) => {
  begin();
  await load(isManual);
  expect(reload).not.toHaveBeenCalled();
});

test('downloads no code if the browser is offline, unless the server can be reached anyway', async () => {
  vi.stubGlobal('navigator', { onLine: false });
  isServerReachable = false;
  await expect(importCode(failedImport)).rejects.toThrow('offline');
  expect(failedImport).not.toHaveBeenCalled();
  // `onLine` is still false here, so the import starts only because the server answers the ping.
  isServerReachable = true;
  expect(await importCode(async () => 'code')).toBe('code');
});
