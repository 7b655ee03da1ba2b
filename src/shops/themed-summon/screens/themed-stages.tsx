/*
 * Lists the season's rewards with the player's progress and a button to claim each. The list
 * chooses an entry for each stage, depending on whether it has a price, and both kinds of entry
 * draw their content inside `StageFrame`. A claim passes the frame's check of the season first,
 * then the entry's own checks, and ends in `claimThemedStage`, which might ask for confirmation.
 * Score, stages and claimed rewards come from the shared store, but the hero chosen for an
 * exchange is local to its entry.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { openHeroSelectDialog } from '@/hero-screens/selection/hero-select-dialog';
import { ALL_FACTIONS } from '@/hero/factions';
import { isHeroLockedForUse } from '@/hero/hero-lock';
import { HeroRules } from '@/hero/hero-rules';
import { heroStore } from '@/hero/hero-store';
import { HeroSelectionStore } from '@/hero/selection/hero-selection-store';
import type { HeroCfg } from '@/hero/tables/hero-config';
import { anyHero } from '@/hero/tables/hero-materials';
import { shardIconView } from '@/hero/ui/hero-material';
import { openHeroPreview } from '@/hero/ui/hero-preview';
import { useTranslation } from '@/i18n-shared';
import { CostGainLayout } from '@/kit/cost-gain-layout';
import { Icon } from '@/kit/icon';
import { HeroIconTile } from '@/kit/icon-tiles';
import { ProgressBar } from '@/kit/progress-bar';
import { SectionEntry } from '@/kit/section-entry';
import { CmdType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { ClaimStatusRules } from '@/rules/claim-status';
import { cmdAddHero } from '@/rules/commands';
import { AssetCellList } from '@/rules/ui/asset-cell';
import { ClaimButton } from '@/rules/ui/claim-button';
import { checkHeroSpace } from '../../summon/screens/summon-button';
import { factionGroupOf, isExchangeable } from '../themed-hero-exchange';
import type { ThemedStage } from '../themed-summon-config';
import { themedSummonStore } from '../themed-summon-store';
import { claimThemedStage } from './claim-themed-stage';

interface StageProps {
  stage: ThemedStage;
  seasonHero: HeroCfg;
}

/**
 * `assets` is the price in diamonds, left out if the reward is free. `disabled` adds the entry's
 * own condition to those of the frame. `claim` should pass on the result of `claimThemedStage`,
 * because true closes an open dialog.
 */
interface StageFrameProps {
  stage: ThemedStage;
  children: ReactNode;
  assets?: AssetList;
  disabled?: boolean;
  claim: () => unknown;
}

const StageFrame = observer(function StageFrame({
  stage,
  children,
  assets,
  disabled = false,
  claim,
}: StageFrameProps) {
  // This `claimableSeason` is the season at the time of rendering. The claim reads the store again
  // and compares the two, so a late confirmation can't spend anything in the next season. Using
  // this copy on both sides would disable that check.
  const { score, claimableSeason } = themedSummonStore;
  return (
    <SectionEntry contentClassName="flex-row items-center justify-between gap-4" data-testid="themed-stage">
      <div className="min-w-0 flex-1">{children}</div>
      <div className="flex w-42 shrink-0 flex-col items-stretch gap-2">
        <ProgressBar variant="compact" size="sm" value={score} maxValue={stage.score} />
        <ClaimButton
          size="sm"
          className="ms-0 px-2 leading-4 whitespace-normal"
          showAttention={false}
          status={ClaimStatusRules.status(score >= stage.score, themedSummonStore.isClaimed(stage.id))}
          assets={assets}
          disabled={disabled || claimableSeason === null}
          // The confirmation dialog can still be open after the end of the season. Returning true closes it.
          claim={() => themedSummonStore.claimableSeason !== claimableSeason || claim()}
        />
      </div>
    </SectionEntry>
  );
});

