import { AudioService } from '@/audio';
import { resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { onAppActiveChange } from '@/platform/app-state';
import { keepAwake, applyStatusBar } from '@/platform/screen';

const warn = (error: unknown) => logger.warn('A call to the native app failed', error);

/** Keeps the screen on and plays music only while the app is in the foreground. */
export function followAppActivity() {
  keepAwake(true).catch(warn);
  return onAppActiveChange((active) => {
    const audio = resolve(AudioService);
    keepAwake(active).catch(warn);
    if (!active) return audio.pauseCurrentMusic();
    audio.resumeCurrentMusic();
    applyStatusBar().catch(warn);
  });
}
