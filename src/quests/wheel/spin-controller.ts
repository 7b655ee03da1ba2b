import { runInAction } from 'mobx';
import { eventBus } from '@/core/event-bus';
import { makeFieldsObservable } from '@/core/observable-fields';
import { annotateCmdDeltas } from '@/rules/results/delta-annotator';
import type { WheelSpinResponse } from './messages';
import { wheelSkipAnimSetting } from './skip-anim-setting';
import { WheelService } from './wheel-service';
import { wheelStore } from './wheel-store';

export interface WheelHandle {
  /** Resolves when the wheel has stopped at the prize, or after `stop`. */
  spin(index: number): Promise<void>;
  stop(): void;
}

/** Spins a wheel and applies the prizes after the animation. */
export class SpinController {
  spinning = false;
  private wheel: WheelHandle | null = null;
  private skipAnimation = false;
  private running?: Promise<void>;

  constructor() {
    makeFieldsObservable(this, 'spinning');
  }

  readonly attach = (wheel: WheelHandle | null) => {
    this.wheel = wheel;
  };

  spin(type: number, multi: boolean) {
    this.running = this.run(type, multi);
    return this.running;
  }

  private async run(type: number, multi: boolean) {
    this.skipAnimation = wheelSkipAnimSetting.enabled;
    this.setSpinning(true);
    try {
      await WheelService.spin(type, multi, (response) => this.show(response));
    } finally {
      this.setSpinning(false);
    }
  }

  private async show(response: WheelSpinResponse) {
    const { index, wheel, quest, results } = response;
    annotateCmdDeltas(results?.results);
    if (!this.skipAnimation) await this.wheel?.spin(index ?? 0);
    if (!wheelStore.hasReloadedSince(response)) {
      wheelStore.update(wheel);
      wheelStore.updateQuest(quest);
    }
    // `false` shows each prize in its own row.
    if (results) await eventBus.emit('cmds', results, 'dialog', false);
  }

  private setSpinning(spinning: boolean) {
    runInAction(() => (this.spinning = spinning));
  }

  /** Finishes a running spin without its animation. Resolves when the prizes have been applied. */
  async settle() {
    // If no spin is running, don't stop the wheel: it swings while it waits for the player.
    if (!this.spinning) return;
    this.skipAnimation = true;
    this.wheel?.stop();
    await this.running;
  }

  /** Finishes a running spin first. Use this for all changes to coins, prizes and claims. */
  async change<T>(change: () => Promise<T>) {
    await this.settle();
    return change();
  }
}
