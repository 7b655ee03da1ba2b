/*
 * Draws the round counter of a battle as a fraction of the round limit, with the berserk bonus
 * below it. The frame gets everything through props and doesn't read the store, so it also works
 * without a running battle.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { battleStore } from '../battle-store';

interface RoundCounterFrameProps {
  berserk?: boolean;
  children: ReactNode;
  className?: string;
}

/**
 * `className` is merged last, after the berserk style.
 */
export const RoundCounterFrame = ({ berserk, children, className }: RoundCounterFrameProps) => (
  <div className={mergeClassNames('battle-round', berserk && 'battle-round-berserk', className)}>
    {children}
  </div>
);

/** Shows the round and, in the berserk phase, the attack bonus of all fighters. */
export const BattleRoundBadge = observer(function BattleRoundBadge({ compact }: { compact?: boolean }) {
  const { t } = useTranslation();
  // The counter is green below the limit and red from the last round on. The shown round is
  // capped, so round 21 of 20 would read as 20 of 20. With `compact`, the bonus is positioned
  // absolutely, so its appearance doesn't make the badge taller.
  const { round, maxRound, isBerserk, berserkAttackBonus } = battleStore;
  return (
    <div className="relative flex flex-col items-center">
      <RoundCounterFrame berserk={isBerserk}>
        <span className={round < maxRound ? 'text-green-400' : 'text-red-400'}>
          {t.tpl.fraction(Math.min(round, maxRound), maxRound)}
        </span>
      </RoundCounterFrame>
      {isBerserk && (
        <span
          data-testid="battle-berserk-badge"
          className={mergeClassNames(
            'text-xs font-bold whitespace-nowrap text-red-400 text-outline',
            compact && 'absolute top-full',
          )}
        >
          {t.ui.battle.berserk.label} {t.ui.battle.berserk.attackBonus(t.tpl.percent(berserkAttackBonus))}
        </span>
      )}
    </div>
  );
});
