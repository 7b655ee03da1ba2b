/*
 * Tests what `needCode` and `fetchCode` do when code can't be downloaded, with small fakes for the
 * browser's globals. `need` plays one failure to its end on fake timers, and the tests then count
 * the calls of `reload`. The fakes read `answers` and `texts` when they are called, so a test can
 * still change both after `beforeEach`.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { fetchCode, holdDocument, needCode } from './late-code';

const reload = vi.fn();
const lost = vi.fn(() => Promise.reject(new TypeError('Failed to fetch')));
let answers = true;
let texts: object[];

beforeEach(() => {
  vi.useFakeTimers();
  reload.mockClear();
  lost.mockClear();
  answers = true;
  // New for each test, so a reload time stored by one test can't prevent the automatic reload in
  // the next.
  const kept = new Map<string, string>();
  vi.stubGlobal('location', { pathname: '/game', reload });
  vi.stubGlobal('navigator', { onLine: true });
  texts = [];
  vi.stubGlobal('document', { activeElement: null, querySelectorAll: () => texts });
  vi.stubGlobal('fetch', () =>
    answers ? Promise.resolve({ ok: true }) : Promise.reject(new Error('offline')),
  );
  vi.stubGlobal('sessionStorage', {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => kept.set(key, value),
  });
  holdDocument(() => false);
});

async function need(isManual = false) {
  // The expectation is attached before the clock moves, because the promise rejects meanwhile and
  // would have no handler.
  const failed = expect(needCode(() => fetchCode(lost), isManual)).rejects.toThrow('Failed');
  await vi.advanceTimersByTimeAsync(20_000);
  await failed;
}

test('missing code reloads the page once automatically, and whenever the player asks for it', async () => {
  await need();
  // Only 20 seconds have passed on the fake clock, less than the 600 between automatic reloads.
  await need();
  expect(reload).toHaveBeenCalledTimes(1);
  await need(true);
  await need(true);
  expect(reload).toHaveBeenCalledTimes(3);
});

test.each([
  ['a fight is running', true, () => holdDocument(() => true)],
  ["the server can't be reached", true, () => (answers = false)],
  [
    'there is unsent text and the player has not asked for the code',
    false,
    () => texts.push({ value: 'Hi', offsetParent: {} }),
  ],
])("the page doesn't reload if %s", async (_, isManual, begin) => {
  begin();
  await need(isManual);
  expect(reload).not.toHaveBeenCalled();
});

test('downloads nothing without a network, unless the server can be reached anyway', async () => {
  vi.stubGlobal('navigator', { onLine: false });
  answers = false;
  await expect(fetchCode(lost)).rejects.toThrow('away');
  expect(lost).not.toHaveBeenCalled();
  answers = true;
  expect(await fetchCode(async () => 'code')).toBe('code');
});
