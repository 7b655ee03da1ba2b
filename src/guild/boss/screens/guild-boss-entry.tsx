/*
 * Renders one boss of the guild boss list in one of two forms. The current boss shows its health,
 * its formation and the remaining attempts, and offers a fight. A defeated boss shows the player's
 * rank and, if there is a claim, its reward with a claim button. The form is chosen from the guild
 * store on each render, so an entry switches by itself when its boss falls. Rewards and damages
 * can be opened in both forms.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { LineupFormationView } from '@/hero-screens/lineup-edit/lineup-formation-view';
import { useTranslation } from '@/i18n-shared';
import { formatCompact } from '@/i18n-shared/numbers';
import { AsyncButton } from '@/kit/async-button';
import { CircleButton } from '@/kit/circle-button';
import { FractionBar } from '@/kit/fraction-bar';
import { SectionEntry } from '@/kit/section-entry';
import { getMobs } from '@/modes/mob-members';
import { FeatureType } from '@/proto-enums';
import { FeatureTable } from '@/rules/features/feature-table';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { AssetInlineList } from '@/rules/ui/asset-line';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { RewardsIconButton } from '@/rules/ui/gain-displays';
import { metClass } from '@/rules/ui/met-class';
import { guildStore } from '../../guild-store';
import { GuildConfig } from '../../tables/guild-config';
import type { GuildBossClaim } from '../guild-boss';
import { guildBossClaimAssets } from '../guild-boss-claim';
import { GuildBossService } from '../guild-boss-service';
import type { GuildBossCfg } from '../guild-boss-table';
import { GuildBossChallengeButton } from './challenge-button';
import { openGuildBossDamages } from './damages-dialog';
import { openGuildBossRewards } from './rewards-dialog';

interface BossProps {
  cfg: GuildBossCfg;
}
interface ClaimProps extends BossProps {
  claim: GuildBossClaim;
}

/**
 * The price list also defines the daily limit: one attempt for each entry.
 */
const Attempts = observer(function Attempts() {
  const { t } = useTranslation();
  const { length } = resolve(GuildConfig).cfg.challengeCosts;
  // With 5 prices and 2 attempts made, 3 are left and the text shows 3 of 5. The lower bound of 0
  // keeps a count above the list length from showing as a negative number.
  const left = Math.max(length - guildStore.player.challengeTimes, 0);
  return (
    <span>
      {t.ui.guild.boss.challengeTimes}{' '}
      <span className={metClass(left > 0)}>{t.tpl.fraction(left, length)}</span>
    </span>
  );
});

/**
 * Health comes from the store, which holds it for a single boss, while the enemies come from
 * `cfg`. The two match only if `cfg` is the current boss, so the entry renders this for no other.
 */
const CurrentBoss = observer(function CurrentBoss({ cfg }: BossProps) {
  const { t } = useTranslation();
  const { healthSum, totalHealth } = guildStore.boss;
  return (
    <>
      <FractionBar
        aria-label={t.ui.guild.boss.label}
        value={healthSum}
        max={totalHealth}
        format={formatCompact}
        indicatorClass="bg-red-700!"
      />
      <LineupFormationView heroes={getMobs(cfg.mob)} battleLayout />
    </>
  );
});

/** The player has to confirm a claim that costs something. */
const ClaimButton = observer(function ClaimButton({ cfg, claim }: ClaimProps) {
  const { boss } = useTranslation().t.ui.guild;
  const { claim: toClaim, claimed } = useTranslation().t.ui.word;
  // One list holds both sides of the claim: `cost` decides below whether to ask first, and the
  // entry shows `gain` from the same function.
  const assets = guildBossClaimAssets(cfg, claim);
  const run = () => GuildBossService.claim(cfg.id);
  // The dialog receives `run` and the same price that the button shows. The second tip is
  // highlighted by its position, so the order of `claimTips` in the translations matters.
  const confirmClaim = () =>
    openConfirmDialog(run, {
      text: (
        <ul className="list-disc ps-4">
          {boss.claimTips.map((tip, index) => (
            <li key={tip} className={index === 1 ? 'text-warning' : ''}>
              {tip}
            </li>
          ))}
        </ul>
      ),
      price: assets,
      // The claim makes no sense without a guild, so the dialog watches for the player losing it
      // while it is open.
      shouldClose: () => !guildStore.guild,
    });
  // A free claim is sent at once. After claiming, the button stays visible but disabled, and its
  // price disappears.
  return (
    <AsyncButton disabled={claim.claimed} onClick={assets.cost.length ? confirmClaim : run}>
      {!claim.claimed && assets.cost.length > 0 && <AssetCostList assets={assets.cost} />}
      {claim.claimed ? claimed : toClaim}
    </AsyncButton>
  );
});

/** The current boss with a fight button, or a defeated boss with its reward. */
export const GuildBossEntry = observer(function GuildBossEntry({ cfg }: BossProps) {
  const { t } = useTranslation();
  const { id } = cfg;
  const { allBossesDefeated, boss, claims } = guildStore;
  // The id alone isn't enough: when the last boss falls, no next boss replaces it, so `boss.cfgId`
  // still equals its id. Without the second condition, its reward could not be claimed.
  const isCurrent = boss.cfgId === id && !allBossesDefeated;
  // A defeated boss without a claim leaves this undefined, and the entry then has neither reward
  // nor claim button.
  const claim = isCurrent ? undefined : claims.get(id);
  // A missing claim, a null rank and a rank of 0 all read as not having taken part. The current
  // boss also gets this text, but its subtitle shows the attempts instead.
  const rank = claim?.rank ? `${t.ui.word.rank} ${claim.rank}` : t.ui.guild.boss.notParticipated;
  return (
    <SectionEntry
      data-testid={`guild-boss-${id}`}
      className="pt-3 pb-2"
      title={isCurrent ? id : `${id} ${t.ui.word.cleared}`}
      subtitle={isCurrent ? <Attempts /> : rank}
      footer={
        <>
          <RewardsIconButton onClick={() => openGuildBossRewards(cfg)} />
          <CircleButton
            packedIcon={resolve(FeatureTable).cfg(FeatureType.leaderBoard).icon}
            aria-label={t.ui.guild.boss.damages}
            onClick={() => openGuildBossDamages(id)}
          />
          {isCurrent && <GuildBossChallengeButton />}
          {claim && <ClaimButton cfg={cfg} claim={claim} />}
        </>
      }
    >
      {isCurrent && <CurrentBoss cfg={cfg} />}
      {claim && <AssetInlineList assets={guildBossClaimAssets(cfg, claim).gain} className="flex-row gap-4" />}
    </SectionEntry>
  );
});
