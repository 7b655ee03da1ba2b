/*
 * Renders what the player can do between the two formations. The shared battle store and the auto
 * state decide the view: the auto toggle alone, the actions for a running battle, nothing, or the
 * buttons for afterwards. The component observes the store, so the view changes as a battle
 * starts, is decided and ends. `autoNext` and `leave` come from the page, which uses the same two
 * for its close button.
 */
import { ChartColumnBig, LogOut, type LucideIcon, RotateCcw, ScrollText } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton, type AsyncButtonProps } from '@/kit/async-button';
import { HyphenatedName } from '@/kit/hyphenated-name';
import { BattleButton } from '@/rules/ui/battle-button';
import { battleStore } from '../battle-store';
import { openBattleLogDialog } from '../log/battle-log-dialog';
import { openBattleStatsDialog } from '../log/battle-stats-dialog';
import { runningBattles } from '../running-battles';
import { BattleAutoToggle } from './battle-auto-toggle';
import { BattleTopActions } from './battle-top-actions';
import type { useAutoNext } from './use-auto-next';

interface ActionAfterBattleProps extends AsyncButtonProps {
  icon: LucideIcon;
  name: string;
}

/**
 * The props are spread last, so a caller's `variant` or `className` replaces the default instead
 * of adding to it.
 */
const ActionAfterBattle = ({ icon: Icon, name, ...props }: ActionAfterBattleProps) => (
  <AsyncButton variant="outline" className="battle-afterwards" {...props}>
    <Icon aria-hidden className="size-4 rtl:-scale-x-100" />
    <HyphenatedName text={name} />
  </AsyncButton>
);

interface BattleCenterControlsProps {
  autoNext: ReturnType<typeof useAutoNext>;
  leave(): Promise<void>;
}

export const BattleCenterControls = observer(function BattleCenterControls({
  autoNext,
  leave,
}: BattleCenterControlsProps) {
  const { battle, word } = useTranslation().t.ui;
  // Must come before the check of `busy`: automatic battles are busy too, and the player needs the
  // toggle to stop them.
  if (autoNext.auto) return <BattleAutoToggle {...autoNext} />;
  const { busy, isOutcomeShown, options } = battleStore;
  // The outcome can appear while the battle is still busy. Until `busy` turns false, there are
  // neither actions nor buttons.
  if (busy) return isOutcomeShown ? null : <BattleTopActions />;
  const { NoNextBattleReason } = options;
  // Decides where the way back goes. With a next battle, it is a button in the replay row, and the
  // lower row starts the battle. Without one, it moves to the lower row, so the two never appear
  // together.
  const hasNext = battleStore.hasNext();
  return (
    <div className="battle-controls">
      {battleStore.hasReplay() && (
        <div className="battle-controls-row">
          <ActionAfterBattle icon={ScrollText} name={battle.log.label} onClick={openBattleLogDialog} />
          <ActionAfterBattle icon={ChartColumnBig} name={battle.stat.label} onClick={openBattleStatsDialog} />
          <ActionAfterBattle
            icon={RotateCcw}
            name={battle.rerun}
            data-testid="battle-rerun"
            onClick={() => battleStore.rerun()}
          />
          {hasNext && <ActionAfterBattle icon={LogOut} name={word.back} onClick={leave} />}
        </div>
      )}
      <div className="battle-controls-row">
        {hasNext ? (
          <>
            <BattleButton
              data-testid="battle-run-next"
              disabled={runningBattles.any}
              onClick={() => battleStore.options.runNext(false)}
            >
              {battle.next}
            </BattleButton>
            <BattleAutoToggle {...autoNext} />
          </>
        ) : (
          battleStore.hasReplay() && (
            <AsyncButton className="battle-back" onClick={leave}>
              {word.back}
            </AsyncButton>
          )
        )}
        {NoNextBattleReason && !options.hasNext() && <NoNextBattleReason />}
      </div>
    </div>
  );
});
