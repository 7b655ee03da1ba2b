import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import { readStored, writeStored } from '@/core/storage';

const STORAGE_KEY = 'quarnveil:wheel-skip-anim';

/** Whether the result of a spin is shown without the animation. Default: true. */
class WheelSkipAnimSetting {
  enabled = readStored(STORAGE_KEY) !== false;

  constructor() {
    makeFieldsObservable(this, 'enabled');
  }

  setEnabled(enabled: boolean) {
    runInAction(() => (this.enabled = enabled));
    writeStored(STORAGE_KEY, enabled ? null : false);
  }
}

export const wheelSkipAnimSetting = new WheelSkipAnimSetting();
