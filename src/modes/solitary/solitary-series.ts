import { runInAction } from 'mobx';
import { battleStore } from '@/battle/battle-store';
import { logger } from '@/core/logger';
import { makeFieldsObservable } from '@/core/observable-fields';
import { sleep } from '@/core/timing';
import { SolitaryService } from './solitary-service';
import { solitaryStore } from './solitary-store';

const PAUSE_SECONDS = 1;
const STEP_SECONDS = 0.1;
const STEP_MS = 100;
/** The automatic fights stop if the enemy has lost no health in this many fights in a row. */
const MAX_FIGHTS_WITHOUT_DAMAGE = 3;
const MIN_DAMAGE = 0.00001;

/**
 * Fights automatically without playback. After a victory, the next enemy follows. If the round limit ends a fight, the
 * hero fights the same enemy again. The fights stop when they no longer reduce the enemy's health.
 */
export class SolitarySeries {
  auto = false;
  /** Seconds until the next fight. */
  countdown = PAUSE_SECONDS;
  private run = 0;

  constructor() {
    makeFieldsObservable(this, 'auto', 'countdown');
  }

  readonly setAuto = (on: boolean) => {
    const run = ++this.run;
    runInAction(() => Object.assign(this, { auto: on, countdown: on ? 0 : PAUSE_SECONDS }));
    if (on)
      this.play(() => run === this.run)
        .catch((error: unknown) => logger.warn('The automatic fights stopped because of an error', error))
        .finally(() => run === this.run && this.setAuto(false));
  };

  private async play(shouldContinue: () => boolean) {
    const { selected } = solitaryStore;
    if (!selected) return;
    battleStore.dispose();
    battleStore.setOptions(SolitaryService.battleOptions(selected.heroId, true));
    let healthChanges: number[] = [];
    const canFight = () => shouldContinue() && (battleStore.hasNext() || this.shouldTryAgain(healthChanges));
    while (canFight()) {
      const before = solitaryStore.mobHealthRatio;
      if (!(await battleStore.options.runNext(true))) return;
      const lost = battleStore.isWinner === false;
      healthChanges = lost
        ? [...healthChanges, solitaryStore.mobHealthRatio - before].slice(-MAX_FIGHTS_WITHOUT_DAMAGE)
        : [];
      await this.pause(canFight);
    }
  }

  private shouldTryAgain(healthChanges: readonly number[]) {
    if (!battleStore.isRoundTimeoutDefeat() || !battleStore.options.hasNext()) return false;
    return (
      healthChanges.length < MAX_FIGHTS_WITHOUT_DAMAGE ||
      healthChanges.reduce((sum, change) => sum + change, 0) < -MIN_DAMAGE
    );
  }

  private async pause(shouldContinue: () => boolean) {
    for (
      let left = PAUSE_SECONDS;
      left > 0 && shouldContinue();
      left = Math.round((left - STEP_SECONDS) * 10) / 10
    ) {
      runInAction(() => (this.countdown = left));
      await sleep(STEP_MS);
    }
    if (shouldContinue()) runInAction(() => (this.countdown = 0));
  }
}
