// @vitest-environment jsdom
import { type ReactNode, act } from 'react';
import { createRoot } from 'react-dom/client';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { deferred } from '@/core/deferred';
import { I18N_EN_US } from '@/i18n/en-US';
import type { Language } from './languages';

// React reads this global to know that updates are wrapped in `act`; otherwise it logs warnings.
vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);

/** Imports all modules again, as after a restart of the game. */
const importAgain = async () => {
  // The loading code remembers its state in modules, so each test needs new ones. Tests must go
  // through `texts`, because a static import would refer to an older copy.
  vi.resetModules();
  (await import('@/core/logger')).logger.setLevel();
  return { ...(await import('.')), ...(await import('@/core/local-config')) };
};
let texts: Awaited<ReturnType<typeof importAgain>>;
beforeEach(async () => {
  texts = await importAgain();
});
afterEach(() => vi.useRealTimers());

/**
 * Each language loads the English table from memory unless `loads` replaces a function. The
 * locale, not the texts, therefore tells which language was chosen.
 */
const language = (locale: string, loads: Partial<Language> = {}): Language => ({
  ...texts.resolveLanguage(locale),
  loadStartTexts: async () => I18N_EN_US,
  loadGameTexts: async () => I18N_EN_US,
  ...loads,
});

describe('loading', () => {
  // German starts first but is held back until French is ready. Its promise then resolves with the
  // French state instead of replacing it.
  it('uses the language that was selected last, even if another one finishes loading later', async () => {
    const slow = deferred<typeof I18N_EN_US>();
    const german = texts.loadTranslation(language('de', { loadStartTexts: () => slow.promise }));
    const french = texts.loadTranslation(language('fr'));
    await french;
    slow.resolve(I18N_EN_US);
    expect((await german).locale).toBe('fr-FR');
    expect(texts.currentTranslation.intl.locale).toBe('fr-FR');
  });

  it("retries, then uses English, and fails only if English can't be loaded", async () => {
    vi.useFakeTimers();
    const broken = vi.fn(() => Promise.reject(new Error('offline')));
    const german = language('de', { loadStartTexts: broken });
    const loading = texts.loadTranslation(german);
    // Skips the waiting times between attempts. The count of 4 stands for the first attempt and
    // three retries.
    await vi.advanceTimersByTimeAsync(10_000);
    vi.useRealTimers();
    expect((await loading).locale).toBe('en-US');
    expect(broken).toHaveBeenCalledTimes(4);
    // German could load now, but a normal call still gives English after the failure. Passing
    // `true` tries German again.
    german.loadStartTexts = async () => I18N_EN_US;
    expect((await texts.loadTranslation(german)).locale).toBe('en-US');
    expect((await texts.loadTranslation(german, true)).locale).toBe('de-DE');

    // English was loaded above, so only new modules can show what happens without it.
    texts = await importAgain();
    vi.useFakeTimers();
    const english = language('en', { loadStartTexts: broken });
    // The expectation is attached before time advances, so the rejection already has a handler
    // when it occurs.
    const failing = expect(texts.loadTranslation(english)).rejects.toThrow('offline');
    await vi.advanceTimersByTimeAsync(10_000);
    await failing;
    expect((await texts.loadTranslation(language('en'))).locale).toBe('en-US');
  });
});

describe('a screen', () => {
  let host: HTMLElement;
  // Renders into the same root when called again within a test, so that components keep their
  // state, as they do when a player changes the language.
  const show = async (children: ReactNode, locale = '') => {
    const config = { ...texts.createDefaultLocalConfig(), locale };
    host ??= document.createElement('div');
    root ??= createRoot(host);
    await act(async () =>
      root!.render(
        <texts.ConfigContext value={{ config, setConfig: () => {} }}>
          <texts.TranslationProvider>{children}</texts.TranslationProvider>
        </texts.ConfigContext>,
      ),
    );
    // Waits inside `act`, so that updates caused by the texts are rendered before the content is
    // read.
    await act(async () => texts.gameTextsReady());
    return host.textContent;
  };
  let root: ReturnType<typeof createRoot> | undefined;
  beforeEach(() => (root = undefined));

  it('changes all its texts at once when another language has loaded', async () => {
    function Screen() {
      const { t, dir, locale } = texts.useTranslation();
      return locale ? `${dir} ${texts.toPlainText(t.tpl.days(1234))}` : 'loading';
    }
    expect(await show(<Screen />, 'en-US')).toBe('ltr 1,234 days');
    await show(<Screen />, 'ar-SA');
    // Waits until Arabic has loaded and lets React apply it. Direction and number format must then
    // have changed together.
    await act(async () => void (await texts.loadTranslation(texts.resolveLanguage('ar'))));
    expect(host.textContent).toMatch(/^rtl 1.234 /);
  });

  // The game texts arrive separately from the start texts. Until they do, reading `cfg` throws
  // instead of giving an empty name.
  it('can use the names of heroes after `gameTextsReady`', async () => {
    const names = deferred<typeof I18N_EN_US>();
    await texts.loadTranslation(language('en', { loadGameTexts: () => names.promise }));
    expect(() => texts.currentTranslation.t.cfg).toThrow();
    names.resolve(I18N_EN_US);
    await texts.gameTextsReady();
    expect(texts.currentTranslation.t('cfg.heroBase.6202')).toBe('Celeste');
  });

  it('displays a tag as plain text if its component fails', async () => {
    // React reports the caught error on the console, which would clutter the output.
    vi.spyOn(console, 'error').mockImplementation(() => {});
    // The two tags fail in different places: `PlayerMention` throws while React renders it, and
    // `[skill:x]` throws before an element exists. Both must leave the rest of the sentence
    // intact.
    texts.registerRichText({
      PlayerMention: () => {
        throw new Error('broken');
      },
    });
    texts.setTranslation(I18N_EN_US);
    expect(await show(<texts.RichText tpl="Hi [at:7], [skill:x]!" />)).toBe('Hi [at:7], [skill:x]!');
  });
});
