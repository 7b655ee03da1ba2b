import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { battleStore } from '../battle-store';
import { BattleState } from '../model/battle-state';

/** Shows "Victory" or "Defeat": first in large letters over the cards, then as a heading above the controls. */
export const BattleOutcome = observer(function BattleOutcome() {
  const { battle } = useTranslation().t.ui;
  const { state, isOutcomeShown, outcome } = battleStore;
  const finished = state === BattleState.finished;
  return (
    // Screen readers only announce changes of an element that already exists, so render it from the start.
    <div role="status" className="contents">
      {outcome && (isOutcomeShown || finished) && (
        <div
          data-testid="battle-verdict"
          className="battle-outcome"
          data-outcome={outcome}
          data-over={finished}
        >
          {outcome === 'victory' && <span aria-hidden className="reward-rays" />}
          <p>
            {battle[outcome]}
            {battleStore.isRoundTimeoutDefeat() && <small>{battle.timeUp}</small>}
          </p>
        </div>
      )}
    </div>
  );
});
