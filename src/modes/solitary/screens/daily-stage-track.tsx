/*
 * Renders the lower part of the solitary page: a reward track for the floors cleared today, a row
 * of supply and link buttons, and the hero lineup. The track compares `dailyStage` with the
 * milestone targets, and a tap on a step calls `SolitaryService.claim`, which adds the id to the
 * store's `claimed`, so that the track redraws. While `battleStore.busy` is true, the whole block
 * is inert, so no supply, reward or hero can be tapped during a fight.
 */
import { observer } from 'mobx-react-lite';
import { attentionKeys } from '@/attention/attention-keys';
import { attentionService } from '@/attention/attention-service';
import { battleStore } from '@/battle/battle-store';
import { resolve } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { FeatureType, LeaderboardType } from '@/proto-enums';
import { FeatureLinkButton, StoreLinkButton } from '@/rules/ui/feature-links';
import { RewardsIconButton } from '@/rules/ui/gain-displays';
import { StepRewardTrack } from '@/rules/ui/step-reward-track';
import { SupplyButton } from '../../supply-button';
import { SolitaryService } from '../solitary-service';
import { solitaryStore } from '../solitary-store';
import { SolitaryConfig, SolitaryMilestoneConfig, SolitaryStageConfig } from '../tables/solitary-config';
import { SolitaryLineup } from './solitary-lineup';
import { openSolitarySupplyDialog } from './supply-dialog';

/**
 * A milestone whose condition has no `target` gets the value 0. The `id` is kept because the track
 * hands it back on a tap, and `claim` needs it.
 */
const milestones = () =>
  resolve(SolitaryMilestoneConfig).cfgs.map(({ id, cond, gain }) => ({
    id,
    cmds: gain,
    value: cond.target ?? 0,
  }));

/**
 * The rewards button previews the floor that is fought next, hence `stage + 1`: with `stage` 12 it
 * shows the gain of floor 13.
 */
const SolitaryButtons = observer(function SolitaryButtons() {
  return (
    <div className="flex items-start justify-between gap-1">
      {resolve(SolitaryConfig).cfg.supplies.map(({ type }) => (
        <SupplyButton key={type} type={type} onClick={() => openSolitarySupplyDialog(type)} />
      ))}
      <StoreLinkButton
        route={ROUTES.TABS_SOLITARY_SHOP}
        attention={attentionService.attention(attentionKeys.solitaryStore)}
      />
      <RewardsIconButton gain={resolve(SolitaryStageConfig).cfg(solitaryStore.stage + 1).gain} />
      <FeatureLinkButton type={FeatureType.leaderBoard} tab={LeaderboardType.solitary} />
    </div>
  );
});

export const SolitaryDailyStageTrack = observer(function SolitaryDailyStageTrack() {
  const { t } = useTranslation();
  const { dailyStage, claimed } = solitaryStore;
  return (
    <div className="flex flex-col gap-2 px-3" inert={battleStore.busy}>
      <div className="flex items-start gap-4">
        <span className="w-14 shrink-0 pt-2 text-sm leading-tight">{t.ui.solitary.dailyStage}</span>
        <StepRewardTrack
          steps={milestones()}
          value={dailyStage}
          claimed={claimed}
          onClick={({ id }) => SolitaryService.claim(id)}
        />
      </div>
      <SolitaryButtons />
      <SolitaryLineup />
    </div>
  );
});
