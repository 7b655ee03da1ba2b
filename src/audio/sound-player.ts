import { Howl, Howler } from 'howler';
import type { VolumeConfig } from '@/core/local-config';
import { logger } from '@/core/logger';
import { SOUND_TABLE, type SoundDef, SoundId, SoundType } from './sound-table';

type Sound = Pick<Howl, 'pause' | 'play' | 'playing' | 'stop' | 'volume'>;

function createHowl({ key, src, type }: SoundDef, volume: number): Sound {
  const warn = (action: string) => (_id: number, error: unknown) =>
    logger.warn(`Can't ${action} the sound ${key}`, error);
  return new Howl({
    src,
    volume,
    html5: false,
    loop: type === SoundType.bgm,
    onloaderror: warn('load'),
    onplayerror: warn('play'),
  });
}

/** Plays one piece of music at a time, and any number of effects. Muted sounds aren't loaded. */
export class SoundPlayer {
  private currentMusic: string = SoundId.bgmGame;
  private readonly sounds = new Map<string, Sound>();

  constructor(
    private volumes: VolumeConfig,
    private readonly create = createHowl,
  ) {
    globalThis.document?.addEventListener('click', () => this.resumeAudio(), true);
  }

  play(key: string, force = false) {
    const def = SOUND_TABLE.get(key);
    if (!def) return;
    if (def.type === SoundType.effect) return this.start(def, force);
    if (key !== this.currentMusic) this.pauseCurrentMusic();
    this.currentMusic = key;
    if (force || !this.sounds.get(key)?.playing()) this.start(def, force);
  }

  isPlaying(key: string) {
    return this.sounds.get(key)?.playing() ?? false;
  }

  setConfig(volumes: VolumeConfig) {
    this.volumes = volumes;
    for (const [key, sound] of this.sounds) sound.volume(this.volumeOf(SOUND_TABLE.get(key)!));
    if (this.isMusicOn()) this.play(this.currentMusic);
    else this.pauseCurrentMusic();
  }

  pauseCurrentMusic() {
    this.sounds.get(this.currentMusic)?.pause();
  }

  resumeCurrentMusic() {
    this.resumeAudio();
    const music = this.sounds.get(this.currentMusic);
    // A second call of `play` would play the same music twice at once.
    if (music && !music.playing() && this.isMusicOn()) music.play();
  }

  /**
   * After an iPhone was locked or its headphones were unplugged, Safari can suspend all sounds until a tap. Howler
   * doesn't notice that: its own `state` stays "running", so it wouldn't resume them.
   */
  private resumeAudio() {
    const { ctx, state } = Howler as typeof Howler & { state: string };
    if (state === 'running' && ctx && ctx.state !== 'running') ctx.resume().catch(() => {});
  }

  private isMusicOn() {
    return this.volumeOf(SOUND_TABLE.get(this.currentMusic)!) > 0;
  }

  private volumeOf({ volumeKey }: SoundDef) {
    return Math.min(Math.max(this.volumes[volumeKey] / 10, 0), 1);
  }

  private start(def: SoundDef, force: boolean) {
    const volume = this.volumeOf(def);
    if (volume === 0) return;
    let sound = this.sounds.get(def.key);
    if (!sound) this.sounds.set(def.key, (sound = this.create(def, volume)));
    if (force || def.type === SoundType.effect) sound.stop();
    sound.volume(volume);
    if (!sound.playing()) sound.play();
  }
}
