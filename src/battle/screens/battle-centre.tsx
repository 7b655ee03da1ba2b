/*
 * Builds a compact set of controls from the battle store, with icons in place of most labels.
 * Automatic battles and running battles each replace the whole set, so the outcome, the replay
 * buttons and the button for the next battle appear only when neither applies. After that, a
 * replay and a next battle are checked independently, and either group can appear without the
 * other.
 */
import { ChartColumnBig, LogOut, RotateCcw } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { BattleButton } from '@/rules/ui/battle-button';
import { battleStore } from '../battle-store';
import { BattleLogButton } from '../log/battle-log-dialog';
import { openBattleStatsDialog } from '../log/battle-stats-dialog';
import { BattleAutoToggle } from './battle-auto-toggle';
import { BattleOutcome } from './battle-outcome';
import { BattleTopActions } from './battle-top-actions';
import type { useAutoNext } from './use-auto-next';

interface BattleCentreProps {
  /**
   * The whole result of the hook is passed on to the toggle, so both work on the state that the
   * parent holds.
   */
  series: ReturnType<typeof useAutoNext>;
  leave(): Promise<void>;
}

/** What one can do between the two formations. */
export const BattleCentre = observer(function BattleCentre({ series, leave }: BattleCentreProps) {
  const { t } = useTranslation();
  // Comes first, because a battle that was started automatically is also busy and would otherwise
  // hide the toggle.
  if (series.auto) return <BattleAutoToggle {...series} />;
  const { busy, decided, options } = battleStore;
  // Between the decision and the end of `busy` there is nothing to press, not even the skip
  // button.
  if (busy) return decided ? null : <BattleTopActions />;
  // The name needs its capital letter, because JSX takes lower-case names for HTML elements.
  const { NoNext } = options;
  return (
    <div className="battle-controls">
      <BattleOutcome />
      {battleStore.hasReplay() && (
        <>
          <BattleLogButton />
          <AsyncButton
            size="sm"
            variant="outline"
            aria-label={t.ui.battle.stat.label}
            onClick={openBattleStatsDialog}
          >
            <ChartColumnBig className="size-4" />
          </AsyncButton>
          <AsyncButton
            size="sm"
            variant="outline"
            aria-label={t.ui.battle.rerun}
            data-testid="battle-rerun"
            onClick={() => battleStore.rerun()}
          >
            <RotateCcw className="size-4" />
          </AsyncButton>
          <AsyncButton size="sm" variant="outline" aria-label={t.ui.word.back} onClick={leave}>
            <LogOut className="size-4 rtl:-scale-x-100" />
          </AsyncButton>
        </>
      )}
      {battleStore.hasNext() && (
        <>
          <BattleButton data-testid="battle-run-next" onClick={() => battleStore.options.runNext(false)}>
            {t.ui.battle.next}
          </BattleButton>
          <BattleAutoToggle {...series} />
        </>
      )}
      {NoNext && !options.hasNext() && <NoNext />}
    </div>
  );
});
