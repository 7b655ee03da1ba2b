/*
 * Celebrates a summon on a full screen, hero by hero. `openSummonReveal` splits the gains into
 * heroes and other rewards, and falls back to the ordinary reward dialog if there are no heroes.
 * `useReveal` turns the heroes into a fixed list of steps and moves an index through it by timer,
 * tap or skip. `SummonReveal` draws whatever the current step says: a spotlight on one hero, or
 * the grid with the heroes shown so far. Only the last step brings the other rewards, the hero
 * previews and the close row.
 */
import { observer } from 'mobx-react-lite';
import { Dialog as Primitive } from 'radix-ui';
import { useEffect, useState } from 'react';
import { SoundId, playSound } from '@/audio';
import { resolve } from '@/core/container';
import { HeroRules } from '@/hero/hero-rules';
import { type HeroCfg, HeroConfigService } from '@/hero/tables/hero-config';
import { GlowingPortrait } from '@/hero/ui/hero-portrait-card';
import { openHeroPreview } from '@/hero/ui/hero-preview';
import { RARITY_LABELS, RarityBadge } from '@/hero/ui/rarity';
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { CellCaption } from '@/kit/cell-caption';
import { mergeClassNames } from '@/kit/class-names';
import { DIALOG_TEST_IDS, Dialog, DialogCloseRow, DialogOverlay, CustomDialogContent } from '@/kit/dialog';
import { Icon } from '@/kit/icon';
import { HeroIconTile } from '@/kit/icon-tiles';
import { openDialog } from '@/kit/open-dialog';
import { QualityStyle } from '@/kit/quality-style';
import { StarRow } from '@/kit/tiles';
import { useUiAnimation } from '@/kit/use-ui-animation';
import { AssetType } from '@/proto-enums';
import type { AssetEntry } from '@/rules/assets/asset-entry';
import type { ResultSummary } from '@/rules/results/result-summary';
import { AssetGrid } from '@/rules/ui/asset-grid';
import { RewardRibbonTitle, showRewardDialog } from '@/rules/ui/reward-dialog';
import { revealSteps } from './reveal-steps';

/**
 * Shows one hero large, on top of the hidden grid. `SummonReveal` keys it by `shownCount`, so a
 * spotlight with another count is mounted as a new element and its appear animation starts again.
 */
const Spotlight = ({ cfg }: { cfg: HeroCfg }) => {
  const { t } = useTranslation();
  return (
    <div
      className={mergeClassNames(
        'reward-appear relative isolate flex flex-col items-center gap-3',
        QualityStyle.text(cfg.quality),
      )}
    >
      <div className="relative isolate">
        <span aria-hidden className="reward-rays" />
        <GlowingPortrait icon={cfg.icon} quality={cfg.quality} className="w-52">
          <StarRow star={cfg.star} className="absolute inset-x-0 bottom-2 max-w-33 md:max-w-33" />
        </GlowingPortrait>
      </div>
      <b className="font-display text-2xl text-outline">{HeroRules.getName(t, cfg.baseId)}</b>
      {/* The lowest rarity has no badge, because it would spoil the celebration. */}
      {cfg.worth > RARITY_LABELS[0].worth && <RarityBadge worth={cfg.worth} onClick={null} />}
    </div>
  );
};

/**
 * Props of one grid cell. The cell exists from the first step on, so the grid has its full number
 * of places before any hero is visible.
 */
interface HeroCellProps {
  cfg: HeroCfg;
  /**
   * True once the position of the hero is below the `shownCount` of the current step. With a count
   * of 3, the cells 0 to 2 are open and the rest are placeholders.
   */
  revealed: boolean;
  /** Whether this is the only hero, which is shown larger. */
  single: boolean;
  /** Whether a tap opens the preview of the hero. During the animation, a tap shows the next hero instead. */
  hasPreview: boolean;
}

/** Shows a placeholder until the hero is revealed. */
const HeroCell = ({ cfg, revealed, single, hasPreview }: HeroCellProps) => {
  const { t } = useTranslation();
  // The caption shows the name in any case. The tile gets it only together with the click handler,
  // when the preview is available.
  const name = HeroRules.getName(t, cfg.baseId);
  return (
    <li
      className={mergeClassNames(
        'relative isolate',
        single ? 'w-36' : 'w-[calc(25%-0.75rem)] max-w-24 low:w-16',
        QualityStyle.text(cfg.quality),
      )}
    >
      {revealed ? (
        <div className="reward-appear" data-testid="summoned-hero">
          <span aria-hidden className="reward-glow" />
          <HeroIconTile
            cfg={cfg}
            name={hasPreview ? name : undefined}
            onClick={hasPreview ? () => openHeroPreview(cfg.id) : undefined}
          />
          <CellCaption label={name} quality={cfg.quality} className="min-h-7" />
        </div>
      ) : (
        <div className="relative mb-8 panel-surface flex aspect-square items-center justify-center rounded-md opacity-70">
          <Icon icon="feature-summon-hero" className="w-1/2 opacity-40 grayscale" />
          {/* Loads the portrait before it is revealed. */}
          <Icon icon={cfg.icon} className="invisible absolute inset-0" />
        </div>
      )}
    </li>
  );
};

/**
 * Holds the progress of the reveal as an index into the steps. `heroes` must not be empty, because
 * the current step is read without a check. `openSummonReveal` ensures this by returning early
 * without heroes.
 */
