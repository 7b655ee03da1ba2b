/*
 * Renders the controls of a running expedition: the reward track, the toggle for skipping battles,
 * the supply buttons and a link to the shop. Progress and claims are read from `expeditionStore`,
 * while clicks go to `ExpeditionService` or open the supply dialog.
 */
import { observer } from 'mobx-react-lite';
import { SkipBattleToggle } from '@/battle/skip-battle/skip-battle-toggle';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { type Difficulty, LineupType, ShopType } from '@/proto-enums';
import { StoreLinkButton } from '@/rules/ui/feature-links';
import { StepRewardTrack } from '@/rules/ui/step-reward-track';
import { SupplyButton } from '../../supply-button';
import { ExpeditionService } from '../expedition-service';
import { expeditionStore } from '../expedition-store';
import { ExpeditionConfig } from '../tables/expedition-config';
import { ExpeditionStageConfig, stageNumber } from '../tables/expedition-stages';
import { openExpeditionSupplyDialog } from './supply-dialog';

/**
 * Keeps the stages with a non-empty `stageGain`, which are the numbers 3, 6, 9, 12 and 15. Each
 * step retains its id because `claim` needs it, while `value` is the position on the track.
 */
const treasuresOf = (difficulty: Difficulty) =>
  resolve(ExpeditionStageConfig)
    .ofDifficulty(difficulty)
    .filter(({ stageGain }) => stageGain.length)
    .map(({ id, stageGain }) => ({ id, cmds: stageGain, value: stageNumber(id) }));

export const ExpeditionFooter = observer(function ExpeditionFooter({
  difficulty,
}: {
  /**
   * Can't be null, so the footer has to be rendered only during a run.
   */
  difficulty: Difficulty;
}) {
  const { t } = useTranslation();
  // `stage` is the id of the last cleared stage: 1007 puts the track at 7, past the steps 3 and 6.
  // Before the first victory, 1000 gives 0.
  const { stage, claimed } = expeditionStore;
  return (
    <div className="flex flex-col gap-2 px-3">
      <StepRewardTrack
        steps={treasuresOf(difficulty)}
        value={stageNumber(stage)}
        claimed={claimed}
        onClick={({ id }) => ExpeditionService.claim(id)}
      />
      <div className="flex items-start justify-center gap-3 max-[330px]:gap-1.5">
        <SkipBattleToggle
          className="max-[330px]:px-1.5"
          id="expedition-skip-battle"
          label={t.ui.expedition.skipBattle}
          team={LineupType.expedition}
        />
        {resolve(ExpeditionConfig).cfg.supplies.map(({ type }) => (
          <SupplyButton key={type} type={type} onClick={() => openExpeditionSupplyDialog(type)} />
        ))}
        <StoreLinkButton type={ShopType.expedition} />
      </div>
    </div>
  );
});
