/*
 * Shows the candidates for the next season, ordered by votes, each with a button to vote. The page
 * first loads the votes into the shared store, then sorts the candidates and draws an entry for
 * each. A button sends the free vote directly, or asks for confirmation of a paid one once the
 * store says that the free vote is used. A free vote that is still pending is kept outside the
 * components, so it outlives the page.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { resolve } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { HeroRules } from '@/hero/hero-rules';
import { type HeroCfg, HeroConfigService } from '@/hero/tables/hero-config';
import { openHeroPreview } from '@/hero/ui/hero-preview';
import { RarityBadge } from '@/hero/ui/rarity';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { mergeClassNames } from '@/kit/class-names';
import { HeroIconTile } from '@/kit/icon-tiles';
import { PANEL_CLASS } from '@/kit/panel-styles';
import { QualityStyle } from '@/kit/quality-style';
import { PageContainer, PageContent, PageFooter, PageHeader } from '@/page';
import { ContentPlaceholder, useLoad } from '@/page/content-placeholder';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { SummonTabCurrencies } from '../../summon/screens/summon-tabs';
import { SummonService } from '../../summon/summon-service';
import { ThemedSummonConfig } from '../themed-summon-config';
import { themedSummonStore } from '../themed-summon-store';
import { SeasonCountdown } from './season-countdown';

/**
 * The votes are keyed by the hero's full id, including the star. A hero without votes can be
 * missing there, and without the 0, the sorting below would calculate with `undefined`.
 */
const votesOf = ({ id }: HeroCfg) => themedSummonStore.votes[id] ?? 0;

interface CandidateProps {
  cfg: HeroCfg;
}

/**
 * The pending free vote, or undefined if there is none. All buttons share it: if the player taps a
 * second candidate in the meantime, the button waits for the first vote, and the second candidate
 * gets nothing.
 */
let freeVote: Promise<unknown> | undefined;

/** Sends only one request at a time, even if the player reopens the page. The server would charge for a second vote. */
const voteFree = (cfgId: number) =>
  (freeVote ??= SummonService.themedVote(cfgId, true).finally(() => {
    // Runs after a failure too, so that the player can try again. Otherwise, every later tap would
    // get the old promise and send nothing.
    freeVote = undefined;
  }));

/** One vote per day is free. The others cost diamonds and count more. */
const VoteButton = observer(function VoteButton({ cfg: { id: cfgId, baseId } }: CandidateProps) {
  const { t } = useTranslation();
  const { voteCost, voteCostCore, voteFreeScore } = resolve(ThemedSummonConfig).cfg;
  const price = new AssetList(voteCost);
  // When the free vote is used, all buttons change to the paid version: 100 diamonds for 10 votes
  // instead of 1. Only this version asks for confirmation.
  return themedSummonStore.isFreeVoteUsed ? (
    <AsyncButton
      variant="outline"
      size="sm"
      disabled={!price.enough}
      onClick={() =>
        openConfirmDialog(() => SummonService.themedVote(cfgId, false), {
          title: HeroRules.getName(t, baseId),
          price,
        })
      }
    >
      <span className="absolute start-0 -top-2 rounded-full border border-bronze bg-night px-1.5 text-xs font-semibold">
        <bdi dir="ltr">+{voteCostCore}</bdi>
      </span>
      <AssetCostList assets={price.cost} />
    </AsyncButton>
  ) : (
    <AsyncButton variant="outline" size="sm" onClick={() => voteFree(cfgId)}>
      <span dir="ltr">+{voteFreeScore}</span>
    </AsyncButton>
  );
});

const ThemedSummonVoteEntry = observer(function ThemedSummonVoteEntry({ cfg }: CandidateProps) {
  const { t } = useTranslation();
  const name = HeroRules.getName(t, cfg.baseId);
  return (
    <li className="flex items-center gap-3 border-panel-border/40 py-3 not-first:border-t">
      <HeroIconTile cfg={cfg} name={name} className="w-16 shrink-0" onClick={() => openHeroPreview(cfg.id)} />
      <div className="flex min-w-0 flex-1 flex-col gap-1">
        <b className={mergeClassNames('leading-tight text-balance', QualityStyle.text(cfg.quality))}>
          {name}
        </b>
        <RarityBadge worth={cfg.worth} className="px-1.5 py-0 text-xs" />
        <span className="text-sm">
          {t.ui.summon.votes} <b className="tabular-nums">{votesOf(cfg)}</b>
        </span>
      </div>
      <VoteButton cfg={cfg} />
    </li>
  );
});

/** Players vote for the hero of the next season. */
export const SummonThemedVotePage = observer(function SummonThemedVotePage() {
  const { t } = useTranslation();
  // Wait for the votes. Otherwise, the order would change, and the player could tap the wrong hero.
  const [votesLoaded, setVotesLoaded] = useState(false);
  // `votesLoaded` is set only if the request succeeds, so after a failure the placeholder stays in
  // place of the list. The flag is local, so the page waits for new votes each time it is opened.
  const loading = useLoad(() => themedSummonStore.fetchVotes().then(() => setVotesLoaded(true)));
  const heroes = resolve(HeroConfigService);
  // More votes come first, then the higher `worth`, then the higher id: of two heroes with 5 votes
  // each, one worth 12,000 is above one worth 8000. The id makes the order definite if all else is
  // equal. `map` creates a new array, so sorting in place doesn't reorder the config.
  const candidates = resolve(ThemedSummonConfig)
    .cfg.candidates.map((id) => heroes.cfg(id))
    .sort((a, b) => votesOf(b) - votesOf(a) || b.worth - a.worth || b.id - a.id);
  // The order is calculated on each render, so a new vote can move an entry.
  // `overflow-anchor:none` stops the browser from scrolling along with the moved entries.
  return (
    <PageContainer>
      <PageHeader
        title={t.ui.summon.vote}
        end={<SummonTabCurrencies tab="themed" helpTips={t.ui.summon.voteHelpTips} />}
        hasResourceBarEnd
      />
      <PageContent className="[overflow-anchor:none]">
        {votesLoaded ? (
          <ul className={`${PANEL_CLASS} px-4`}>
            {candidates.map((cfg) => (
              <ThemedSummonVoteEntry key={cfg.id} cfg={cfg} />
            ))}
          </ul>
        ) : (
          <ContentPlaceholder {...loading} />
        )}
      </PageContent>
      <PageFooter defaultHref={ROUTES.TAB_HOME} end={<SeasonCountdown />} />
    </PageContainer>
  );
});