function useReveal(heroes: readonly HeroCfg[]) {
  // The initializer runs only on the first render. The steps therefore stay the same while the
  // dialog is open, and `index` and `last` keep their meaning.
  const [steps] = useState(() => revealSteps(heroes));
  const last = steps.length - 1;
  const animated = useUiAnimation();
  // Without UI animations, the reveal starts at its last step: everything is visible at once, and
  // neither a timer nor a spotlight sound starts.
  const [index, setIndex] = useState(animated ? 0 : last);
  // `spotlight` is a position in `heroes`, not a config. Position 0 is valid, so it is compared
  // with `undefined` instead of being tested for truthiness.
  const { ms, spotlight, shownCount } = steps[index]!;
  const done = index === last;
  // Starts one timer per step. The cleanup matters when a tap is faster than the timer: if the
  // player skips from step 2 to step 5, a timer left over from step 2 would set the index back to
  // 3.
  useEffect(() => {
    // The last step has no successor. It stays until the dialog is closed, and this also keeps
    // `index + 1` within the list.
    if (done) return;
    // Plays for each step that has a spotlight, whether the timer or a tap led to it.
    if (spotlight !== undefined) playSound(SoundId.effUpgrade);
    const timer = setTimeout(() => setIndex(index + 1), ms);
    return () => clearTimeout(timer);
  }, [done, index, ms, spotlight]);
  return {
    done,
    shownCount,
    spotlight: spotlight === undefined ? null : heroes[spotlight]!,
    // Works from the latest index, so two quick taps advance two steps even before a new render.
    // The limit keeps a late tap on the last step.
    next: () => setIndex((current) => Math.min(current + 1, last)),
    skip: () => setIndex(last),
  };
}

/**
 * The order of `heroes` matters: the steps and the cells both refer to heroes by their position in
 * it.
 */
interface SummonRevealProps {
  heroes: readonly HeroCfg[];
  /** Rewards other than heroes. */
  others: readonly AssetEntry[];
}

/** Shows the summoned heroes one after another. A tap skips to the next one. */
const SummonReveal = observer(function SummonReveal({ heroes, others }: SummonRevealProps) {
  const { t } = useTranslation();
  // While there is a spotlight, the title and the grid are made invisible rather than removed.
  // They keep their space, so the layout doesn't jump when they return.
  const { done, shownCount, spotlight, next, skip } = useReveal(heroes);
  return (
    <Dialog>
      <Primitive.Portal>
        <DialogOverlay backgroundImage="/assets/image/bg-summon.webp" />
        <CustomDialogContent
          data-testid={DIALOG_TEST_IDS.rewards}
          data-fast-taps="each"
          className="fixed inset-0 z-50 outline-none"
          onClick={done ? undefined : next}
        >
          <div className="absolute inset-0 flex overflow-x-hidden overflow-y-auto pt-[max(2.5rem,var(--safe-top))] pb-[calc(6.25rem+var(--safe-bottom))] low:pt-[max(0.75rem,var(--safe-top))] low:pb-[calc(0.75rem+var(--safe-bottom))]">
            {/* On low screens, this width makes ten heroes fit into two rows. */}
            <div className="m-auto flex w-full max-w-lg flex-col items-center gap-6 px-4 low:max-w-md low:gap-3">
              <RewardRibbonTitle
                className={mergeClassNames(
                  'w-4/5 font-display text-xl text-white text-outline',
                  spotlight && 'invisible',
                )}
              >
                {t.ui.word.rewards}
              </RewardRibbonTitle>
              <div className="relative w-full">
                <ul
                  className={mergeClassNames(
                    'flex flex-wrap justify-center gap-3 low:gap-y-1',
                    spotlight && 'invisible',
                  )}
                >
                  {heroes.map((cfg, index) => (
                    <HeroCell
                      key={index}
                      cfg={cfg}
                      revealed={index < shownCount}
                      single={heroes.length === 1}
                      hasPreview={done}
                    />
                  ))}
                </ul>
                {spotlight && (
                  <div className="absolute inset-0 flex items-center justify-center">
                    <Spotlight key={shownCount} cfg={spotlight} />
                  </div>
                )}
              </div>
              <div className={done ? 'reward-appear' : 'invisible'}>
                <AssetGrid compact assets={others} />
              </div>
            </div>
          </div>
          {done ? (
            <DialogCloseRow hidden={false} />
          ) : (
            <div className="absolute inset-x-0 bottom-[calc(2rem+var(--safe-bottom))] flex h-12 items-center justify-center low:start-auto low:end-[max(0.75rem,calc(50%-20.5rem))] low:bottom-[calc(0.75rem+var(--safe-bottom))]">
              <Button
                variant="outline"
                onClick={(event) => {
                  // The button lies inside the content, whose own click handler is `next`. Without
                  // this, one press would count as a skip and also as a tap for the next hero.
                  event.stopPropagation();
                  skip();
                }}
              >
                {t.ui.summon.skip}
              </Button>
            </div>
          )}
        </CustomDialogContent>
      </Primitive.Portal>
    </Dialog>
  );
});

/**
 * Entry point for the result of a summon. A hero that appears twice in `gain` also gets two cells,
 * because the cells are keyed by position and not by hero.
 */
export function openSummonReveal(summary: ResultSummary) {
  const heroes = summary.gain.filter(({ type }) => type === AssetType.hero);
  // A result can consist of other rewards only. Then there is nothing to reveal step by step.
  if (!heroes.length) return showRewardDialog(summary);
  // Keeps the order of `gain`, which becomes the order of the reveal. Each hero entry needs a
  // `cfgId` here.
  const cfgs = heroes.map(({ cfgId }) => resolve(HeroConfigService).cfg(cfgId!));
  const others = summary.gain.filter(({ type }) => type !== AssetType.hero);
  openDialog(() => <SummonReveal heroes={cfgs} others={others} />, SoundId.effRewards);
}
