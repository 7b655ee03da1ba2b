/*
 * Shows what the player has accumulated while idle: the gains so far, the stage they idle on, the
 * time against its limit, and any world boss bonuses. Buttons below claim the gains or open the
 * drawer with all areas. Stage data is looked up through the store's idle id, and small observers
 * read the changing idle values, so that passing time renders only the parts that depend on it.
 */
import { observer } from 'mobx-react-lite';
import { AttentionDot } from '@/attention/attention-dots';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { TimeFormat } from '@/i18n-shared/time-format';
import { AsyncButton } from '@/kit/async-button';
import { mergeClassNames } from '@/kit/class-names';
import { ProgressBar } from '@/kit/progress-bar';
import { QualityStyle } from '@/kit/quality-style';
import { SectionEntry } from '@/kit/section-entry';
import { playerStore } from '@/player/player-store';
import { AssetList } from '@/rules/assets/asset-list';
import { GAME_LIMITS } from '@/rules/game-limits';
import { CampaignRules } from '../campaign-rules';
import { CampaignService } from '../campaign-service';
import { campaignStore } from '../campaign-store';
import { areaName } from '../stage-label';
import { CampaignStageConfigTable, STAGES_PER_AREA } from '../tables/campaign-stage';
import { GainCounts } from './gain-counts';
import { WorldBossIdleBonusButton } from './idle-bonus-button';
import { openCampaignProgressDrawer } from './progress-drawer';

/**
 * Is a function so that the store is read during the render of the calling observer. A constant
 * would keep the stage from load time and never update.
 */
const idleStage = () => resolve(CampaignStageConfigTable).cfg(campaignStore.idleId);

/** If nothing has accumulated yet, shows the icons of the future rewards with the amount 0. */
const IdleGainIcons = observer(function IdleGainIcons() {
  const { idleGain } = idleStage();
  const { idleTimes } = campaignStore;
  // The player store itself is passed as the source of bonuses. With 0 idle times, the base gain
  // of the stage is used instead, just to learn which asset types to show.
  const { gain } = new AssetList(
    idleTimes ? CampaignRules.idleGain(idleGain, idleTimes, playerStore) : idleGain,
  );
  // The entries are copied with the count 0, so those of the asset list aren't changed.
  return <GainCounts assets={idleTimes ? gain : gain.map((asset) => ({ ...asset, count: 0 }))} />;
});

/**
 * The progress bar works with the raw durations in milliseconds, and only its label is turned into
 * hours. The first argument isn't needed.
 */
const formatIdle = (_: unknown, ms: number) => TimeFormat.formatHours(ms);

const IdleProgress = observer(function IdleProgress() {
  const { t } = useTranslation();
  // The number within the area is derived from the id, which starts at 1. If an area has 10
  // stages, id 10 gives 10 and id 11 gives 1. Without subtracting 1 first and adding it
  // afterwards, the last stage of each area would show as 0.
  const { id, difficulty, quality } = idleStage();
  const { idleDuration, idleDurationLimit } = campaignStore;
  return (
    <div className="flex items-center gap-3 text-sm">
      <span className={mergeClassNames('font-medium', QualityStyle.text(quality))}>
        {t.enum.difficulty[difficulty]}
      </span>
      <span>{t.tpl.fraction(((id - 1) % STAGES_PER_AREA) + 1, STAGES_PER_AREA)}</span>
      <ProgressBar
        variant="compact"
        value={idleDuration}
        maxValue={idleDurationLimit}
        format={formatIdle}
        animated={false}
        className="min-w-0 flex-1"
      />
    </div>
  );
});

/**
 * Nothing can be claimed before the first idle period is complete, so the button is disabled at 0
 * idle times. The dot appears only once the idle store is full, not for each claimable amount.
 */
const ClaimButton = observer(function ClaimButton() {
  const { t } = useTranslation();
  return (
    <AsyncButton
      data-testid="campaign-idle-claim"
      disabled={!campaignStore.idleTimes}
      onClick={() => CampaignService.claim()}
    >
      {t.ui.word.claim}
      <AttentionDot value={campaignStore.idleFull} />
    </AsyncButton>
  );
});

/**
 * The title and the subtitle can refer to different stages: the title names the area the player
 * idles in, and the subtitle counts the cleared stages of the whole campaign.
 */
export const CampaignProgressEntry = observer(function CampaignProgressEntry() {
  const { t } = useTranslation();
  return (
    <SectionEntry
      data-testid="campaign-progress-entry"
      title={areaName(t, idleStage().area)}
      subtitle={t.tpl.fraction(campaignStore.clearedId, GAME_LIMITS.campaign.maxLevel)}
      footer={
        <>
          <AsyncButton
            variant="outline"
            data-testid="campaign-progress-open"
            onClick={openCampaignProgressDrawer}
          >
            {t.ui.campaign.progress}
          </AsyncButton>
          <ClaimButton />
        </>
      }
    >
      <IdleGainIcons />
      <IdleProgress />
      <WorldBossIdleBonusButton />
    </SectionEntry>
  );
});
