/*
 * Shows the rewards of an arena fight together with the new score and its change.
 */
import { SoundId } from '@/audio';
import { useTranslation } from '@/i18n-shared';
import { openDialog } from '@/kit/open-dialog';
import { type Gains, RewardDialog } from '@/rules/ui/reward-dialog';
import type { SeasonArena } from '../season-arena';
import { ScoreChange } from './score-change';

interface ArenaResult extends Pick<SeasonArena, 'texts'> {
  gains: Gains;
  /** The score after the fight. */
  score: number;
  /**
   * The new score minus the score before the fight, e.g. 1016 - 1000 = 16, or negative after a
   * loss of points.
   */
  change: number;
}

function ArenaResultDialog({ texts, gains, score, change }: ArenaResult) {
  const { t } = useTranslation();
  const { resultTitle, score: label } = texts(t);
  return (
    <RewardDialog assets={gains} title={resultTitle}>
      <p className="flex items-baseline justify-center gap-2 text-lg font-semibold">
        <span className="text-sm font-normal text-muted-foreground">{label}</span>
        <span className="tabular-nums">{score}</span>
        <ScoreChange inParentheses value={change} />
      </p>
    </RewardDialog>
  );
}

/**
 * Without gains, no dialog opens, so the score change isn't shown either.
 */
export function showArenaResult(result: ArenaResult) {
  if (!result.gains.empty) openDialog(() => <ArenaResultDialog {...result} />, SoundId.effRewards);
}
