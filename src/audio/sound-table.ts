/*
 * Maps the path of a sound to its URL, its type and the volume setting it follows. The path is
 * both the map key and the end of the URL, and `SoundPlayer.play` silently ignores a path that has
 * no entry here.
 */
import type { VolumeConfig } from '@/core/local-config';

/** Paths of the named sounds within `public/assets/sounds`. */
export const SoundId = {
  bgmBattle: 'music/bgm-battle.mp3',
  bgmGame: 'music/bgm-main.mp3',
  effButton: 'effect/button.mp3',
  effClick: 'effect/click.mp3',
  effClickTab: 'effect/click-tab.mp3',
  effOpenDialog: 'effect/open-dialog.mp3',
  effPageTransition: 'effect/page-transition.mp3',
  effRewards: 'effect/rewards.mp3',
  effUpgrade: 'effect/upgrade.mp3',
  effWin: 'effect/win.mp3',
  effLose: 'effect/lose.mp3',
  effToast: 'effect/toast.mp3',
} as const;

export enum SoundType {
  bgm,
  effect,
}

export interface SoundDef {
  key: string;
  src: string;
  type: SoundType;
  volumeKey: keyof VolumeConfig;
}

const SKILL_SOUNDS = Array.from({ length: 50 }, (_, i) => `skill/${String(i + 1).padStart(2, '0')}.mp3`);

/**
 * Only the exceptions: a named sound without an entry here follows `effectGame`.
 */
const volumes: Partial<Record<string, keyof VolumeConfig>> = {
  [SoundId.bgmBattle]: 'bgmBattle',
  [SoundId.bgmGame]: 'bgmGame',
  [SoundId.effWin]: 'effectBattle',
  [SoundId.effLose]: 'effectBattle',
};

/**
 * The folder decides the type: `music/bgm-main.mp3` becomes looping music, and a path under
 * `effect/` or `skill/` becomes an effect.
 */
function define(key: string, volumeKey: keyof VolumeConfig): [string, SoundDef] {
  const type = key.startsWith('music/') ? SoundType.bgm : SoundType.effect;
  return [key, { key, src: `/assets/sounds/${key}`, type, volumeKey }];
}

export const SOUND_TABLE: ReadonlyMap<string, SoundDef> = new Map([
  ...SKILL_SOUNDS.map((key) => define(key, 'effectBattle')),
  ...Object.values(SoundId).map((key) => define(key, volumes[key] ?? 'effectGame')),
]);
