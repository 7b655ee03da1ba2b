/*
 * Lets the player choose heroes for a quest and start it. The selection store holds the chosen
 * heroes; each render compares them with the quest's requirements, which sets the icons and the
 * start button. Heroes get in by hand through the grid or all at once through `autoSelect`. A
 * successful start closes the drawer, and a failed one leaves it open with the selection intact.
 */
import { autorun } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { eventBus } from '@/core/event-bus';
import { HeroSelectionFilterBar } from '@/hero-screens/selection/hero-filter-bar';
import { HeroPickBody } from '@/hero-screens/selection/hero-pick-body';
import { HeroSelectGrid } from '@/hero-screens/selection/hero-select-grid';
import type { Hero } from '@/hero/hero';
import { HeroRules } from '@/hero/hero-rules';
import { heroStore } from '@/hero/hero-store';
import { HeroIconEntry } from '@/hero/ui/hero-icon-entry';
import { formatDurationUnits, toPlainText, useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import type { Dismiss } from '@/kit/dialog-manager';
import {
  DrawerActions,
  DrawerContent,
  DrawerDescription,
  DrawerFooter,
  DrawerHeader,
  DrawerModal,
  DrawerTitle,
} from '@/kit/drawer';
import { Icon } from '@/kit/icon';
import { openDialog } from '@/kit/open-dialog';
import { useAsyncAction } from '@/kit/use-async-action';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { costResourceBar } from '@/rules/ui/confirm-cost-dialog';
import { autoSelect, createBountyHeroSelection, missingRequirements } from '../bounty-heroes';
import type { BountyQuest } from '../bounty-quest';
import { BountyService } from '../bounty-service';

interface SlotProps {
  /**
   * Missing if the place is still empty.
   */
  hero?: Hero;
  onClick: (hero: Hero) => void;
}

const BountyHeroSlot = ({ hero, onClick }: SlotProps) => (
  <div className="size-16 rounded-lg border border-panel-border/60 bg-background/50">
    {hero && <HeroIconEntry hero={hero} showName={false} onClick={onClick} />}
  </div>
);

interface BountyHeroSelectDrawerProps {
  quest: BountyQuest;
  /**
   * Called with true once the quest has started.
   */
  dismiss: Dismiss;
}

const BountyHeroSelectDrawer = observer(function BountyHeroSelectDrawer({
  quest,
  dismiss,
}: BountyHeroSelectDrawerProps) {
  const { t } = useTranslation();
  const { cfg, factions } = quest;
  // The initializer runs once per opened drawer. Creating the selection during every render would
  // discard the chosen heroes.
  const [selection] = useState(() => createBountyHeroSelection(cfg.heroCount));
  // Passes the heroes to the selection at once and again whenever the hero store changes.
  // `autorun` returns its disposer, which the effect returns as its cleanup, so the tracking ends
  // when the drawer closes.
  useEffect(() => autorun(() => void selection.setCandidates(heroStore.heroes)), [selection]);
  const { selected } = selection;
  // With nothing selected, the star requirement and all factions count as missing, so the quest
  // can't be started without heroes.
  const missing = missingRequirements(quest, selected);
  const cost = new AssetList(cfg.cost);

  // Replaces the whole selection, including heroes chosen by hand. If no set fits, the selection
  // stays as it is and the player gets an error message.
  function choose() {
    const heroes = autoSelect(selection.candidates, quest);
    if (heroes) selection.setSelected(heroes);
    else void eventBus.emit('notifier', 'error', t.ui.bounty.nonMatched);
  }
  // `starting` locks the hero picker and disables auto select until the request ends. Without
  // this, the drawer could show other heroes than the ones that were sent.
  const [starting, start] = useAsyncAction(async () => {
    // Takes the ids before the request, in the order of selection.
    const ids = selected.map(({ id }) => id);
    if (await BountyService.start(quest.id, ids)) dismiss(true);
  });

  // Each place shows the selected hero with the same index, so with 3 places and 2 heroes the last
  // one is empty. Not every place must be filled: the start button depends only on the stars, the
  // factions and the cost. A single hero can be enough for a quest that requires one faction. The
  // icon names add 1000 to the config value, so a limit of 5 stars uses `star-filter-1005`.
  return (
    <DrawerModal>
      <DrawerContent fillHeight overlayEnd={costResourceBar(cost)} data-testid="bounty-heroes">
        <DrawerHeader>
          <DrawerTitle>{t.ui.bounty.quest.dialog}</DrawerTitle>
        </DrawerHeader>
        <DrawerDescription className="sr-only" />
        <HeroPickBody locked={starting} heroes={<HeroSelectGrid store={selection} />}>
          <HeroSelectionFilterBar store={selection} />
          <div className="flex justify-center gap-2">
            {Array.from({ length: cfg.heroCount }, (_, place) => (
              <BountyHeroSlot
                key={place}
                hero={selected[place]}
                onClick={(hero) => selection.deselect(hero)}
              />
            ))}
          </div>
          <div className="flex items-center justify-center gap-2 text-sm">
            <Requirement
              icon={`star-filter-${1000 + cfg.starLimit}`}
              label={toPlainText(t.ui.hero.star.level(cfg.starLimit))}
              unmet={missing.star}
            />
            {factions.map((faction) => (
              <Requirement
                key={faction}
                icon={`faction-${1000 + faction}`}
                label={HeroRules.factionName(t, faction)}
                unmet={missing.factions.has(faction)}
              />
            ))}
            <span>{formatDurationUnits(t, cfg.duration)}</span>
          </div>
        </HeroPickBody>
        <DrawerFooter className="pt-2">
          <DrawerActions>
            <AsyncButton
              variant="outline"
              disabled={starting}
              data-testid="bounty-auto-select"
              onClick={choose}
            >
              {t.ui.word.autoSelect}
            </AsyncButton>
            <AsyncButton
              variant="bounce"
              data-testid="bounty-start"
              disabled={missing.star || missing.factions.size > 0 || !cost.enough}
              onClick={start}
            >
              <AssetCostList assets={cost.cost} />
              {t.ui.word.start}
            </AsyncButton>
          </DrawerActions>
        </DrawerFooter>
      </DrawerContent>
    </DrawerModal>
  );
});

interface RequirementProps {
  icon: string;
  label: string;
  unmet: boolean;
}

/**
 * The icon alone has no text, so the label names it for screen readers. An unmet requirement is
 * shown faded and grey.
 */
const Requirement = ({ icon, label, unmet }: RequirementProps) => (
  <span role="img" aria-label={label} className={`w-7 ${unmet ? 'opacity-60 grayscale' : ''}`}>
    <Icon icon={icon} />
  </span>
);

/**
 * Each call opens a new drawer with its own selection, so choices from an earlier opening aren't
 * kept.
 */
export const openBountyHeroSelectDrawer = (quest: BountyQuest) =>
  openDialog(({ dismiss }) => <BountyHeroSelectDrawer quest={quest} dismiss={dismiss} />);
