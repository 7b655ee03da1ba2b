/*
 * Builds the social rewards page from up to three sections: the Discord reward, the rewards for
 * having been invited, and the rewards for inviting others. The event layout supplies the config
 * with both tier lists. Only the two referral sections wait for referralStore, so the Discord
 * section can appear earlier. Binding a code sets the store's referral, which swaps the form for
 * the inviter's entry and enables the track.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { attentionKeys } from '@/attention/attention-keys';
import { attentionService } from '@/attention/attention-service';
import { EnvConfig } from '@/core/env-config';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { Badge } from '@/kit/badge';
import { Button } from '@/kit/button';
import { SectionEntry } from '@/kit/section-entry';
import { renderEmptyPage } from '@/page';
import { WaitForStores } from '@/page/content-placeholder';
import { playerStore } from '@/player/player-store';
import { EventType } from '@/proto-enums';
import { StepRewardTrack } from '@/rules/ui/step-reward-track';
import { identityStore } from '@/shell/account/identity-store';
import { PlayerEntry } from '@/social/player/player-entry';
import { EventPageLayout } from '../../event/screens/event-page-layout';
import type { ReferralTierCfg } from '../../event/tables/event-cfg';
import { ReferralService } from '../referral-service';
import { referralStore } from '../referral-store';
import { ReferralBindForm } from './bind-form';
import { CopyRow } from './copy-row';
import { SocialDiscordReward } from './discord-reward';

/**
 * Converts config tiers into track steps, with the required level as the step's value. A tier with
 * id 3 and level 10 becomes a step with id 3 and value 10, and its gain becomes cmds. The id is
 * kept because the claim requests send it.
 */
export const toSteps = (tiers: readonly ReferralTierCfg[]) =>
  tiers.map(({ id, level, gain }) => ({ id, value: level, cmds: gain }));

const STORES = [referralStore];
/**
 * The form for invitation codes needs this store, because the form is disabled without a linked Google or Apple
 * account.
 */
const BIND_FORM_STORES = [identityStore];

/**
 * Shared by both sections, which receive different lists: refereeCfgs for the invited player and
 * referrerCfgs for the inviter.
 */
type Tiers = { tiers: readonly ReferralTierCfg[] };

/** Rewards for players who have entered the invitation code of another player. */
const RefereeRewardSection = observer(function RefereeRewardSection({ tiers }: Tiers) {
  const { social } = useTranslation().t.ui.event;
  // Null means that no code has been entered. The track is then still visible with nothing
  // claimed, but disabled, because a claim needs a referral.
  const { referral } = referralStore;
  return (
    <SectionEntry title={social.type.referee}>
      <p className="text-sm">{social.rewardsRefereeTip}</p>
      {referral ? (
        <div className="flex items-center justify-between gap-2">
          <PlayerEntry playerId={referral.referrerId} />
          <Badge>{social.linked}</Badge>
        </div>
      ) : (
        <WaitForStores stores={BIND_FORM_STORES}>
          <ReferralBindForm />
        </WaitForStores>
      )}
      <StepRewardTrack
        steps={toSteps(tiers)}
        value={playerStore.level}
        claimed={referral?.claimed ?? []}
        onClick={({ id }) => ReferralService.claimReferee(id)}
        disabled={!referral}
      />
    </SectionEntry>
  );
});

/**
 * Shows the player's own id as the code to share. Without invited players it draws a disabled
 * track whose value is the last tier's level, so with tiers at levels 10, 20 and 30 the value is
 * 30 and reaches them all. This needs at least one tier. Once there are records, a button to the
 * full list takes its place.
 */
const ReferralRewardList = observer(function ReferralRewardList({ tiers }: Tiers) {
  const { social } = useTranslation().t.ui.event;
  return (
    <SectionEntry title={social.type.referrer}>
      <p className="text-sm">{social.rewardsReferrerTip1}</p>
      <CopyRow text={playerStore.id} />
      <p className="text-sm">{social.rewardsReferrerTip2}</p>
      {referralStore.records.length ? (
        <Button
          variant="outline"
          className="self-center"
          onClick={() => navigateTo(ROUTES.TABS_EVENT_REFERRAL_REWARDS)}
        >
          {social.referralList}
        </Button>
      ) : (
        // A preview of the rewards.
        <StepRewardTrack
          steps={toSteps(tiers)}
          value={tiers.at(-1)!.level}
          claimed={[]}
          onClick={() => {}}
          disabled
        />
      )}
    </SectionEntry>
  );
});

export const SocialRewardsPage = observer(function SocialRewardsPage() {
  const { t } = useTranslation();
  // Runs once per mount. It has to stay above the early return below, because React requires the
  // same hooks in the same order on each render.
  useEffect(() => attentionService.ignore(attentionKeys.socialRewards), []);
  if (EnvConfig.isWebDiamondPaymentDemo) return renderEmptyPage(t, ROUTES.TABS_EVENT);
  return (
    <EventPageLayout type={EventType.referralRewards} columnClassName="flex flex-col gap-4">
      {({ cfg }) => (
        <>
          {EnvConfig.isDiscordEnabled && <SocialDiscordReward />}
          <WaitForStores stores={STORES}>
            <RefereeRewardSection tiers={cfg.refereeCfgs} />
            <ReferralRewardList tiers={cfg.referrerCfgs} />
          </WaitForStores>
        </>
      )}
    </EventPageLayout>
  );
});
