import { runInAction } from 'mobx';
import { skipBattleOption } from '@/battle/skip-battle/skip-battle-option';
import { makeFieldsObservable } from '@/core/observable-fields';
import type { LineupType } from '@/proto-enums';
import { openLineupEditor } from './open-lineup-editor';

/** Lets the player start only one challenge at a time. */
class ChallengeLock {
  isBusy = false;

  constructor() {
    makeFieldsObservable(this, 'isBusy');
  }

  async run(begin: () => Promise<unknown>) {
    if (this.isBusy) return;
    const set = (isBusy: boolean) => runInAction(() => (this.isBusy = isBusy));
    set(true);
    try {
      await begin();
    } finally {
      set(false);
    }
  }
}

export const challengeLock = new ChallengeLock();

/**
 * Players who skip fights get the result at once. For all others, the lineup editor opens first. It can no longer start
 * the fight when `isUnavailable` returns true.
 */
export const beginFight = (
  type: LineupType,
  challenge: (skip: boolean) => Promise<unknown>,
  isUnavailable?: () => boolean,
) =>
  challengeLock.run(() =>
    skipBattleOption.shouldSkip(type)
      ? challenge(true)
      : openLineupEditor(type, () => challenge(false), isUnavailable),
  );
