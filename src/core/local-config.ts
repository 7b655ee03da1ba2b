import { createContext, useContext } from 'react';
import { isLegacyDevice, prefersLessMotion } from './device-class';
import { logger } from './logger';
import type { ThemeName } from './theme-colors';

/** "ios" slides, "md" fades, "auto" uses the animation of the device's platform. */
export type PageAnimation = 'off' | 'auto' | 'ios' | 'md';

/** The user's settings on this device. */
export interface LocalConfig {
  /** Whether auto-walk continues past tiles where a quest can be accepted. */
  adventure: { ignoreAutoWalkAcceptableQuest: boolean };
  /** Which animations are on. Fighters in a battle aren't affected: they only check `prefersLessMotion()`. */
  animation: {
    /** Decorations on the battle page, such as sparks. */
    battleScene: boolean;
    /** Transitions between pages. */
    page: PageAnimation;
    /**
     * Animates buttons, dialogs and other controls. If false, `body` has the class `no-animations`, which turns off all
     * CSS animations.
     */
    ui: boolean;
  };
  battleSpeed: number;
  /** Unused, but part of the stored settings. */
  i18nFab: boolean;
  /** Empty until the first start detects a language. */
  locale: string;
  ui: {
    /** Plain dark pages instead of background images. */
    darkMode: boolean;
    /** Percent. */
    homeBrightness: number;
    /** Derived from `darkMode`. */
    mode: 'light' | 'dark';
    /** In rem. */
    radius: number;
    /** Percent. */
    scale: number;
    theme: ThemeName;
  };
  volume: VolumeConfig;
}

/** Each volume is a number from 0 (mute) to 10. */
export interface VolumeConfig {
  bgmGame: number;
  effectGame: number;
  bgmBattle: number;
  effectBattle: number;
}

export type LocalConfigPatch = {
  [K in keyof LocalConfig]?: LocalConfig[K] extends object ? Partial<LocalConfig[K]> : LocalConfig[K];
};

export const LOCAL_CONFIG_KEY = 'local-config';

export const MUTED_VOLUMES: VolumeConfig = { bgmGame: 0, effectGame: 0, bgmBattle: 0, effectBattle: 0 };

export const deviceAnimationDefaults = (
  reduceMotion = isLegacyDevice || prefersLessMotion(),
): LocalConfig['animation'] =>
  reduceMotion
    ? { battleScene: false, page: 'off', ui: false }
    : { battleScene: true, page: 'auto', ui: true };

export const createDefaultLocalConfig = (): LocalConfig => ({
  adventure: { ignoreAutoWalkAcceptableQuest: false },
  animation: deviceAnimationDefaults(),
  battleSpeed: 1,
  i18nFab: false,
  locale: '',
  ui: { darkMode: false, homeBrightness: 90, mode: 'light', radius: 0.5, scale: 100, theme: 'cyan' },
  volume: { bgmGame: 5, effectGame: 5, bgmBattle: 5, effectBattle: 5 },
});

export const DEFAULT_LOCAL_CONFIG = createDefaultLocalConfig();

/** Keeps unknown fields, because an older or newer version of the game may need them. */
export function mergeLocalConfig(base: LocalConfig, patch: LocalConfigPatch): LocalConfig {
  const animation = deviceAnimationDefaults();
  const darkMode = patch.ui?.darkMode ?? base.ui.darkMode ?? false;
  return {
    ...base,
    ...patch,
    adventure: { ...DEFAULT_LOCAL_CONFIG.adventure, ...base.adventure, ...patch.adventure },
    animation: {
      battleScene: patch.animation?.battleScene ?? base.animation?.battleScene ?? animation.battleScene,
      page: patch.animation?.page ?? base.animation?.page ?? animation.page,
      ui: patch.animation?.ui ?? base.animation?.ui ?? animation.ui,
    },
    locale: patch.locale || base.locale,
    ui: { ...base.ui, ...patch.ui, darkMode, mode: darkMode ? 'dark' : 'light' },
    volume: { ...base.volume, ...patch.volume },
  };
}

/** Settings that couldn't be saved. They apply until the page is closed. */
const unsaved = new Map<string, LocalConfig>();

/** Returns null if storage can't be read or holds invalid data. */
export function readStoredConfig(storageKey: string): LocalConfig | null {
  const kept = unsaved.get(storageKey);
  if (kept) return kept;
  try {
    const stored = JSON.parse(localStorage.getItem(storageKey) ?? '{}') as LocalConfigPatch;
    return mergeLocalConfig(createDefaultLocalConfig(), stored);
  } catch {
    return null;
  }
}

/** For code outside React components. Components use `useConfig`. */
export const loadLocalConfig = (storageKey = LOCAL_CONFIG_KEY) =>
  readStoredConfig(storageKey) ?? createDefaultLocalConfig();

export function storeLocalConfig(storageKey: string, config: LocalConfig) {
  try {
    localStorage.setItem(storageKey, JSON.stringify(config));
    unsaved.delete(storageKey);
  } catch (error) {
    unsaved.set(storageKey, config);
    logger.warn('The settings could not be stored', error);
  }
}

interface ConfigAccess {
  config: LocalConfig;
  setConfig(patch: LocalConfigPatch): void;
}

export const ConfigContext = createContext<ConfigAccess>({
  config: DEFAULT_LOCAL_CONFIG,
  setConfig: () => {},
});

export const useConfig = () => useContext(ConfigContext);
