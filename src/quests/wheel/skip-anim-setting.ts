import { runInAction } from 'mobx';
import { observed } from '@/core/observed';

const STORAGE_KEY = 'quarnveil:wheel-skip-anim';

/** Whether the player would rather see at once what was won. */
class WheelSkipAnimSetting {
  enabled = globalThis.localStorage?.getItem(STORAGE_KEY) !== 'false';

  constructor() {
    observed(this, 'enabled');
  }

  setEnabled(enabled: boolean) {
    runInAction(() => (this.enabled = enabled));
    if (enabled) localStorage.removeItem(STORAGE_KEY);
    else localStorage.setItem(STORAGE_KEY, 'false');
  }
}

export const wheelSkipAnimSetting = new WheelSkipAnimSetting();
