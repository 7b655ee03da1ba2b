/*
 * Lists the invited players, each with a reward track that follows that player's level. Records
 * and paging state come from referralStore, and scrolling loads further pages. A claim goes
 * through ReferralService, which updates the store, and the observers then draw the new claim
 * list.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { EmptyState } from '@/kit/empty-state';
import { SectionEntry } from '@/kit/section-entry';
import { PageContainer, PageContent, PageFooter, PageHeader } from '@/page';
import { LoadingFlame } from '@/page/loading-flame';
import { useInfiniteScroll } from '@/page/use-infinite-scroll';
import { EventType } from '@/proto-enums';
import { StepRewardTrack } from '@/rules/ui/step-reward-track';
import { playerCache } from '@/social/player/player-cache';
import { PlayerEntry } from '@/social/player/player-entry';
import { EventConfig } from '../../event/tables/event-config';
import type { Referral } from '../referral';
import { ReferralService } from '../referral-service';
import { referralStore } from '../referral-store';
import { toSteps } from './social-rewards-page';

/**
 * Kept outside the component so that the page container gets the same array on each render.
 */
const STORES = [referralStore];

/**
 * Resolved on each call, not while the module loads. The assertion means the config must contain
 * an event of the referralRewards type.
 */
const eventCfg = () => resolve(EventConfig).cfgByType(EventType.referralRewards)!;

/**
 * A separate observer, so a change in one player's cached level can redraw that entry without the
 * whole list. The track measures the invited player's level, not that of the current player.
 */
const RefereeEntry = observer(function RefereeEntry({ referral }: { referral: Referral }) {
  const { refereeId, claimed } = referral;
  return (
    <SectionEntry>
      <PlayerEntry playerId={refereeId} />
      <StepRewardTrack
        steps={toSteps(eventCfg().referrerCfgs)}
        value={playerCache.getPlayer(refereeId).level}
        claimed={claimed}
        onClick={({ id }) => ReferralService.claimReferrer(refereeId, id)}
      />
    </SectionEntry>
  );
});

/** Lists the players who have entered this player's code. */
export const ReferralRewardsPage = observer(function ReferralRewardsPage() {
  const { social } = useTranslation().t.ui.event;
  // loadMore can be taken off the store like this because it is an arrow function property that
  // keeps its `this`.
  const { records, more, loadingMore, loadMore, synced } = referralStore;
  // The count is that of the filtered records, which are the rows on screen. autoLoad stays off
  // until the store has synced.
  const onScroll = useInfiniteScroll({
    count: records.length,
    more,
    loading: loadingMore,
    loadMore,
    autoLoad: synced,
  });
  return (
    <PageContainer stores={STORES}>
      <PageHeader title={social.referralList} headerClassName="referral-page-header" />
      <PageContent onScroll={onScroll} columnClassName="flex flex-col gap-2">
        {records.map((referral) => (
          <RefereeEntry key={referral.id} referral={referral} />
        ))}
        {records.length > 0 && loadingMore && <LoadingFlame />}
        {!records.length && <EmptyState message={social.referralEmpty} />}
      </PageContent>
      <PageFooter defaultHref={`${ROUTES.TABS_EVENT_SOCIAL_REWARDS}?cfgId=${eventCfg().id}`} />
    </PageContainer>
  );
});
