import { runInAction } from 'mobx';
import { eventBus } from '@/core/event-bus';
import { observed } from '@/core/observed';
import { annotateCmdDeltas } from '@/rules/results/delta-annotator';
import type { WheelSpinResponse } from './messages';
import { wheelSkipAnimSetting } from './skip-anim-setting';
import { WheelService } from './wheel-service';
import { wheelStore } from './wheel-store';

/** The wheel on the screen. */
export interface WheelHandle {
  /** Until the wheel stands still at a place, or is stopped. */
  spin(index: number): Promise<void>;
  stop(): void;
}

/**
 * Spins one after the other. What a spin has won shows when the wheel stands still; until then the stores hold
 * older values, which no other change may meet.
 */
export class WheelTurn {
  spinning = false;
  private wheel: WheelHandle | null = null;
  private hurried = false;
  private running?: Promise<void>;

  constructor() {
    observed(this, 'spinning');
  }

  readonly attach = (wheel: WheelHandle | null) => {
    this.wheel = wheel;
  };

  spin(type: number, multi: boolean) {
    this.running = this.run(type, multi);
    return this.running;
  }

  private async run(type: number, multi: boolean) {
    this.hurried = wheelSkipAnimSetting.enabled;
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
    if (!this.hurried) await this.wheel?.spin(index ?? 0);
    if (!wheelStore.isNewerThan(response)) {
      wheelStore.update(wheel);
      wheelStore.updateQuest(quest);
    }
    // `false`: the dialog shows one row for each prize.
    if (results) await eventBus.emit('cmds', results, 'dialog', false);
  }

  private setSpinning(spinning: boolean) {
    runInAction(() => (this.spinning = spinning));
  }

  /** Stops the wheel. Done when the stores have what was won. */
  async settle() {
    this.hurried = true;
    this.wheel?.stop();
    await this.running;
  }

  /** Makes a change of the coins, prizes or claims that a spin under way may bring as well. */
  async change<T>(change: () => Promise<T>) {
    if (this.spinning) await this.settle();
    return change();
  }
}