function ThemedSummonGainStageEntry({ stage, seasonHero }: StageProps) {
  // An empty `gain` means the season's hero, so a command that adds this hero takes its place.
  // After this line, there is at least one command, which the next line relies on.
  const gain = stage.gain.length ? stage.gain : [cmdAddHero(seasonHero.id)];
  // Only a reward that starts with a hero needs room for one. Scrolls can be claimed even if there
  // is no room for heroes.
  const claim = () => (gain[0]!.type !== CmdType.addHero || checkHeroSpace(1)) && claimThemedStage(stage.id);
  return (
    <StageFrame stage={stage} claim={claim}>
      <AssetCellList assets={new AssetList(gain).gain} className="flex-row" />
    </StageFrame>
  );
}

/** The heroes that the player can give away for the season's hero. */
const themedStageHeroSelectStore = (seasonHero: HeroCfg) =>
  new HeroSelectionStore()
    .setFactionCandidates(ALL_FACTIONS)
    .setCheckDisabled(isHeroLockedForUse)
    .setMaxCount(1)
    .setCandidates(heroStore.heroes.filter(({ cfg }) => isExchangeable(cfg, seasonHero)));

/** The player exchanges diamonds and a hero for the season's hero. */
const ThemedSummonStageEntry = observer(function ThemedSummonStageEntry({ stage, seasonHero }: StageProps) {
  const { t } = useTranslation();
  // Keeps only the id and looks the hero up again on each render, so that changes in the hero
  // store count at once.
  const [heroId, setHeroId] = useState('');
  const chosen = heroStore.findById(heroId);
  // Since the choice, the player might have locked or changed the hero, or a new season might have begun.
  const canExchange = chosen && isExchangeable(chosen.cfg, seasonHero) && !isHeroLockedForUse(chosen);
  // A hero that no longer qualifies is treated as no choice, but its id stays in the state. If the
  // player unlocks the hero again, it is selected again.
  const selectedHero = canExchange ? chosen : null;
  // Builds a new selection store each time, so the candidates are the heroes that the player has
  // at that moment. Confirming without a hero clears the choice.
  function selectHero() {
    openHeroSelectDialog(themedStageHeroSelectStore(seasonHero), ([hero]) => {
      setHeroId(hero?.id ?? '');
      return true;
    });
  }
  // Shows what kind of hero is needed: any hero of the same faction group with the same star. The
  // tile below replaces its quality with that of the season's hero.
  const placeholder = shardIconView(anyHero(factionGroupOf(seasonHero.faction), seasonHero.star, 1));
  return (
    <StageFrame
      stage={stage}
      assets={new AssetList(stage.exchange)}
      disabled={!selectedHero}
      claim={() => selectedHero && checkHeroSpace(1) && claimThemedStage(stage.id, selectedHero.id)}
    >
      <CostGainLayout
        cost={[
          <div key="own" className="relative w-14">
            <HeroIconTile
              cfg={selectedHero?.cfg ?? { ...placeholder, quality: seasonHero.quality }}
              name={selectedHero ? HeroRules.getName(t, selectedHero.cfg.baseId) : t.ui.word.select}
              className={selectedHero ? undefined : 'brightness-75 grayscale'}
              onClick={selectHero}
            />
            {!selectedHero && (
              <Icon icon="icon-plus" className="pointer-events-none absolute inset-0 m-auto w-7" />
            )}
          </div>,
        ]}
        gain={[
          <HeroIconTile
            key="themed"
            cfg={seasonHero}
            name={HeroRules.getName(t, seasonHero.baseId)}
            className="w-14"
            onClick={() => openHeroPreview(seasonHero.id)}
          />,
        ]}
      />
    </StageFrame>
  );
});

export const ThemedSummonStageList = observer(function ThemedSummonStageList() {
  const { heroCfg, stages } = themedSummonStore;
  if (!heroCfg) return null;
  return stages.map((stage) => {
    // For an "SSR" hero, stages 3 and 5 have a price, while 1, 2, 4 and 6 are free. Stage ids
    // start at 1 again in each season, so an entry can survive the change of season together with
    // its chosen hero. That is why the exchange entry checks the choice on every render.
    const Entry = stage.exchange.length ? ThemedSummonStageEntry : ThemedSummonGainStageEntry;
    return <Entry key={stage.id} stage={stage} seasonHero={heroCfg} />;
  });
});
