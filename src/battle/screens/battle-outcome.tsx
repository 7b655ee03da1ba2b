import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { battleStore } from '../battle-store';
import { BattleState } from '../model/battle-state';

/** Victory or defeat, when the player took part. */
const Outcome = observer(function Outcome() {
  const { battle } = useTranslation().t.ui;
  return (
    <>
      {battleStore.isWinner ? battle.victory : battle.defeat}
      {battleStore.isRoundTimeoutDefeat() && <small>{battle.timeUp}</small>}
    </>
  );
});

/** Comes down on the field as soon as the fight is decided, before the rewards. */
export const BattleVerdict = observer(function BattleVerdict() {
  const { busy, decided, isWinner } = battleStore;
  if (!busy || !decided || isWinner === null) return null;
  return (
    <div data-testid="battle-verdict" className="battle-verdict" data-won={isWinner}>
      {isWinner && <span aria-hidden className="prize-rays" />}
      <p>
        <Outcome />
      </p>
    </div>
  );
});

/** Stays over the controls afterwards. */
export const BattleOutcome = observer(function BattleOutcome() {
  const { state, isWinner } = battleStore;
  if (state !== BattleState.finished || isWinner === null) return null;
  return (
    <p data-testid="battle-outcome" className="battle-outcome" data-won={isWinner}>
      <Outcome />
    </p>
  );
});
