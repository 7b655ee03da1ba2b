import { runInAction } from 'mobx';
import { battleStore } from '@/battle/battle-store';
import { logger } from '@/core/logger';
import { observed } from '@/core/observed';
import { sleep } from '@/core/timing';
import { SolitaryService } from './solitary-service';
import { solitaryStore } from './solitary-store';

const PAUSE_S = 1;
const STEP_S = 0.1;
const STEP_MS = 100;
/** The series stops if the enemy has lost no health in this many undecided fights. */
const TREND_SIZE = 3;
const LEAST_HARM = 0.00001;

/**
 * Fights automatically with the selected hero and skips the playback. It continues after victories, and after timeouts
 * as long as the enemy loses health. It stops if a request fails.
 */
export class SolitarySeries {
  auto = false;
  /** Seconds until the next fight. */
  countdown = PAUSE_S;
  private run = 0;

  constructor() {
    observed(this, 'auto', 'countdown');
  }

  readonly setAuto = (on: boolean) => {
    const run = ++this.run;
    runInAction(() => Object.assign(this, { auto: on, countdown: on ? 0 : PAUSE_S }));
    if (on)
      this.play(() => run === this.run)
        .catch((error: unknown) => logger.warn('The next fight did not start', error))
        .finally(() => run === this.run && this.setAuto(false));
  };

  private async play(goesOn: () => boolean) {
    const { selected } = solitaryStore;
    if (!selected) return;
    battleStore.dispose();
    battleStore.setOptions(SolitaryService.battleOptions(selected.heroId, true));
    let trend: number[] = [];
    // The player may select another hero between two fights.
    const mayFight = () => goesOn() && (battleStore.hasNext() || this.isWorthAnother(trend));
    while (mayFight()) {
      const before = solitaryStore.mobHealthRatio;
      if (!(await battleStore.options.runNext(true))) return;
      const lost = battleStore.isWinner === false;
      trend = lost ? [...trend, solitaryStore.mobHealthRatio - before].slice(-TREND_SIZE) : [];
      await this.pause(mayFight);
    }
  }

  private isWorthAnother(trend: readonly number[]) {
    if (!battleStore.isRoundTimeoutDefeat() || !battleStore.options.hasNext()) return false;
    return trend.length < TREND_SIZE || trend.reduce((sum, change) => sum + change, 0) < -LEAST_HARM;
  }

  private async pause(goesOn: () => boolean) {
    for (let left = PAUSE_S; left > 0 && goesOn(); left = Math.round((left - STEP_S) * 10) / 10) {
      runInAction(() => (this.countdown = left));
      await sleep(STEP_MS);
    }
    if (goesOn()) runInAction(() => (this.countdown = 0));
  }
}
