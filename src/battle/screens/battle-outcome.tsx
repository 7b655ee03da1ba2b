import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { battleStore } from '../battle-store';
import { BattleState } from '../model/battle-state';

/** Shows victory or defeat: over the cards when the battle is decided, and above the controls after the battle. */
export const BattleOutcome = observer(function BattleOutcome() {
  const { battle } = useTranslation().t.ui;
  const { state, isOutcomeShown, outcome } = battleStore;
  const over = state === BattleState.finished;
  if (!outcome || !(isOutcomeShown || over)) return null;
  return (
    <div data-testid="battle-verdict" className="battle-outcome" data-outcome={outcome} data-over={over}>
      {outcome === 'victory' && <span aria-hidden className="reward-rays" />}
      <p>
        {battle[outcome]}
        {battleStore.isRoundTimeoutDefeat() && <small>{battle.timeUp}</small>}
      </p>
    </div>
  );
});
