/*
 * Transfers the stored settings to the page: classes and styles on the root element and the body,
 * the theme colour of the browser, and the audio service. `useApplyConfig` has a separate effect
 * for each setting, so that a change reapplies just that setting. Visual settings use layout
 * effects, which run before the browser paints, so no frame shows the old look. `useApplyLanguage`
 * is a separate hook because the displayed language comes from the translations and not from the
 * settings.
 */
import { useEffect, useLayoutEffect } from 'react';
import { AudioService, playSound, SoundId } from '@/audio';
import { resolve } from '@/core/container';
import type { LocalConfig } from '@/core/local-config';
import type { TranslationState } from '@/i18n-shared/translation';
import { ONE_HANDED_MODE_CLASS, usesOneHandedLayout } from '@/page/layout-mode';
import { isNative } from '@/platform/native';
import { DARK_THEME_COLOR } from '@/platform/screen';
import { keepJapanesePhrasesTogether } from './keep-phrases';
import { applyTitleFont } from './title-font';

const LIGHT_THEME_COLOR = '#372727';
const root = () => document.documentElement;

/**
 * Reuses an existing tag, so that repeated changes of the mode don't add more tags to the head.
 */
function setThemeColorMeta(color: string) {
  let meta = document.querySelector<HTMLMetaElement>('meta[name="theme-color"]');
  if (!meta) {
    meta = document.createElement('meta');
    meta.name = 'theme-color';
    document.head.append(meta);
  }
  meta.content = color;
}

export function applyColorMode(mode: LocalConfig['ui']['mode']) {
  const dark = mode === 'dark';
  const { classList, style } = root();
  classList.toggle('dark', dark);
  classList.toggle('light', !dark);
  style.colorScheme = dark ? 'dark' : 'light';
  setThemeColorMeta(dark ? DARK_THEME_COLOR : LIGHT_THEME_COLOR);
}

/**
 * The class has the opposite meaning of the parameter. `on` is passed as a forced state, so
 * calling this twice with the same value changes nothing.
 */
export const applyUiAnimation = (on: boolean) => document.body.classList.toggle('no-animations', !on);

function applyTheme(theme: string) {
  const { classList } = root();
  // `classList` is live, so the names are copied into an array before any of them are removed.
  classList.remove(...[...classList].filter((name) => name.startsWith('theme-')));
  classList.add(`theme-${theme}`);
}

/** Browsers play no sound before the first click. */
function startMusic() {
  const play = () => playSound(SoundId.bgmGame);
  if (isNative) return play();
  document.addEventListener('click', play, { once: true });
  return () => document.removeEventListener('click', play);
}

/** `locale` is the language of the displayed texts. The selected language can still be loading. */
export function useApplyLanguage({ locale, dir }: Pick<TranslationState, 'locale' | 'dir'>) {
  useLayoutEffect(() => {
    if (!locale) return;
    Object.assign(root(), { lang: locale, dir });
    applyTitleFont(locale);
    // The returned value becomes the cleanup of the effect, which runs before the next language is
    // applied.
    return keepJapanesePhrasesTogether(locale);
  }, [locale, dir]);
}

export function useApplyConfig({ animation, ui, volume }: LocalConfig) {
  // `toggle` returns a boolean, but React expects an effect to return a cleanup function or
  // nothing. Therefore `void` discards it.
  useLayoutEffect(() => void applyUiAnimation(animation.ui), [animation.ui]);
  useLayoutEffect(() => applyColorMode(ui.mode), [ui.mode]);
  useLayoutEffect(() => applyTheme(ui.theme), [ui.theme]);
  useLayoutEffect(() => root().style.setProperty('--tw-radius', `${ui.radius}rem`), [ui.radius]);
  // The setting is a percentage, and CSS gets a factor: 110 becomes 1.1.
  useLayoutEffect(() => root().style.setProperty('--ui-scale', String(ui.scale / 100)), [ui.scale]);
  useLayoutEffect(
    () => void root().classList.toggle(ONE_HANDED_MODE_CLASS, usesOneHandedLayout(ui.darkMode)),
    [ui.darkMode],
  );
  useEffect(() => resolve(AudioService).setConfig(volume), [volume]);
  useEffect(startMusic, []);
}
