import { resolve } from '@/core/container';
import { DEFAULT_LOCAL_CONFIG, type VolumeConfig } from '@/core/local-config';
import { logger } from '@/core/logger';
import { isNative } from '@/platform/native';
import type { SoundPlayer } from './sound-player';

/**
 * Browsers don't play sounds before the user has interacted with the page. Until then, the sound player isn't loaded.
 */
const canPlay = () => isNative || (navigator.userActivation?.hasBeenActive ?? true);

/** Plays sounds. The sound player is only loaded when the first sound is played. */
export class AudioService {
  private volumes = DEFAULT_LOCAL_CONFIG.volume;
  private player?: SoundPlayer;
  private loading?: Promise<SoundPlayer>;

  play(key: string, force = false) {
    if (this.player) return this.player.play(key, force);
    if (!canPlay()) return;
    this.load().then(
      (player) => player.play(key, force),
      (error: unknown) => logger.warn("Can't load the sound player", error),
    );
  }

  playUnlessPlaying(key: string) {
    if (!this.player?.isPlaying(key)) this.play(key);
  }

  setConfig(volumes: VolumeConfig) {
    this.volumes = volumes;
    this.player?.setConfig(volumes);
  }

  pauseCurrentMusic() {
    this.player?.pauseCurrentMusic();
  }

  resumeCurrentMusic() {
    this.player?.resumeCurrentMusic();
  }

  private load() {
    return (this.loading ??= import('./sound-player').then(
      ({ SoundPlayer }) => (this.player = new SoundPlayer(this.volumes)),
      (error: unknown) => {
        this.loading = undefined;
        throw error;
      },
    ));
  }
}

export const playSoundUnlessPlaying = (key: string) => resolve(AudioService).playUnlessPlaying(key);
export const playSound = (key: string, force?: boolean) => resolve(AudioService).play(key, force);
