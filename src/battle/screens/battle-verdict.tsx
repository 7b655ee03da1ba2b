import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { battleStore } from '../battle-store';
import { BattleState } from '../model/battle-state';

/** Shows victory or defeat: on the field as soon as the battle is decided, and above the controls after the battle. */
export const BattleVerdict = observer(function BattleVerdict() {
  const { battle } = useTranslation().t.ui;
  const { state, isOutcomeShown, verdict } = battleStore;
  const over = state === BattleState.finished;
  if (!verdict || !(isOutcomeShown || over)) return null;
  return (
    <div data-testid="battle-verdict" className="battle-verdict" data-verdict={verdict} data-over={over}>
      {verdict === 'victory' && <span aria-hidden className="reward-rays" />}
      <p>
        {battle[verdict]}
        {battleStore.isRoundTimeoutDefeat() && <small>{battle.timeUp}</small>}
      </p>
    </div>
  );
});
