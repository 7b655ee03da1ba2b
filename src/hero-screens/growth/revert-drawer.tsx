/*
 * Shows what the player gets back for reverting a hero, and sends the request after a
 * confirmation. The table row for the hero's cfgId supplies the price, the gains and the number of
 * returned heroes. The numbers of owned heroes and of places are read once per render and serve
 * both the list of gains and the check before the confirmation. A successful request closes the
 * drawer.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import type { Hero } from '@/hero/hero';
import { HeroService } from '@/hero/hero-service';
import { heroStore } from '@/hero/hero-store';
import { HeroRevertConfig } from '@/hero/tables/hero-revert';
import { HeroPortraitCard } from '@/hero/ui/hero-portrait-card';
import { HeroLevelStarChips } from '@/hero/ui/level-star-chips';
import { openTeamArenaHeroLockedDialog } from '@/hero/ui/team-hero-dialog';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import type { Dismiss } from '@/kit/dialog-manager';
import {
  DrawerActions,
  DrawerAside,
  DrawerContent,
  DrawerDescription,
  DrawerFooter,
  DrawerHeader,
  DrawerHeaderRow,
  DrawerModal,
  DrawerScroll,
  DrawerTitle,
} from '@/kit/drawer';
import { HelpTip } from '@/kit/help-tip';
import { openDialog } from '@/kit/open-dialog';
import { useDismissWhen } from '@/kit/use-dismiss-when';
import { isHeroInTeamArena } from '@/modes/team-arena/team';
import { playerStore } from '@/player/player-store';
import { ErrorCode } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { AssetGrid } from '@/rules/ui/asset-grid';
import { costResourceBar, openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { heroRevertGains } from './revert-gains';

interface HeroRevertDrawerProps {
  hero: Hero;
  dismiss: Dismiss;
}

export const HeroRevertDrawer = observer(function HeroRevertDrawer({ hero, dismiss }: HeroRevertDrawerProps) {
  const { t } = useTranslation();
  const { revert, materialTips } = t.ui.hero;
  const row = resolve(HeroRevertConfig).cfg(hero.cfgId);
  const price = new AssetList(row.cost);
  // `heroCount` still includes the hero that is to be reverted, so whoever uses it must subtract
  // one.
  const heroSpace = { heroCapacity: playerStore.heroCapacity, heroCount: heroStore.heroes.length };
  // If the server has reverted the hero but its response was lost, this closes the drawer.
  useDismissWhen(!heroStore.findById(hero.id), dismiss);

  // Checks run from the most specific obstacle to the confirmation, and the first that applies
  // ends the call before any request. The player sees a dialog for a hero in the team arena and an
  // error for missing space.
  function openConfirmation() {
    if (isHeroInTeamArena(hero.id)) return openTeamArenaHeroLockedDialog();
    // The hero frees its own place. With 93 heroes and 8 returned, 93 - 1 + 8 = 100 still fits
    // into 100 places, and with 94 heroes it does not.
    if (heroSpace.heroCount - 1 + row.heroCount > heroSpace.heroCapacity)
      return eventBus.emit('error', ErrorCode.HERO_COUNT_MAX);
    return openConfirmDialog(async () => {
      const done = await HeroService.revert(hero.id);
      // If the request fails, the drawer stays open so that the player can try again. The result
      // goes back to the confirmation dialog too.
      if (done) dismiss();
      return done;
    });
  }
  // A lock or too few resources disable the button. The arena and the space do not, because the
  // click then tells the player the reason.
  return (
    <DrawerModal>
      <DrawerContent overlayEnd={costResourceBar(price)} data-testid="hero-revert">
        <DrawerHeaderRow>
          <DrawerHeader>
            <DrawerTitle>{revert.label}</DrawerTitle>
          </DrawerHeader>
          <DrawerAside>
            <HelpTip className="panel-surface" texts={[revert.desc, ...materialTips]} />
          </DrawerAside>
        </DrawerHeaderRow>
        <DrawerDescription className="sr-only" />
        <DrawerScroll className="pb-3">
          <div className="mb-4 flex flex-wrap items-center justify-center gap-3">
            <HeroPortraitCard cfg={hero.cfg} />
            <HeroLevelStarChips
              cfgId={hero.cfgId}
              level={hero.level}
              star={hero.cfg.star}
              combatPower={hero.combatPower}
              className="flex-col items-start"
            />
          </div>
          <AssetGrid compact assets={heroRevertGains(hero, row, heroSpace)} />
        </DrawerScroll>
        <DrawerFooter className="pt-3">
          <DrawerActions>
            <AsyncButton disabled={!price.enough || hero.locked} onClick={openConfirmation}>
              <AssetCostList assets={price.cost} />
              {revert.label}
            </AsyncButton>
          </DrawerActions>
        </DrawerFooter>
      </DrawerContent>
    </DrawerModal>
  );
});

/**
 * The drawer keeps this hero object while it is open, and checks by id whether the store still has
 * it.
 */
export const openHeroRevertDrawer = (hero: Hero) =>
  openDialog(({ dismiss }) => <HeroRevertDrawer hero={hero} dismiss={dismiss} />);
