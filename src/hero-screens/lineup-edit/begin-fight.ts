import { runInAction } from 'mobx';
import { skipBattleOption } from '@/battle/skip-battle/skip-battle-option';
import { observed } from '@/core/observed';
import type { LineupType } from '@/proto-enums';
import { openLineupEditor } from './open-lineup-editor';

/** Of all challenges on a screen the player takes up one at a time. */
class Challenges {
  /** Until the editor of the lineup has closed, or a fight that is skipped is over. */
  underWay = false;

  constructor() {
    observed(this, 'underWay');
  }

  async takeUp(begin: () => Promise<unknown>) {
    if (this.underWay) return;
    const set = (underWay: boolean) => runInAction(() => (this.underWay = underWay));
    set(true);
    try {
      await begin();
    } finally {
      set(false);
    }
  }
}

export const challenges = new Challenges();

/**
 * The way into the fights of most modes: at once to the results for players who skip fights, else through a
 * look at the lineup, as long as there is something to fight for.
 */
export const beginFight = (
  type: LineupType,
  challenge: (skip: boolean) => Promise<unknown>,
  isOver?: () => boolean,
) =>
  challenges.takeUp(() =>
    skipBattleOption.isEffective(type)
      ? challenge(true)
      : openLineupEditor(type, () => challenge(false), isOver),
  );
