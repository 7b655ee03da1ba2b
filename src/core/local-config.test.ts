// @vitest-environment jsdom
import { afterEach, describe, expect, it, vi } from 'vitest';
import {
  DEFAULT_LOCAL_CONFIG,
  deviceAnimationDefaults,
  loadLocalConfig,
  mergeLocalConfig,
  storeLocalConfig,
} from './local-config';
import { logger } from './logger';

/**
 * Stores the record as it is, so it can be partial or have fields that `LocalConfig` lacks.
 */
const store = (record: unknown) => localStorage.setItem('local-config', JSON.stringify(record));

afterEach(() => {
  // Also removes the `setItem` spy if a test fails before its own `mockRestore`.
  vi.restoreAllMocks();
  localStorage.clear();
});

it('disables animations on old devices', () => {
  expect(deviceAnimationDefaults(true)).toEqual({ battleScene: false, page: 'off', ui: false });
});

describe('loading', () => {
  it('adds missing settings and keeps unknown ones', () => {
    store({
      ui: { darkMode: true, rockBackground: true },
      locale: '',
      animation: { page: null },
      later: [1],
    });
    // The empty `locale` and the null `page` count as missing, and `mode` follows from `darkMode`.
    expect(loadLocalConfig()).toEqual({
      ...DEFAULT_LOCAL_CONFIG,
      ui: { ...DEFAULT_LOCAL_CONFIG.ui, darkMode: true, mode: 'dark', rockBackground: true },
      later: [1],
    });
  });

  // `{broken` fails in `JSON.parse`. `null` parses, but then the merge throws when it reads
  // `patch.ui`.
  it.each(['{broken', 'null'])('returns the defaults for %s', (text) => {
    localStorage.setItem('local-config', text);
    expect(loadLocalConfig()).toEqual(DEFAULT_LOCAL_CONFIG);
  });
});

it('changes only the settings in the patch', () => {
  const base = mergeLocalConfig(DEFAULT_LOCAL_CONFIG, { locale: 'de-DE', ui: { radius: 1, scale: 80 } });
  // The patch can't set `mode` on its own: `darkMode` is still false, so it stays "light".
  const { locale, ui } = mergeLocalConfig(base, { locale: '', ui: { theme: 'rose', mode: 'dark' } });
  expect(locale).toBe('de-DE');
  expect(ui).toEqual({ ...base.ui, theme: 'rose', mode: 'light' });
});

it('keeps settings in memory while they cannot be saved', () => {
  const changed = mergeLocalConfig(DEFAULT_LOCAL_CONFIG, { battleSpeed: 3 });
  const refuse = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('full', 'QuotaExceededError');
  });
  vi.spyOn(logger, 'warn').mockImplementation(() => {});
  storeLocalConfig('local-config', changed);
  // This 3 comes from the `unsaved` map, as nothing has reached `localStorage`.
  expect(loadLocalConfig().battleSpeed).toBe(3);
  refuse.mockRestore();
  // A successful save must also drop the entry in `unsaved`, or the old 3 would hide the stored 2.
  storeLocalConfig('local-config', { ...changed, battleSpeed: 2 });
  expect(JSON.parse(localStorage.getItem('local-config')!).battleSpeed).toBe(2);
  expect(loadLocalConfig().battleSpeed).toBe(2);
});
